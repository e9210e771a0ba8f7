let isQuiet = false;

/** What is asked for in here is for nobody's press: the legacy client does not tell when it fails. */
export function quietly(ask: () => void): void {
  isQuiet = true;
  try {
    ask();
  } finally {
    isQuiet = false;
  }
}

export const isAskedQuietly = (): boolean => isQuiet;
