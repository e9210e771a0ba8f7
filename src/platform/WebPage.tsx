import { useRef } from 'react';
import { WebView } from 'react-native-webview';

import { open } from './links';
import { Note } from './Note';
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
    if (/^(https?|about|data|blob):/i.test(url)) return true;
    // Mail, telephone, stores: the system knows the app for it, or nothing happens.
    open(url).catch(() => {});
    return false;
  };

  return (
    <WebView
      ref={view}
      source={{ uri }}
      accessibilityLabel={title}
      originWhitelist={['*']}
      onShouldStartLoadWithRequest={({ url }) => opensHere(url)}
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
      mixedContentMode="compatibility"
      dataDetectorTypes="link"
      contentInsetAdjustmentBehavior="automatic"
      bounces={false}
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
