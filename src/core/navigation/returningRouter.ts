import type { NavigationAction, NavigationState, Router } from '@react-navigation/native';

interface NavigatePayload {
  params?: object;
  pop?: boolean;
  merge?: boolean;
}

type Original = Router<NavigationState, NavigationAction>;

/**
 * Going to a page that is already open returns to it, and it keeps its params when none are given.
 * The router's own way is to open a second copy and to empty the params.
 */
export const returningRouter = (original: Original): Partial<Original> => ({
  getStateForAction(state, action, options) {
    if (action.type !== 'NAVIGATE') return original.getStateForAction(state, action, options);
    const { params, pop = true, merge = params === undefined } = action.payload as NavigatePayload;
    const payload = { ...action.payload, pop, merge };
    return original.getStateForAction(state, { ...action, payload }, options);
  },
});
