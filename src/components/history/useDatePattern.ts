import { useStore } from '@/core/store/store';

/** How the user writes dates. */
export const useDatePattern = (): string => useStore(({ app }) => app.dateType) || 'YYYY.MM.DD';
