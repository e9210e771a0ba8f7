export type PermissionKind = 'location' | 'camera' | 'photos' | 'notifications' | 'bluetooth';

/** "denied" may be asked again; "blocked" can only be changed in the phone's settings. */
export type PermissionAnswer = 'unavailable' | 'denied' | 'limited' | 'granted' | 'blocked';
