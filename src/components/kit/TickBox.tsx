import { View } from 'react-native';
import { myStyleSheet } from '@/core/style/myStyleSheet';
import { Drawing } from '@/platform/Drawing';
import { ink } from '@/theme/ink';
import { useAccent } from './accent';

const line = { stroke: ink.paper, strokeWidth: 2 };
const tick = [{ ...line, d: 'm3 7.5 3 3 5.5-6.5' }];
const dash = [{ ...line, d: 'M3 7h8' }];

interface TickBoxProps {
  /** Mixed when only some of a group is chosen. */
  isChecked: boolean | 'mixed';
  isRound?: boolean;
}

/** The square of a check box; the control around it takes the presses. */
export function TickBox({ isChecked, isRound = false }: TickBoxProps) {
  const { buttonColor } = useAccent();
  const checked = { borderColor: buttonColor, backgroundColor: buttonColor };
  return (
    <View style={[styles.box, isRound && styles.round, !!isChecked && checked]}>
      {isChecked && (
        <Drawing width={14} height={14} paths={isChecked === 'mixed' ? dash : tick} style={styles.drawing} />
      )}
    </View>
  );
}

const styles = myStyleSheet.create({
  box: { width: 16, height: 16, borderWidth: 1, borderRadius: 2, borderColor: ink.weak, backgroundColor: ink.paper },
  round: { borderRadius: 8 },
  drawing: { width: 14, height: 14 },
});
