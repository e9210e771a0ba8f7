import { View } from 'react-native';
import { myStyleSheet } from '@/core/style/myStyleSheet';
import { Drawing } from '@/platform/Drawing';
import appTheme from '@/theme/appTheme';
import { ink } from '@/theme/ink';

const tick = [{ d: 'm3 7.5 3 3 5.5-6.5', stroke: ink.paper, strokeWidth: 2 }];

/** The square of a check box; the control around it takes the presses. */
export function TickBox({ isChecked }: { isChecked: boolean }) {
  return (
    <View style={[styles.box, isChecked && styles.checked]}>
      {isChecked && <Drawing width={14} height={14} paths={tick} style={styles.tick} />}
    </View>
  );
}

const styles = myStyleSheet.create({
  box: { width: 16, height: 16, borderWidth: 1, borderRadius: 2, borderColor: ink.weak, backgroundColor: ink.paper },
  tick: { width: 14, height: 14 },
  checked: { borderColor: appTheme.buttonColor, backgroundColor: appTheme.buttonColor },
});
