const listeners = new Set<() => void>();

/** Calls the listener when the server may hold something else than the page in front was told. */
export function onServerChange(listener: () => void): () => void {
  listeners.add(listener);
  return () => void listeners.delete(listener);
}

export function tellServerChange(): void {
  for (const listener of [...listeners]) listener();
}
