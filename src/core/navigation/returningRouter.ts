import type { NavigationAction, NavigationState, Router } from '@react-navigation/native';

type Original = Router<NavigationState, NavigationAction>;

/**
 * Going to a page that is already open returns to it, and it keeps its params when none are given.
 * The router's own way is to open a second copy and to empty the params.
 */
export const returningRouter = (original: Original): Partial<Original> => ({
  getStateForAction(state, action, options) {
    if (action.type !== 'NAVIGATE') return original.getStateForAction(state, action, options);
    const payload = { pop: true, ...action.payload };
    if (!('params' in payload) || payload.params === undefined) Object.assign(payload, { merge: true });
    return original.getStateForAction(state, { ...action, payload }, options);
  },
});
