import type { TextGroup } from '../columns';

export default {
  'picture.album': ['Choose photo', '从相册选择', 'Elegir foto', 'Wybierz zdjęcie', 'Escolher foto', 'Foto auswählen', 'Scegli foto', 'Vybrat fotku', 'Fotó kiválasztása', 'Välj bild', 'Choisir une photo'],
  'picture.uploadImg': ['Upload picture', '上传图片', 'Subir imagen', 'Prześlij zdjęcie', 'Enviar imagem', 'Bild hochladen', 'Carica immagine', 'Nahrát obrázek', 'Kép feltöltése', 'Ladda upp bild', 'Envoyer une image'],
  'picture.uploadAgain': ['Upload again', '重新上传', 'Subir de nuevo', 'Prześlij ponownie', 'Enviar de novo', 'Erneut hochladen', 'Carica di nuovo', 'Nahrát znovu', 'Feltöltés újra', 'Ladda upp igen', 'Envoyer à nouveau'],
  'picture.camera': ['Take photo', '拍照', 'Hacer foto', 'Zrób zdjęcie', 'Tirar foto', 'Foto aufnehmen', 'Scatta foto', 'Vyfotit', 'Fénykép készítése', 'Ta bild', 'Prendre une photo'],
  'picture.uploadImgFailed': ['Upload failed', '上传失败', 'Error al subir', 'Nie udało się przesłać', 'Falha no envio', 'Hochladen fehlgeschlagen', 'Caricamento non riuscito', 'Nahrání se nezdařilo', 'A feltöltés nem sikerült', 'Uppladdningen misslyckades', 'Échec de l’envoi'],
  'picture.imgTypeError': ['Unsupported image format.', '不支持的图片格式。', 'Formato de imagen no compatible.', 'Nieobsługiwany format obrazu.', 'Formato de imagem não suportado.', 'Bildformat wird nicht unterstützt.', 'Formato immagine non supportato.', 'Nepodporovaný formát obrázku.', 'Nem támogatott képformátum.', 'Bildformatet stöds inte.', 'Format d’image non pris en charge.'],
  'picture.uploading': ['Uploading…', '上传中…', 'Subiendo…', 'Przesyłanie…', 'A enviar…', 'Wird hochgeladen…', 'Caricamento…', 'Nahrávání…', 'Feltöltés…', 'Laddar upp…', 'Envoi en cours…'],
} satisfies TextGroup;
