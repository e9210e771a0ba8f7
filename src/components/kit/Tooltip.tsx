import { type ReactNode, useRef, useState } from 'react';
import { type StyleProp, Text, useWindowDimensions, View, type ViewStyle } from 'react-native';
import { myStyleSheet } from '@/core/style/myStyleSheet';
import appTheme from '@/theme/appTheme';
import { ModalWindow } from './ModalWindow';
import { PressArea } from './PressArea';

const EDGE = 8;
const ARROW = 6;

interface TooltipProps {
  /** What the bubble tells; a text is drawn in its colours. */
  popover: ReactNode;
  width?: number;
  /** Of the bubble. */
  containerStyle?: StyleProp<ViewStyle>;
  'aria-label'?: string;
  /** What opens the bubble. */
  children: ReactNode;
}

/** Explains what it wraps in a bubble, until a press elsewhere. */
export function Tooltip({ popover, width = 210, containerStyle, 'aria-label': label, children }: TooltipProps) {
  const anchor = useRef<View>(null);
  const [anchorBox, setAnchorBox] = useState<{ center: number; top: number; bottom: number }>();
  const screen = useWindowDimensions();

  const open = () =>
    anchor.current?.measureInWindow((x, y, anchorWidth, height) =>
      setAnchorBox({ center: x + anchorWidth / 2, top: y, bottom: y + height }),
    );

  const place = () => {
    if (!anchorBox) return undefined;
    const left = Math.max(EDGE, Math.min(anchorBox.center - width / 2, screen.width - width - EDGE));
    const isBelow = anchorBox.top < screen.height / 2;
    return {
      bubble: isBelow
        ? { left, top: anchorBox.bottom + ARROW }
        : { left, bottom: screen.height - anchorBox.top + ARROW },
      arrow: { left: anchorBox.center - left - ARROW, ...(isBelow ? { top: -ARROW } : { bottom: -ARROW }) },
    };
  };
  const placed = place();

  return (
    <>
      <PressArea ref={anchor} aria-label={label} aria-expanded={!!anchorBox} hitSlop={12} onPress={open}>
        {children}
      </PressArea>
      <ModalWindow visible={!!anchorBox} onClose={() => setAnchorBox(undefined)}>
        <View role="tooltip" style={[styles.bubble, { width }, placed?.bubble, containerStyle]}>
          <View style={[styles.arrow, placed?.arrow]} />
          {typeof popover === 'string' ? <Text style={styles.text}>{popover}</Text> : popover}
        </View>
      </ModalWindow>
    </>
  );
}

const styles = myStyleSheet.create({
  bubble: { position: 'absolute', padding: 12, borderRadius: 8, backgroundColor: appTheme.fontPrimary },
  // A square standing on its corner, half of it under the bubble.
  arrow: {
    position: 'absolute',
    width: 2 * ARROW,
    height: 2 * ARROW,
    transform: [{ rotate: '45deg' }],
    backgroundColor: appTheme.fontPrimary,
  },
  text: { fontSize: 14, lineHeight: 20, color: appTheme.whiteColor },
});
