import { settings } from '@/core/config/settings';

/** Waits. Rejects at once when the signal ends. */
export function pause(milliseconds: number, signal?: AbortSignal): Promise<void> {
  return new Promise((resolve, reject) => {
    const stop = () => {
      clearTimeout(timer);
      reject(new Error('The page was left.'));
    };
    const timer = setTimeout(() => {
      signal?.removeEventListener('abort', stop);
      resolve();
    }, milliseconds * Number(settings.POLL_PAUSE_FACTOR));
    if (signal?.aborted) stop();
    else signal?.addEventListener('abort', stop);
  });
}
