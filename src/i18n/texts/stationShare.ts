import type { TextGroup } from '../columns';

export default {
  'stationShare.addShare': ['Share station', '分享电站', 'Compartir planta', 'Udostępnij instalację', 'Partilhar instalação', 'Anlage freigeben', 'Condividi impianto', 'Sdílet elektrárnu', 'Erőmű megosztása', 'Dela anläggning', 'Partager l’installation'],
} satisfies TextGroup;
