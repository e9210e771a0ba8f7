import { memo } from 'react';
import { type StyleProp, View, type ViewStyle } from 'react-native';
import { myStyleSheet } from '@/core/style/myStyleSheet';
import appTheme from '@/theme/appTheme';
import { useAccent } from './accent';

interface StepProps {
  /** Number of steps. */
  stepNum: number;
  /** The current step, counted from 1. */
  current: number;
  /** Marks those before it, too. */
  isFilled?: boolean;
  viewStyle?: StyleProp<ViewStyle>;
}

export const Step = memo(function Step({ stepNum, current, isFilled = false, viewStyle }: StepProps) {
  const { buttonColor } = useAccent();
  const steps = Array.from({ length: stepNum }, (_, i) => i + 1);
  return (
    <View
      role="progressbar"
      aria-label={`${current}/${stepNum}`}
      aria-valuemin={1}
      aria-valuemax={stepNum}
      aria-valuenow={current}
      accessible
      style={[styles.row, viewStyle]}
    >
      {steps.map((step) => {
        const isMarked = isFilled ? step <= current : step === current;
        return (
          <View
            key={step}
            style={[styles.bar, { backgroundColor: isMarked ? buttonColor : appTheme.fontStepDisabled }]}
          />
        );
      })}
    </View>
  );
});

const styles = myStyleSheet.create({
  row: { width: '100%', height: 10, flexDirection: 'row', justifyContent: 'center', alignItems: 'center' },
  bar: { width: 40, height: 4, marginHorizontal: 5 },
});
