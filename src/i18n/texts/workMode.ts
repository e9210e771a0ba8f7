import type { TextGroup } from '../columns';

export default {
  'workMode.feedIn': ['Feed-in mode', '优先上网模式', 'Modo de inyección', 'Tryb oddawania do sieci', 'Modo de injeção', 'Einspeisemodus', 'Modalità immissione', 'Režim dodávky do sítě', 'Betáplálási mód', 'Inmatningsläge', 'Mode injection'],
  'workMode.feedInDesc': ['Solar power goes to the grid first.', '光伏发电优先上网。', 'La energía solar va primero a la red.', 'Energia słoneczna trafia najpierw do sieci.', 'A energia solar vai primeiro para a rede.', 'Solarstrom geht zuerst ins Netz.', 'L’energia solare va prima in rete.', 'Solární energie jde nejdřív do sítě.', 'A napenergia először a hálózatba kerül.', 'Solelen går först till nätet.', 'L’énergie solaire va d’abord au réseau.'],
} satisfies TextGroup;
