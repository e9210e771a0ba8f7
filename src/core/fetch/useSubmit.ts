import { useCallback, useState } from 'react';

/**
 * For sending what the user entered: whether that is under way, and a way to run it. It resolves with false when the
 * cloud refused; the cloud client has then told why, and what was typed stays for another try.
 */
export function useSubmit(): [isBusy: boolean, run: (send: () => Promise<void>) => Promise<boolean>] {
  const [isBusy, setBusy] = useState(false);
  const run = useCallback(async (send: () => Promise<void>) => {
    setBusy(true);
    try {
      await send();
      return true;
    } catch {
      return false;
    } finally {
      setBusy(false);
    }
  }, []);
  return [isBusy, run];
}
