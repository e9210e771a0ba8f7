import type { Account } from '../plant/facts';
import type { Plant } from '../plant/Plant';
import type { Relay } from './Relay';
import type { Session } from './Session';

export interface Call {
  plant: Plant;
  session: Session;
  relay: Relay;
  print: (text: string) => void;
  account: Account;
  params: Record<string, string>;
  /** What comes several times stands together, with commas between. */
  query: Record<string, string>;
  // biome-ignore lint/suspicious/noExplicitAny: a request body has the shape that its sender gives it.
  body: any;
  headers: Record<string, string | string[] | undefined>;
}

type Handler = (call: Call) => unknown;

/** Handlers by "METHOD /path/:param". Demo accounts may not make changes; only open calls need no login. */
export interface Routes {
  open?: Record<string, Handler>;
  read?: Record<string, Handler>;
  change?: Record<string, Handler>;
}

type Access = keyof Routes;

interface Match {
  access: Access;
  handler: Handler;
  params: Record<string, string>;
}

/** Finds the handler of a request; a fixed path goes before one with parameters in the same place. */
export function makeRouter(areas: Routes[]): (method: string, path: string) => Match | undefined {
  const routes = areas
    .flatMap((area) =>
      (Object.keys(area) as Access[]).flatMap((access) =>
        Object.entries(area[access]!).map(([name, handler]) => {
          const [method, path] = name.split(' ');
          return { access, handler, method, parts: path.split('/') };
        }),
      ),
    )
    .sort((a, b) => parameters(a.parts) - parameters(b.parts));

  return (method, path) => {
    const asked = path.split('/');
    for (const { access, handler, method: expected, parts } of routes) {
      if (expected !== method || parts.length !== asked.length) continue;
      if (!parts.every((part, index) => part.startsWith(':') || part === asked[index])) continue;
      const named = parts.flatMap((part, index) =>
        part.startsWith(':') ? [[part.slice(1), decodeURIComponent(asked[index])]] : [],
      );
      return { access, handler, params: Object.fromEntries(named) };
    }
    return undefined;
  };
}

const parameters = (parts: string[]) => parts.filter((part) => part.startsWith(':')).length;
