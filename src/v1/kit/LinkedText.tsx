import { type StyleProp, Text, type TextStyle } from 'react-native';
import { useAccent } from '@/components/kit/accent';

interface LinkedTextProps {
  text: string;
  /** Gets the number of the link, from 0. */
  onPress: (link: number) => void;
  style?: StyleProp<TextStyle>;
}

/** A text in which what stands in square brackets is a link. */
export function LinkedText({ text, onPress, style }: LinkedTextProps) {
  const { linkColor } = useAccent();
  return (
    <Text style={style}>
      {text.split(/\[(.*?)\]/).map((part, index) =>
        index % 2 ? (
          // biome-ignore lint/suspicious/noArrayIndexKey: the parts of a sentence have no other identity
          <Text key={index} role="link" onPress={() => onPress((index - 1) / 2)} style={{ color: linkColor }}>
            {part}
          </Text>
        ) : (
          part
        ),
      )}
    </Text>
  );
}
