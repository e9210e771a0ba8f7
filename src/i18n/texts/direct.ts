import type { TextGroup } from '../columns';

export default {
  'direct.connect.device': ['Connect to device', '连接设备', 'Conectar dispositivo', 'Połącz z urządzeniem', 'Ligar a dispositivo', 'Mit Gerät verbinden', 'Connetti dispositivo', 'Připojit zařízení', 'Csatlakozás eszközhöz', 'Anslut till enhet', 'Connecter un appareil'],
  'direct.bluetooth.disconnected': ['The Bluetooth connection was lost.', '蓝牙连接已断开。', 'Se ha perdido la conexión Bluetooth.', 'Utracono połączenie Bluetooth.', 'A ligação Bluetooth foi perdida.', 'Die Bluetooth-Verbindung wurde getrennt.', 'La connessione Bluetooth è stata persa.', 'Spojení Bluetooth bylo ztraceno.', 'Megszakadt a Bluetooth-kapcsolat.', 'Bluetooth-anslutningen bröts.', 'La connexion Bluetooth a été perdue.'],
} satisfies TextGroup;
