import { useEffect, useEffectEvent } from 'react';
import { linkLostDialogs } from '@/device/link/linkLost';

/** Tells of a lost link as long as the component is mounted. */
export function useLinkLost(link: keyof typeof linkLostDialogs, onLost: () => void): void {
  const tell = useEffectEvent(onLost);
  useEffect(() => {
    const dialog = () => tell();
    linkLostDialogs[link] = dialog;
    return () => {
      if (linkLostDialogs[link] === dialog) linkLostDialogs[link] = undefined;
    };
  }, [link]);
}
