import type { TextGroup } from '../columns';

export default {
  'direct.connect.device': ['Connect to device', '连接设备', 'Conectar dispositivo', 'Połącz z urządzeniem', 'Ligar a dispositivo', 'Mit Gerät verbinden', 'Connetti dispositivo', 'Připojit zařízení', 'Csatlakozás eszközhöz', 'Anslut till enhet', 'Connecter un appareil'],
} satisfies TextGroup;
