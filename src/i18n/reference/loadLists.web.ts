/** Countries, currencies and time zones. A browser fetches them apart: no first page shows any. */
export const loadLists = () => import('./allLists');
