/** The one press guard of the client: a guarded press anywhere blocks every other for its window. */
export const curTime = { newTime: 0, oldTime: 0 };

/** Whether this press may act; false while an earlier one still holds the guard. */
export function mayPress(windowMs: 500 | 1000 = 1000): boolean {
  curTime.newTime = Date.now();
  const elapsed = curTime.newTime - curTime.oldTime;
  // A clock that was set back must not leave every button dead until the old time returns.
  if (elapsed >= 0 && elapsed <= windowMs) return false;
  curTime.oldTime = curTime.newTime;
  return true;
}
