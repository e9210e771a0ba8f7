import { type Ref, useEffect, useImperativeHandle, useState } from 'react';
import { View, type ViewStyle } from 'react-native';
import { useI18nFormat } from '@/core/i18n/useI18nFormat';
import { ChartSurface } from './ChartSurface';
import type { ChartAction, ChartEvents, ChartOption, Drawing, DrawSettings } from './drawing/Drawing';

export interface ChartHandle {
  /** For changes of what is drawn, such as another label interval: a whole new record is drawn when `option` changes. */
  setNewOption: (option: ChartOption, settings?: Omit<DrawSettings, 'language'>) => void;
  dispatchAction: (action: ChartAction) => void;
  /** The live chart; null until it has started. */
  getInstance: () => Drawing | null;
}

interface ChartHostProps {
  /** Null leaves the chart empty; a chart that stands before its data arrives then shows them at once. */
  option: ChartOption | null;
  /** Names the chart to screen readers. */
  title?: string;
  width?: ViewStyle['width'];
  height: ViewStyle['height'];
  eventActions?: { [Name in keyof ChartEvents]?: (event: ChartEvents[Name]) => void };
  /** False lets every touch through to what lies around the chart. */
  isTouchable?: boolean;
  ref?: Ref<ChartHandle>;
}

/** Draws an option record of the chart library: in the page of a browser, in a web view on phones. */
export function APP({ option, title, width = '100%', height, eventActions, isTouchable = true, ref }: ChartHostProps) {
  const [drawing, setDrawing] = useState<Drawing | null>(null);
  const { language } = useI18nFormat().i18n;

  useEffect(() => drawing?.draw(option ?? {}, { language, notMerge: true }), [drawing, option, language]);

  useImperativeHandle(
    ref,
    () => ({
      setNewOption: (option, settings) => drawing?.draw(option, { language, ...settings }),
      dispatchAction: (action) => drawing?.act(action),
      getInstance: () => drawing,
    }),
    [drawing, language],
  );

  return (
    <View
      role={title ? 'img' : undefined}
      aria-label={title}
      accessible={!!title}
      style={{ width, height, pointerEvents: isTouchable ? 'auto' : 'none' }}
    >
      <ChartSurface onReady={setDrawing} onEvent={(name, event) => eventActions?.[name]?.(event)} />
    </View>
  );
}
