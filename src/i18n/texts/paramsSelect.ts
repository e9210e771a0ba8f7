import type { TextGroup } from '../columns';

export default {
  'paramsSelect.selected': ['{{count}} selected', '已选中 {{count}} 项', '{{count}} seleccionados', 'Wybrano: {{count}}', '{{count}} selecionados', '{{count}} ausgewählt', '{{count}} selezionati', 'Vybráno: {{count}}', '{{count}} kiválasztva', '{{count}} valda', 'Sélection : {{count}}'],
  'paramsSelect.title': ['Choose parameters', '选择参数', 'Elegir parámetros', 'Wybierz parametry', 'Escolher parâmetros', 'Parameter wählen', 'Scegli parametri', 'Vybrat parametry', 'Paraméterek kiválasztása', 'Välj parametrar', 'Choisir les paramètres'],
  'paramsSelect.minChoose': ['Choose at least 1 item', '最少应该选择1项', 'Elige al menos 1 elemento', 'Wybierz co najmniej 1 pozycję', 'Escolha pelo menos 1 item', 'Mindestens 1 Eintrag wählen', 'Scegli almeno 1 elemento', 'Vyberte alespoň 1 položku', 'Válasszon legalább 1 elemet', 'Välj minst 1 objekt', 'Choisissez au moins 1 élément'],
  'paramsSelect.maxChoose': ['Choose at most 2 items', '最多只能选择2项', 'Elige 2 elementos como máximo', 'Wybierz najwyżej 2 pozycje', 'Escolha no máximo 2 itens', 'Höchstens 2 Einträge wählen', 'Scegli al massimo 2 elementi', 'Vyberte nejvýše 2 položky', 'Legfeljebb 2 elemet válasszon', 'Välj högst 2 objekt', 'Choisissez 2 éléments au maximum'],
} satisfies TextGroup;
