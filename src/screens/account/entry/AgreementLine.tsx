import { View } from 'react-native';
import { PressArea } from '@/components/kit/PressArea';
import { TickBox } from '@/components/kit/TickBox';
import { myStyleSheet } from '@/core/style/myStyleSheet';
import { ink } from '@/theme/ink';
import { TextWithSpecialStyles } from './TextWithSpecialStyles';
import { useAgreementText } from './useAgreementText';

interface AgreementLineProps {
  isChecked: boolean;
  onCheckChange: (isChecked: boolean) => void;
}

/** The box by which a user accepts the terms of use and the privacy policy. */
export function AgreementLine({ isChecked, onCheckChange }: AgreementLineProps) {
  const sentence = useAgreementText();
  const toggle = () => onCheckChange(!isChecked);

  return (
    <View style={styles.line}>
      <PressArea
        role="checkbox"
        aria-checked={isChecked}
        aria-label={sentence}
        hitSlop={14}
        onPress={toggle}
        style={styles.box}
      >
        <TickBox isChecked={isChecked} />
      </PressArea>
      <TextWithSpecialStyles text={sentence} onPress={toggle} style={styles.text} />
    </View>
  );
}

const styles = myStyleSheet.create({
  line: { flexDirection: 'row', gap: 8, marginTop: 12, marginBottom: 10 },
  box: { marginTop: 2 },
  text: { flex: 1, fontSize: 12, lineHeight: 20, color: ink.normal },
});
