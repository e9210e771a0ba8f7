import type { TextGroup } from '../columns';

export default {
  'vertify.failed': ['Please check the marked fields', '请检查标记的内容', 'Revisa los campos marcados', 'Sprawdź zaznaczone pola', 'Verifique os campos assinalados', 'Bitte die markierten Felder prüfen', 'Controlla i campi evidenziati', 'Zkontrolujte označená pole', 'Ellenőrizze a megjelölt mezőket', 'Kontrollera de markerade fälten', 'Vérifiez les champs signalés'],
} satisfies TextGroup;
