import type { ReactNode } from 'react';
import { type StyleProp, Text, type TextStyle, View, type ViewStyle } from 'react-native';
import { myStyleSheet } from '@/core/style/myStyleSheet';
import { ink } from '@/theme/ink';

import { PressArea } from './PressArea';
import { NextArrow, RequiredMark, rowLines } from './rowParts';
import { Switch } from './Switch';
import { useIsLargeText } from './useIsLargeText';

interface TouchRowProps {
  title?: string;
  /** Drawn before the title. */
  Icon?: ReactNode;
  showRequire?: boolean;
  value?: string | number;
  /** Shown as a badge when above 0. */
  number?: number;
  showSwitch?: boolean;
  switchTrigger?: boolean;
  onSwitchChange?: () => void;
  /** At the right end, before the arrow. */
  end?: ReactNode;
  showNext?: boolean;
  onPress?: () => void;
  activeOpacity?: number;
  borderTop?: boolean;
  borderBottom?: boolean;
  containerStyle?: StyleProp<ViewStyle>;
  textStyle?: StyleProp<TextStyle>;
  valueStyle?: StyleProp<TextStyle>;
}

/** One line of a settings page. */
export function TouchRow({
  title,
  Icon,
  showRequire = false,
  value,
  number = 0,
  showSwitch = false,
  switchTrigger = false,
  onSwitchChange,
  end,
  showNext = true,
  onPress,
  activeOpacity,
  borderTop = false,
  borderBottom = false,
  containerStyle,
  textStyle,
  valueStyle,
}: TouchRowProps) {
  const hasValue = value !== undefined && value !== '';
  const isWrapped = useIsLargeText() && hasValue;
  const style = [styles.row, isWrapped && styles.wrapped, containerStyle, rowLines(borderTop, borderBottom)];
  const content = (
    <>
      <View style={[styles.left, isWrapped ? styles.ownWidth : styles.rest]}>
        {Icon}
        {showRequire && <RequiredMark />}
        <Text numberOfLines={3} style={[styles.title, isWrapped ? styles.ownWidth : styles.rest, textStyle]}>
          {title}
        </Text>
      </View>
      <View style={styles.right}>
        {hasValue && (
          <Text numberOfLines={2} style={[styles.value, valueStyle]}>
            {value}
          </Text>
        )}
        {number > 0 && (
          <View style={styles.badge}>
            <Text numberOfLines={1} style={styles.number}>
              {number}
            </Text>
          </View>
        )}
        {showSwitch && <Switch value={switchTrigger} onSwitchChange={onSwitchChange} aria-label={title} />}
        {end}
        {showNext && <NextArrow />}
      </View>
    </>
  );

  if (!onPress) return <View style={style}>{content}</View>;
  return (
    <PressArea shade="row" onPress={onPress} activeOpacity={activeOpacity} style={style}>
      {content}
    </PressArea>
  );
}

const styles = myStyleSheet.create({
  row: {
    flexDirection: 'row',
    alignItems: 'center',
    justifyContent: 'space-between',
    minHeight: 52,
    paddingVertical: 8,
  },
  // A long value leaves the title a third of the row.
  left: { minWidth: '35%', flexDirection: 'row', alignItems: 'center' },
  title: { fontSize: 14, color: ink.strong },
  rest: { flex: 1 },
  // What does not fit beside its name stands beneath it.
  wrapped: { flexWrap: 'wrap', alignContent: 'center' },
  ownWidth: { flexGrow: 1, flexShrink: 1 },
  right: { flexShrink: 1, flexDirection: 'row', alignItems: 'center', marginLeft: 'auto', paddingLeft: 2 },
  value: { flexShrink: 1, maxWidth: 250, fontSize: 14, textAlign: 'right', color: ink.strong },
  badge: {
    minWidth: 20,
    alignItems: 'center',
    justifyContent: 'center',
    paddingHorizontal: 5,
    borderRadius: 20,
    backgroundColor: ink.error,
  },
  number: { fontSize: 12, lineHeight: 20, color: ink.paper },
});
