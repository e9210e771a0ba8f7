import type { TextGroup } from '../columns';

export default {
  'afci.params': ['Arc-fault detection', '电弧检测', 'Detección de arcos', 'Wykrywanie łuku', 'Deteção de arco', 'Lichtbogenerkennung', 'Rilevamento archi', 'Detekce oblouku', 'Ívzárlat-érzékelés', 'Ljusbågsdetektering', 'Détection d’arc'],
  'afci.test': ['Arc-fault self-test', '电弧自检', 'Autotest de arco', 'Autotest wykrywania łuku', 'Autoteste de arco', 'Lichtbogen-Selbsttest', 'Autotest archi', 'Autotest detekce oblouku', 'Ívzárlat-önteszt', 'Självtest av ljusbåge', 'Autotest d’arc'],
  'afci.clear': ['Clear arc fault', '清除电弧故障', 'Borrar fallo de arco', 'Skasuj błąd łuku', 'Limpar falha de arco', 'Lichtbogenfehler löschen', 'Cancella guasto da arco', 'Vymazat poruchu oblouku', 'Ívhiba törlése', 'Rensa ljusbågsfel', 'Effacer le défaut d’arc'],
} satisfies TextGroup;
