import { StyleSheet, View } from 'react-native';
import Svg, { Path } from 'react-native-svg';
import appTheme from '@/theme/appTheme';

/** The square of a check box; the control around it takes the presses. */
export function TickBox({ isChecked }: { isChecked: boolean }) {
  return (
    <View style={[styles.box, isChecked && styles.checked]}>
      {isChecked && (
        <Svg width={14} height={14} viewBox="0 0 14 14" fill="none" stroke="#ffffff" strokeWidth={2}>
          <Path d="m3 7.5 3 3 5.5-6.5" strokeLinecap="round" strokeLinejoin="round" />
        </Svg>
      )}
    </View>
  );
}

const styles = StyleSheet.create({
  box: { width: 16, height: 16, borderWidth: 1, borderRadius: 2, borderColor: '#969696', backgroundColor: '#ffffff' },
  checked: { borderColor: appTheme.buttonColor, backgroundColor: appTheme.buttonColor },
});
