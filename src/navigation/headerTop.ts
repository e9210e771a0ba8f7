import type { EdgeInsets } from 'react-native-safe-area-context';

/** Room that a header leaves above its title: the lower 44 of its 88 belong to the title, also under a tall status bar. */
export const headerTop = ({ top }: EdgeInsets): number => Math.min(top, 44);
