interface Events {
  /** The direct link to a device stands again. */
  reconnect: boolean;
}

type Listener<Name extends keyof Events> = (value: Events[Name]) => void;

const listeners: { [Name in keyof Events]: Set<Listener<Name>> } = { reconnect: new Set() };

export function emit<Name extends keyof Events>(name: Name, value: Events[Name]): void {
  for (const listener of [...listeners[name]]) listener(value);
}

/** Listens until the returned function is called. */
export function on<Name extends keyof Events>(name: Name, listener: Listener<Name>): () => void {
  listeners[name].add(listener);
  return () => void listeners[name].delete(listener);
}
