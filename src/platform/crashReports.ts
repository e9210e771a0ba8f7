let send: (error: unknown) => void = () => {};

/** Queries hold e-mail addresses, serial numbers and digests of passwords; paths also people's homes. */
const withoutPeople = (address: string) => address.replace(/[?#].*/s, '').replace(/(?<=[^/]\/)[^/]*[%@,\d][^/]*/g, '…');

/** What happened before the crash, as far as it may leave the phone: the console also tells what devices have said. */
function clean<Crumb extends { category?: string; data?: Record<string, unknown> }>(crumb: Crumb): Crumb | null {
  if (crumb.category === 'console') return null;
  if (!crumb.data) return crumb;
  const { 'http.query': _query, 'http.fragment': _fragment, ...data } = crumb.data;
  return { ...crumb, data: typeof data.url === 'string' ? { ...data, url: withoutPeople(data.url) } : data };
}

/** Reports crashes to the project that the key names; without a key nothing is loaded or sent. */
export function start(apiKey: string): void {
  if (!apiKey) return;
  const sentry: typeof import('@sentry/react-native') = require('@sentry/react-native');
  send = sentry.captureException;
  const options = {
    dsn: apiKey,
    beforeBreadcrumb: clean,
    // An iPhone's native part would note requests as well, and send them in reports of its own.
    enableNetworkBreadcrumbs: false,
  };
  sentry.init({
    ...options,
    beforeSend: (event) => ({ ...event, breadcrumbs: event.breadcrumbs?.flatMap((crumb) => clean(crumb) ?? []) }),
  });
}

/** Reports an error that the client has lived through. */
export const report = (error: unknown): void => send(error);
