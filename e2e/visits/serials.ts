/** Devices of the plant on the desk. The hybrid inverter also answers over TCP. */
export const serials = {
  hybrid: 'A110240000130045',
  charger: 'A1A0240000310036',
  /** Has the maker's own battery. */
  ownBattery: 'A110240000832005',
  /** Watches for arcs. */
  arcFault: 'A100240000804045',
};
