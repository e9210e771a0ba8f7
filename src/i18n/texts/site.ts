import type { TextGroup } from '../columns';

export default {
  'site.china.des': ['For stations in mainland China', '适用于中国大陆的电站', 'Para plantas en China continental', 'Dla instalacji w Chinach kontynentalnych', 'Para instalações na China continental', 'Für Anlagen in Festlandchina', 'Per impianti nella Cina continentale', 'Pro elektrárny v pevninské Číně', 'A kínai szárazföldön lévő erőművekhez', 'För anläggningar i Fastlandskina', 'Pour les installations en Chine continentale'],
  'site.eu.des': ['For stations in all other countries', '适用于其他国家和地区的电站', 'Para plantas en los demás países', 'Dla instalacji w pozostałych krajach', 'Para instalações nos restantes países', 'Für Anlagen in allen anderen Ländern', 'Per impianti in tutti gli altri Paesi', 'Pro elektrárny ve všech ostatních zemích', 'Az összes többi országban lévő erőművekhez', 'För anläggningar i alla andra länder', 'Pour les installations dans tous les autres pays'],
} satisfies TextGroup;
