import { Text, type TextProps } from 'react-native';
import { useAccent } from '@/components/kit/accent';

interface MarkedTextProps extends Pick<TextProps, 'style'> {
  text: string;
  /** Makes links of the marked parts: called with the number of the pressed one, from 0. */
  onPress?: (index: number) => void;
}

/** A text whose parts in [square brackets] stand out. */
export function MarkedText({ text, onPress, style }: MarkedTextProps) {
  const { linkColor } = useAccent();
  return (
    <Text style={style}>
      {text.split(/\[([\s\S]+?)\]/).map((part, index) =>
        index % 2 ? (
          <Text
            // biome-ignore lint/suspicious/noArrayIndexKey: the parts of a text have no other identity
            key={index}
            role={onPress && 'link'}
            onPress={onPress && (() => onPress((index - 1) / 2))}
            style={{ color: linkColor }}
          >
            {part}
          </Text>
        ) : (
          part
        ),
      )}
    </Text>
  );
}
