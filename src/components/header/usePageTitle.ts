import { useHeader } from './useHeader';

/** Puts a title of the page's own into its header; without one that of the route stays. */
export const usePageTitle = (title?: string): void => useHeader({ title });
