import { useEffect, useEffectEvent, useRef } from 'react';
import { createLog } from '@/platform/log';
import type { ChartSurfaceProps } from './ChartSurface.types';
import type { Drawing, OnChartEvent } from './drawing/Drawing';

const log = createLog('chart');

/** A chart straight in the page. The chart library is loaded with the first one. */
export function ChartSurface(props: ChartSurfaceProps) {
  const element = useRef<HTMLDivElement>(null);
  const onReady = useEffectEvent((drawing: Drawing) => props.onReady(drawing));
  const onEvent = useEffectEvent<OnChartEvent>((name, event) => props.onEvent(name, event));

  useEffect(() => {
    let dispose: (() => void) | undefined;
    let isGone = false;
    import('@/generated/charts/createDrawing')
      .then(({ createDrawing }) => {
        if (isGone || !element.current) return;
        const drawing = createDrawing(element.current, (name, event) => onEvent(name, event));
        dispose = drawing.dispose;
        onReady(drawing);
      })
      .catch((error) => log.error(`could not start: ${error}`));
    return () => {
      isGone = true;
      dispose?.();
    };
  }, []);

  // Fingers that move up and down scroll the page; all else is the chart's.
  return <div ref={element} style={{ width: '100%', height: '100%', touchAction: 'pan-y' }} />;
}
