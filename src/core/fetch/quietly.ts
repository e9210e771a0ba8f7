let isQuiet = false;

/** What is asked for in here is for nobody's press: the page shows it when it fails, and notices don't tell so as well. */
export function quietly<Result>(ask: () => Result): Result {
  isQuiet = true;
  try {
    return ask();
  } finally {
    isQuiet = false;
  }
}

export const isAskedQuietly = (): boolean => isQuiet;
