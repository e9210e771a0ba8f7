/**
 * Calls back once for each interval that has passed. Phones and browsers hold timers back while the user is elsewhere:
 * the calls that were missed are made up for on return. Ends with the returned function.
 */
export function startTimer(callback: () => void, interval: number): () => void {
  const start = Date.now();
  let calls = 0;
  let isRunning = true;
  const timer = setInterval(() => {
    const due = Math.max(calls + 1, Math.round((Date.now() - start) / interval));
    while (isRunning && calls < due) {
      calls += 1;
      callback();
    }
  }, interval);
  return () => {
    isRunning = false;
    clearInterval(timer);
  };
}
