import type { TextGroup } from '../columns';

export default {
  'directConnection.communication.params': ['Communication', '通讯参数', 'Comunicación', 'Komunikacja', 'Comunicação', 'Kommunikation', 'Comunicazione', 'Komunikace', 'Kommunikáció', 'Kommunikation', 'Communication'],
  'directConnection.communication.modbusAddress': ['Modbus address', 'Modbus 地址', 'Dirección Modbus', 'Adres Modbus', 'Endereço Modbus', 'Modbus-Adresse', 'Indirizzo Modbus', 'Adresa Modbus', 'Modbus-cím', 'Modbusadress', 'Adresse Modbus'],
  'directConnection.communication.baudRate': ['Baud rate', '波特率', 'Velocidad en baudios', 'Szybkość transmisji', 'Velocidade de transmissão', 'Baudrate', 'Velocità di trasmissione', 'Přenosová rychlost', 'Adatátviteli sebesség', 'Överföringshastighet', 'Débit en bauds'],
  'directConnection.communication.APN': ['APN', 'APN', 'APN', 'APN', 'APN', 'APN', 'APN', 'APN', 'APN', 'APN', 'APN'],
} satisfies TextGroup;
