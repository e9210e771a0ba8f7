import type { TextGroup } from '../columns';

export default {
  'battery.maintenance': ['Battery maintenance', '电池维护', 'Mantenimiento de la batería', 'Konserwacja baterii', 'Manutenção da bateria', 'Batteriewartung', 'Manutenzione batteria', 'Údržba baterie', 'Akkumulátor karbantartása', 'Batteriunderhåll', 'Maintenance de la batterie'],
} satisfies TextGroup;
