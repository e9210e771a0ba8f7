import { Platform, Text, type TextProps } from 'react-native';
import { useAccent } from './accent';
import { type KeyPress, pressByKey } from './PressArea';

/** The browser's toolkit gives texts the focus, but lets no key press them. */
const byKey = Platform.OS === 'web' && { onKeyDown: (event: KeyPress) => pressByKey(event, 'link') };

/** A link within a text. */
export function TextLink(props: Pick<TextProps, 'children' | 'onPress'>) {
  const { linkColor } = useAccent();
  return <Text role="link" {...byKey} {...props} style={{ color: linkColor }} />;
}
