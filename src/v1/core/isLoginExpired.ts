import { CloudError } from '@/api/CloudError';

/**
 * Whether a request has failed for want of its session. Where that has expired, the client tells so and shows the login
 * page; who has logged out knows, and for whoever has logged in since it is nothing.
 */
export const isLoginExpired = (failure: unknown): boolean =>
  failure instanceof CloudError && ['login expired', 'cancelled'].includes(failure.problem);
