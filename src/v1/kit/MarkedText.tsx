import { Text, type TextProps } from 'react-native';
import { useAccent } from '@/components/kit/accent';
import { TextLink } from '@/components/kit/TextLink';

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
      {text.split(/\[([\s\S]+?)\]/).map((part, index) => {
        if (index % 2 === 0) return part;
        return onPress ? (
          // biome-ignore lint/suspicious/noArrayIndexKey: the parts of a text have no other identity
          <TextLink key={index} onPress={() => onPress((index - 1) / 2)}>
            {part}
          </TextLink>
        ) : (
          // biome-ignore lint/suspicious/noArrayIndexKey: as above
          <Text key={index} style={{ color: linkColor }}>
            {part}
          </Text>
        );
      })}
    </Text>
  );
}
