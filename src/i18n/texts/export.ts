import type { TextGroup } from '../columns';

export default {
  'export.item': ['Export data', '导出数据', 'Exportar datos', 'Eksport danych', 'Exportar dados', 'Daten exportieren', 'Esporta dati', 'Exportovat data', 'Adatok exportálása', 'Exportera data', 'Exporter les données'],
  'export.records': ['Export history', '导出记录', 'Historial de exportaciones', 'Historia eksportu', 'Histórico de exportações', 'Exportverlauf', 'Cronologia esportazioni', 'Historie exportů', 'Exportálási előzmények', 'Exporthistorik', 'Historique des exports'],
} satisfies TextGroup;
