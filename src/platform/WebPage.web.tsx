import { useEffect, useEffectEvent, useRef, useState } from 'react';
import { ActivityIndicator, StyleSheet, View } from 'react-native';

import type { WebPageProps } from './WebPage.types';

export function WebPage({ uri, title, onHeight, onLoadEnd, style }: WebPageProps) {
  const frame = useRef<HTMLIFrameElement>(null);
  const [loaded, setLoaded] = useState('');
  const reportHeight = useEffectEvent((height: number) => height > 0 && onHeight?.(height));

  useEffect(() => {
    // Pages of other hosts keep their content to themselves.
    const body = loaded && frame.current?.contentDocument?.body;
    if (!body) return;
    const observer = new ResizeObserver(() => reportHeight(body.scrollHeight));
    observer.observe(body);
    return () => observer.disconnect();
  }, [loaded]);

  return (
    <View style={[styles.page, style]}>
      <iframe
        ref={frame}
        src={uri}
        title={title}
        style={{ flex: 1, border: 0 }}
        onLoad={() => {
          setLoaded(uri);
          onLoadEnd?.();
        }}
      />
      {loaded !== uri && <ActivityIndicator aria-label={title} style={StyleSheet.absoluteFill} />}
    </View>
  );
}

const styles = StyleSheet.create({
  page: { flex: 1, backgroundColor: '#FFFFFF' },
});
