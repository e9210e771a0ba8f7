/** Devices of the plant on the desk. This one also answers over TCP. */
export const serials = { hybrid: 'A110240000130045' };
