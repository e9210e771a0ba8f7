let send: (error: unknown) => void = () => {};

/** Reports crashes to the project that the key names; without a key nothing is loaded or sent. */
export function start(apiKey: string): void {
  if (!apiKey) return;
  const sentry: typeof import('@sentry/react-native') = require('@sentry/react-native');
  send = sentry.captureException;
  sentry.init({
    dsn: apiKey,
    // Queries hold e-mail addresses and serial numbers.
    beforeBreadcrumb: (crumb) => {
      if (typeof crumb.data?.url === 'string') crumb.data.url = crumb.data.url.split('?')[0];
      return crumb;
    },
  });
}

/** Reports an error that the client has lived through. */
export const report = (error: unknown): void => send(error);
