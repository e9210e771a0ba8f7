import type { TextGroup } from '../columns';

export default {
  'export.item': ['Export data', '导出数据', 'Exportar datos', 'Eksport danych', 'Exportar dados', 'Daten exportieren', 'Esporta dati', 'Exportovat data', 'Adatok exportálása', 'Exportera data', 'Exporter les données'],
  'export.records': ['Export history', '导出记录', 'Historial de exportaciones', 'Historia eksportu', 'Histórico de exportações', 'Exportverlauf', 'Cronologia esportazioni', 'Historie exportů', 'Exportálási előzmények', 'Exporthistorik', 'Historique des exports'],
  'export.exportName': ['Report name', '报告名称', 'Nombre del informe', 'Nazwa raportu', 'Nome do relatório', 'Berichtsname', 'Nome del report', 'Název reportu', 'Jelentés neve', 'Rapportnamn', 'Nom du rapport'],
  'export.object': ['Content', '导出对象', 'Contenido', 'Zawartość', 'Conteúdo', 'Inhalt', 'Contenuto', 'Obsah', 'Tartalom', 'Innehåll', 'Contenu'],
  'export.success': ['Ready', '导出成功', 'Listo', 'Gotowy', 'Pronto', 'Bereit', 'Pronto', 'Připraveno', 'Kész', 'Klar', 'Prêt'],
  'export.ing': ['In progress', '导出中', 'En curso', 'W toku', 'Em curso', 'In Arbeit', 'In corso', 'Probíhá', 'Folyamatban', 'Pågår', 'En cours'],
  'export.fail': ['Failed', '导出失败', 'Fallido', 'Błąd', 'Falhou', 'Fehlgeschlagen', 'Non riuscito', 'Nezdařilo se', 'Sikertelen', 'Misslyckades', 'Échec'],
  'export.download': ['Download', '下载', 'Descargar', 'Pobierz', 'Transferir', 'Herunterladen', 'Scarica', 'Stáhnout', 'Letöltés', 'Ladda ned', 'Télécharger'],
  'report.status': ['Status', '状态', 'Estado', 'Status', 'Estado', 'Status', 'Stato', 'Stav', 'Állapot', 'Status', 'Statut'],
  'export.power': ['Export power', '馈网功率', 'Potencia inyectada', 'Moc oddawana', 'Potência injetada', 'Einspeiseleistung', 'Potenza immessa', 'Výkon do sítě', 'Betáplált teljesítmény', 'Inmatad effekt', 'Puissance injectée'],
  'import.power': ['Import power', '取电功率', 'Consumo de red', 'Moc pobierana', 'Consumo da rede', 'Bezugsleistung', 'Potenza prelevata', 'Výkon ze sítě', 'Vételezett teljesítmény', 'Uttagen effekt', 'Puissance soutirée'],
  'export.exportTitle': ['Export data', '导出数据', 'Exportar datos', 'Eksportuj dane', 'Exportar dados', 'Daten exportieren', 'Esporta dati', 'Exportovat data', 'Adatok exportálása', 'Exportera data', 'Exporter les données'],
} satisfies TextGroup;
