/** Reports crashes to the project that the key names; without a key nothing is loaded or sent. */
export function start(apiKey: string): void {
  if (!apiKey) return;
  const sentry: typeof import('@sentry/react-native') = require('@sentry/react-native');
  sentry.init({
    dsn: apiKey,
    // Queries hold e-mail addresses and serial numbers.
    beforeBreadcrumb: (crumb) => {
      if (typeof crumb.data?.url === 'string') crumb.data.url = crumb.data.url.split('?')[0];
      return crumb;
    },
  });
}
