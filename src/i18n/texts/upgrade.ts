import type { TextGroup } from '../columns';

export default {
  'upgrade.detail': ['Update details', '升级详情', 'Detalles de la actualización', 'Szczegóły aktualizacji', 'Detalhes da atualização', 'Update-Details', 'Dettagli aggiornamento', 'Podrobnosti aktualizace', 'Frissítés részletei', 'Uppdateringsdetaljer', 'Détails de la mise à jour'],
  'upgrade.record': ['Update history', '升级记录', 'Historial de actualizaciones', 'Historia aktualizacji', 'Histórico de atualizações', 'Update-Verlauf', 'Cronologia aggiornamenti', 'Historie aktualizací', 'Frissítési előzmények', 'Uppdateringshistorik', 'Historique des mises à jour'],
} satisfies TextGroup;
