import { Text, View } from 'react-native';
import { myStyleSheet } from '@/core/style/myStyleSheet';
import { ink } from '@/theme/ink';
import { PressArea } from './PressArea';
import { TickBox } from './TickBox';

interface TickLineProps {
  text: string;
  isChecked: boolean;
  onChange: (isChecked: boolean) => void;
}

/** A check box with a sentence that the user agrees to or chooses. */
export const TickLine = ({ text, isChecked, onChange }: TickLineProps) => (
  <PressArea
    role="checkbox"
    aria-checked={isChecked}
    aria-label={text}
    shade="row"
    onPress={() => onChange(!isChecked)}
    style={styles.line}
  >
    <View style={styles.box}>
      <TickBox isChecked={isChecked} />
    </View>
    <Text style={styles.text}>{text}</Text>
  </PressArea>
);

const styles = myStyleSheet.create({
  line: { flexDirection: 'row', gap: 12, minHeight: 44, paddingVertical: 12 },
  // In the middle of the first line.
  box: { height: 20, justifyContent: 'center' },
  text: { flex: 1, fontSize: 14, lineHeight: 20, color: ink.strong },
});
