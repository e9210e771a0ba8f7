export type PermissionKind = 'location' | 'camera' | 'photos' | 'notifications' | 'bluetooth';

/**
 * "limited" stands for some of the photos, or for an approximate location, which does for a position but not for the names
 * of Wi-Fi networks. "denied" may be asked again; "blocked" can only be changed in the phone's settings.
 */
export type PermissionAnswer = 'unavailable' | 'denied' | 'limited' | 'granted' | 'blocked';
