import { useIsFocused } from '@react-navigation/native';
import { useEffect, useEffectEvent, useState } from 'react';
import { pause } from '@/core/fetch/pause';
import { runningTime } from '@/core/fetch/runningTime';
import { type NetworkDevice, networkFields } from '@/device/link/networkFields';
import { readJoining } from '@/device/link/readJoining';

/** "unsent": the device has not taken its settings. "joined": it is in the network. */
export type Progress = 'unsent' | 'sending' | 'joining' | 'failed' | 'joined' | 'done';

const stepTime = 2000;
/** In ms. A device that is silent for so long has failed, unless it still tells that it has joined. */
const longestWait = 31_000;

/** Follows a device that was just told its network, for as long as the page is in front. */
export function useNetworkProgress(of: NetworkDevice, isUnsent: boolean): Progress {
  const isFocused = useIsFocused();
  const [progress, setProgress] = useState<Progress>(isUnsent ? 'unsent' : 'sending');

  const follow = useEffectEvent(async (signal: AbortSignal) => {
    // Whoever comes back to a page with a way out finds it as it was.
    if (['unsent', 'failed', 'done'].includes(progress)) return;
    await pause(stepTime, signal);
    setProgress('joining');
    const giveUp = () => setProgress((present) => (present === 'joining' ? 'failed' : present));
    runningTime(longestWait, signal).then(giveUp, () => {});
    const hasJoined = await readJoining(networkFields(of).state, signal);
    setProgress(hasJoined ? 'joined' : 'failed');
    if (!hasJoined) return;
    await pause(stepTime, signal);
    setProgress('done');
  });
  useEffect(() => {
    if (!isFocused) return;
    const control = new AbortController();
    // It ends early only when the page is left: a late success leads nobody away from the next one.
    follow(control.signal).catch(() => {});
    return () => control.abort();
  }, [isFocused]);

  return progress;
}
