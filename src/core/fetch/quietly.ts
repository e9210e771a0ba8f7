let isQuiet = false;
const quietSignals = new WeakSet<AbortSignal>();

/** What is asked for in here is for nobody's press: the page shows it when it fails, and notices don't tell so as well. */
export function quietly<Result>(ask: () => Result): Result {
  isQuiet = true;
  try {
    return ask();
  } finally {
    isQuiet = false;
  }
}

/** Whatever is asked with this signal is asked as quietly as it is now, also later and more than once. */
export function stayQuiet(signal: AbortSignal): void {
  if (isQuiet) quietSignals.add(signal);
}

export const isAskedQuietly = (signal?: AbortSignal): boolean => isQuiet || (!!signal && quietSignals.has(signal));
