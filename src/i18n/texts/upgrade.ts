import type { TextGroup } from '../columns';

export default {
  'upgrade.detail': ['Update details', '升级详情', 'Detalles de la actualización', 'Szczegóły aktualizacji', 'Detalhes da atualização', 'Update-Details', 'Dettagli aggiornamento', 'Podrobnosti aktualizace', 'Frissítés részletei', 'Uppdateringsdetaljer', 'Détails de la mise à jour'],
  'upgrade.record': ['Update history', '升级记录', 'Historial de actualizaciones', 'Historia aktualizacji', 'Histórico de atualizações', 'Update-Verlauf', 'Cronologia aggiornamenti', 'Historie aktualizací', 'Frissítési előzmények', 'Uppdateringshistorik', 'Historique des mises à jour'],
  'upgrade.status': ['Update status', '升级状态', 'Estado de la actualización', 'Stan aktualizacji', 'Estado da atualização', 'Update-Status', 'Stato aggiornamento', 'Stav aktualizace', 'Frissítés állapota', 'Uppdateringsstatus', 'État de la mise à jour'],
  'upgrade.wait': ['Waiting', '待升级', 'Pendiente', 'Oczekuje', 'Pendente', 'Wartet', 'In attesa', 'Čeká', 'Várakozik', 'Väntar', 'En attente'],
  'upgrade.ing': ['Updating', '升级中', 'En curso', 'W toku', 'Em curso', 'Läuft', 'In corso', 'Probíhá', 'Folyamatban', 'Pågår', 'En cours'],
  'upgrade.progress': ['Progress', '升级进度', 'Progreso', 'Postęp', 'Progresso', 'Fortschritt', 'Avanzamento', 'Průběh', 'Előrehaladás', 'Förlopp', 'Progression'],
} satisfies TextGroup;
