import { CloudError } from '@/api/CloudError';

/** Whether a request has failed for want of its session. Where that has expired, the client tells so and shows the login page. */
export const isLoginExpired = (failure: unknown): boolean =>
  failure instanceof CloudError && failure.problem === 'login expired';
