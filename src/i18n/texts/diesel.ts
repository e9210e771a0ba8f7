import type { TextGroup } from '../columns';

export default {
  'diesel.accessMethod': ['Connection point', '接入方式', 'Punto de conexión', 'Sposób podłączenia', 'Ponto de ligação', 'Anschlussart', 'Punto di connessione', 'Způsob připojení', 'Csatlakozási mód', 'Anslutningspunkt', 'Mode de raccordement'],
} satisfies TextGroup;
