import type { TextGroup } from '../columns';

export default {
  'state.normal': ['Normal', '正常', 'Normal', 'Działa', 'Normal', 'Normal', 'Normale', 'V pořádku', 'Rendben', 'Normal', 'Normal'],
  'state.partOffline': ['Part-offline', '部分离线', 'Conexión parcial', 'Częściowo offline', 'Parcialmente offline', 'Teilweise offline', 'Parzialmente offline', 'Částečně offline', 'Részben offline', 'Delvis offline', 'En partie hors ligne'],
  'state.allOffline': ['All-offline', '全部离线', 'Sin conexión', 'Offline', 'Offline', 'Offline', 'Offline', 'Offline', 'Offline', 'Offline', 'Hors ligne'],
  'state.offline': ['Offline', '离线', 'Sin conexión', 'Offline', 'Offline', 'Offline', 'Offline', 'Offline', 'Offline', 'Offline', 'Hors ligne'],
} satisfies TextGroup;
