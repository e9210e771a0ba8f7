/** Whether a route belongs to the legacy interface. */
export const isLegacyRoute = (name: string): boolean => name.includes('pages/');
