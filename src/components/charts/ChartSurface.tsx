import { useRef, useState } from 'react';
import { WebView } from 'react-native-webview';
import chartPage from '@/generated/charts/page';
import type { ChartSurfaceProps } from './ChartSurface.types';
import type { Drawing } from './drawing/Drawing';

/** A chart in a web view, whose page comes with the app. */
export function ChartSurface({ onReady, onEvent }: ChartSurfaceProps) {
  const view = useRef<WebView>(null);
  const [starts, setStarts] = useState(0);
  const startAnew = () => setStarts(starts + 1);

  const call = (name: keyof Drawing, ...values: unknown[]) =>
    view.current?.injectJavaScript(`drawing.${name}(${values.map((value) => JSON.stringify(value)).join()});true;`);

  const receive = (message: string) => {
    const { name, event } = JSON.parse(message);
    if (name !== 'ready') onEvent(name, event);
    else onReady({ draw: (...values) => call('draw', ...values), act: (...values) => call('act', ...values) });
  };

  return (
    <WebView
      key={starts}
      ref={view}
      source={{ html: chartPage }}
      onMessage={({ nativeEvent }) => receive(nativeEvent.data)}
      // The system ends the pages of web views when memory runs short.
      onContentProcessDidTerminate={startAnew}
      onRenderProcessGone={startAnew}
      allowFileAccess={false}
      bounces={false}
      scrollEnabled={false}
      overScrollMode="never"
      style={{ backgroundColor: 'transparent' }}
    />
  );
}
