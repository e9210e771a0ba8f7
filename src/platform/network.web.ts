import type { Network } from './network.types';

/** A browser does not tell its machine's address. */
export const getIpAddress = async (): Promise<string | null> => null;

/** A desk reaches devices through its own network, so being online counts as Wi-Fi. */
function currentNetwork(): Network {
  const isConnected = navigator.onLine;
  return { isConnected, isWifi: isConnected, type: isConnected ? 'wifi' : 'none' };
}

export const getNetwork = async (): Promise<Network> => currentNetwork();

/** Tells the state at once and after each change, until the returned function is called. */
export function subscribe(listener: (network: Network) => void): () => void {
  const stop = new AbortController();
  const tell = () => listener(currentNetwork());
  window.addEventListener('online', tell, { signal: stop.signal });
  window.addEventListener('offline', tell, { signal: stop.signal });
  queueMicrotask(() => stop.signal.aborted || tell());
  return () => stop.abort();
}
