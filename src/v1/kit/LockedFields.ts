import { createContext } from 'react';

/** Whether the fields within rest: what is changed while it is being sent would be lost. */
export const LockedFields = createContext(false);
