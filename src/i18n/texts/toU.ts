import type { TextGroup } from '../columns';

export default {
  'toU.addPeriod': ['Add period', '添加时段', 'Añadir franja', 'Dodaj przedział', 'Adicionar período', 'Zeitfenster hinzufügen', 'Aggiungi fascia', 'Přidat úsek', 'Időszak hozzáadása', 'Lägg till period', 'Ajouter une plage'],
} satisfies TextGroup;
