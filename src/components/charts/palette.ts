const colors = [
  ...['#17C2E1', '#429E7D', '#7EF96C', '#ED6C00', '#938AFF', '#F4B986', '#8D8100', '#EAD700'],
  ...['#3D4FDB', '#FC8FF3', '#EFCDCD', '#E2FF01', '#CC2EBF', '#32E0CC', '#681261'],
];

/** Colours of the series that have none of their own. */
export const palette: readonly string[] = [...colors, ...colors.slice(0, 7)];
