import type { TextGroup } from '../columns';

export default {
  'afci.params': ['Arc-fault detection', '电弧检测', 'Detección de arcos', 'Wykrywanie łuku', 'Deteção de arco', 'Lichtbogenerkennung', 'Rilevamento arco elettrico', 'Detekce oblouku', 'Ívhiba-érzékelés', 'Ljusbågsdetektering', 'Détection d’arc'],
  'afci.test': ['Arc-fault self-test', '电弧自检', 'Autotest de arco', 'Autotest wykrywania łuku', 'Autoteste de arco', 'Lichtbogen-Selbsttest', 'Autotest arco elettrico', 'Autotest detekce oblouku', 'Ívhiba-önteszt', 'Självtest av ljusbågsskydd', 'Autotest d’arc'],
  'afci.clear': ['Clear arc fault', '清除电弧故障', 'Borrar fallo de arco', 'Skasuj alarm łuku', 'Limpar falha de arco', 'Lichtbogenfehler quittieren', 'Cancella guasto da arco', 'Vymazat obloukovou poruchu', 'Ívhiba törlése', 'Återställ ljusbågsfel', 'Effacer le défaut d’arc'],
} satisfies TextGroup;
