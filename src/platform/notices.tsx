import { type ReactNode, useEffect, useState } from 'react';
import { StyleSheet, View } from 'react-native';

import { AlertDialog } from './alert';
import { liveValue, useLiveValue } from './liveValue';
import type { Notice, NoticeOptions } from './NoticeBoxes';

const notices = liveValue<readonly Notice[]>([]);
/** Mounted providers, the uppermost last. */
const hosts = liveValue<readonly object[]>([]);
let lastId = 0;

/** Shows a short text over everything for a moment. Without a provider it waits for the first one. */
export function showNotice(
  text: string,
  { placement = 'center', marginTop = 50, duration = 2000 }: NoticeOptions = {},
): void {
  const notice: Notice = { id: ++lastId, text, placement, marginTop, duration };
  // The same text again replaces its first showing instead of standing there twice.
  notices.set([...notices.get().filter((shown) => shown.text !== text), notice]);
}

/** Hides all notices. The result shows them again. */
export function hideNotices(): () => void {
  const hidden = notices.get();
  notices.set([]);
  return () => {
    for (const { text, ...options } of hidden) showNotice(text, options);
  };
}

/**
 * The place where notices and alerts appear: one in the root, and one inside each modal window, which would cover the
 * root's. The provider mounted last shows them.
 */
export function NoticeProvider({ children }: { children?: ReactNode }) {
  const [host] = useState(() => ({}));
  const isUppermost = useLiveValue(hosts).at(-1) === host;

  useEffect(() => {
    hosts.set([...hosts.get(), host]);
    return () => hosts.set(hosts.get().filter((other) => other !== host));
  }, [host]);

  return (
    <>
      {children}
      {isUppermost && <NoticeLayer />}
      {isUppermost && <AlertDialog />}
    </>
  );
}

function NoticeLayer() {
  const shown = useLiveValue(notices);
  return (
    <View style={styles.layer} role="status" accessibilityLiveRegion="polite">
      {shown.length > 0 && <NoticeList shown={shown} />}
    </View>
  );
}

function NoticeList({ shown }: { shown: readonly Notice[] }) {
  const { NoticeBoxes } = require('./NoticeBoxes') as typeof import('./NoticeBoxes');
  return (
    <NoticeBoxes notices={shown} onEnd={(ended) => notices.set(notices.get().filter((other) => other !== ended))} />
  );
}

const styles = StyleSheet.create({ layer: { ...StyleSheet.absoluteFill, zIndex: 1000, pointerEvents: 'none' } });
