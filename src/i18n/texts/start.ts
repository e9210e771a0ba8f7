import type { TextGroup } from '../columns';

export default {
  'start.time.frame': ['Time period', '时间段', 'Franja horaria', 'Przedział czasu', 'Período horário', 'Zeitfenster', 'Fascia oraria', 'Časový úsek', 'Időszak', 'Tidsperiod', 'Plage horaire'],
} satisfies TextGroup;
