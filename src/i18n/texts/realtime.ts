import type { TextGroup } from '../columns';

export default {
  'realtime.rmd.addressIP': ['IP address', 'IP 地址', 'Dirección IP', 'Adres IP', 'Endereço IP', 'IP-Adresse', 'Indirizzo IP', 'IP adresa', 'IP-cím', 'IP-adress', 'Adresse IP'],
  'realtime.rmd.addressMAC': ['MAC address', 'MAC 地址', 'Dirección MAC', 'Adres MAC', 'Endereço MAC', 'MAC-Adresse', 'Indirizzo MAC', 'MAC adresa', 'MAC-cím', 'MAC-adress', 'Adresse MAC'],
  'realtime.rmd.deviceStatus': ['Status', '状态', 'Estado', 'Stan', 'Estado', 'Status', 'Stato', 'Stav', 'Állapot', 'Status', 'État'],
  'realtime.rmd.RMD': ['Datalogger', '采集棒', 'Datalogger', 'Datalogger', 'Datalogger', 'Datenlogger', 'Datalogger', 'Datalogger', 'Adatgyűjtő', 'Datalogger', 'Datalogger'],
} satisfies TextGroup;
