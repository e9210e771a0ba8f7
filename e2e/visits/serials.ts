/** Devices of the plant on the desk. The hybrid inverter also answers over TCP. */
export const serials = { hybrid: 'A110240000130045', charger: 'A1A0240000310016' };
