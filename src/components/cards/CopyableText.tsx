import { Text, View } from 'react-native';
import { CopyButton } from '@/components/kit/CopyButton';
import { myStyleSheet } from '@/core/style/myStyleSheet';
import { ink } from '@/theme/ink';

/** A value of `ValueRows` with an icon that copies it. */
export const CopyableText = ({ text }: { text: string }) => (
  <View style={styles.copyable}>
    <Text style={styles.text}>{text}</Text>
    <CopyButton text={text} />
  </View>
);

const styles = myStyleSheet.create({
  copyable: { flexDirection: 'row', alignItems: 'center', gap: 8 },
  text: { flexShrink: 1, minWidth: 0, fontSize: 14, lineHeight: 20, color: ink.strong },
});
