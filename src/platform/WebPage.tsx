import { useRef } from 'react';
import { WebView } from 'react-native-webview';

import { open } from './links';
import { Note } from './Note';
import { placeOf } from './placeOf';
import type { WebPageProps } from './WebPage.types';

const reportHeight = `
  new ResizeObserver(() => {
    window.ReactNativeWebView.postMessage(JSON.stringify({ type: 'setHeight', height: document.body.scrollHeight }));
  }).observe(document.body);
  true;
`;

export function WebPage({ uri, title, problem, mayOpen, onHeight, onLoadEnd, style }: WebPageProps) {
  const view = useRef<WebView>(null);

  const opensHere = (url: string) => {
    if (mayOpen && !mayOpen(url)) return false;
    const place = placeOf(url, uri);
    if (place === 'outside') open(url).catch(() => {});
    return place === 'here';
  };

  return (
    <WebView
      ref={view}
      source={{ uri }}
      accessibilityLabel={title}
      // All addresses come to the question below; the view would hand the others to the system unasked.
      originWhitelist={['*']}
      setSupportMultipleWindows={false}
      // Android tells no frame: it asks for whole pages only.
      onShouldStartLoadWithRequest={({ url, isTopFrame }) => isTopFrame === false || opensHere(url)}
      injectedJavaScript={onHeight && reportHeight}
      onMessage={({ nativeEvent }) => {
        const height = heightIn(nativeEvent.data);
        if (height > 0) onHeight?.(height);
      }}
      onLoadEnd={onLoadEnd}
      // Without this the view logs the address, which may hold the user's token.
      onError={() => {}}
      startInLoadingState
      renderError={() => (
        <Note text={problem.text} action={{ text: problem.retry, onPress: () => view.current?.reload() }} />
      )}
      allowFileAccess={false}
      mixedContentMode="never"
      dataDetectorTypes="link"
      contentInsetAdjustmentBehavior="automatic"
      bounces={false}
      // On Android, what scrolls around it would take every drag. As high as its content it has nothing to scroll itself.
      nestedScrollEnabled={!onHeight}
      showsHorizontalScrollIndicator={false}
      containerStyle={style}
    />
  );
}

/** 0 when the page sent something else. */
function heightIn(message: string): number {
  try {
    const { type, height } = JSON.parse(message);
    return type === 'setHeight' && typeof height === 'number' ? height : 0;
  } catch {
    return 0;
  }
}
