/** A failure that the client hears of as a failed envelope. */
export class CloudError extends Error {
  constructor(
    readonly code: string,
    description: string,
  ) {
    super(description);
  }
}

export const loginExpired = () => new CloudError('error.10004', 'Login has expired, please log in again');
export const notFound = (what: string) => new CloudError('error.10404', `${what} not found`);
export const refused = () => new CloudError('error.10403', 'This account may not do that');
