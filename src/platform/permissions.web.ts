import type { PermissionAnswer, PermissionKind } from './permissions.types';

/** A browser asks by itself when a page first uses a camera or the location; push messages it does not get. */
export const check = async (kind: PermissionKind): Promise<PermissionAnswer> =>
  kind === 'notifications' ? 'unavailable' : 'granted';

export const ask = check;
