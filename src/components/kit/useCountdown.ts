import { useEffect, useEffectEvent, useState } from 'react';

/** The seconds that are left since `isOn` became true; 0 when none are counted. Its owner takes `isOn` back at the end. */
export function useCountdown(isOn: boolean, seconds: number, onEnd?: () => void): number {
  const [secondsLeft, setSecondsLeft] = useState(0);

  const tick = useEffectEvent((end: number) => {
    const ahead = Math.ceil((end - Date.now()) / 1000);
    // More than the whole time is left when the clock was set back: nobody is to wait for that.
    const left = ahead > seconds ? 0 : Math.max(0, ahead);
    setSecondsLeft(left);
    if (left === 0) onEnd?.();
    return left === 0;
  });

  useEffect(() => {
    if (!isOn) return;
    // Counted against a time of day: timers rest while the user is in another app.
    const end = Date.now() + seconds * 1000;
    setSecondsLeft(seconds);
    const timer = setInterval(() => tick(end) && clearInterval(timer), 1000);
    return () => clearInterval(timer);
  }, [isOn, seconds]);

  return secondsLeft;
}
