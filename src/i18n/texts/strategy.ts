import type { TextGroup } from '../columns';

export default {
  'strategy.trigger.configuration': ['Trigger rule', '触发规则', 'Regla de activación', 'Reguła działania', 'Regra de ativação', 'Auslöseregel', 'Regola di attivazione', 'Pravidlo spuštění', 'Indítási szabály', 'Utlösningsregel', 'Règle de déclenchement'],
  'strategy.percentage': ['Percentage', '百分比', 'Porcentaje', 'Procent', 'Percentagem', 'Prozentsatz', 'Percentuale', 'Procenta', 'Százalék', 'Procent', 'Pourcentage'],
} satisfies TextGroup;
