/** Why a request has failed: the server's own words, else those of the client. */
export const failureText = (failure: unknown): string => {
  const { msg, message } = failure as { msg?: string; message?: string };
  return msg || message || '';
};
