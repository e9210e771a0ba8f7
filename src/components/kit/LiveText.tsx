import { Children, useEffect } from 'react';
import { AccessibilityInfo, Platform, Text, type TextProps } from 'react-native';

/** Tells a text on iPhones, which know no live regions, after what is being read out. */
export function useTold(text: string): void {
  useEffect(() => {
    if (Platform.OS === 'ios' && text) AccessibilityInfo.announceForAccessibilityWithOptions(text, { queue: true });
  }, [text]);
}

interface LiveTextProps extends TextProps {
  /** An alert interrupts what is being read out. */
  role: 'alert' | 'status';
}

/** A text that screen readers tell as soon as it comes up or changes. */
export function LiveText(props: LiveTextProps) {
  useTold(Children.toArray(props.children).join(''));
  return <Text accessibilityLiveRegion={props.role === 'alert' ? 'assertive' : 'polite'} {...props} />;
}
