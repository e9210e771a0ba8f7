import * as allLists from './allLists';

/** Countries, currencies and time zones. On phones they are at hand. */
export const loadLists = async () => allLists;
