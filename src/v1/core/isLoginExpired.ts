import { CloudError } from '@/api/CloudError';

/** Whether a request has failed for want of a login. Its client has told so and shows the login page. */
export const isLoginExpired = (failure: unknown): boolean =>
  failure instanceof CloudError && failure.problem === 'login expired';
