import { Text, View } from 'react-native';
import { CustomIcon } from '@/components/icons/CustomIcon';
import { myStyleSheet } from '@/core/style/myStyleSheet';
import { Animation } from '@/platform/Animation';
import appTheme from '@/theme/appTheme';
import { ink } from '@/theme/ink';
import spinner from './animations/step.json';

interface StepItemProps {
  number: number;
  /** What happens, has happened or went wrong, by the state. */
  text: string;
  state: 'waiting' | 'running' | 'done' | 'failed';
}

/** One step of something that runs by itself. */
export function StepItem({ number, text, state }: StepItemProps) {
  const colors = { running: appTheme['--color-lg'], failed: appTheme['--error-color'] };
  const textColor = state === 'running' || state === 'failed' ? colors[state] : appTheme['--color-sm'];

  return (
    <View style={styles.step} accessible aria-label={text} aria-busy={state === 'running'}>
      <View style={styles.mark}>
        {state === 'done' && <CustomIcon name="icon_app_success_48" size={44} color={ink.good} />}
        {state === 'failed' && <CustomIcon name="icon_app_fail_48" size={44} color={ink.error} />}
        {state === 'running' && <Animation source={spinner} speed={1.5} style={styles.spinner} />}
        {(state === 'waiting' || state === 'running') && (
          <View style={[styles.number, state === 'waiting' && styles.circle]}>
            <Text style={styles.numberText} maxFontSizeMultiplier={1.3}>
              {number}
            </Text>
          </View>
        )}
      </View>
      <Text style={[styles.text, { color: textColor }]}>{text}</Text>
    </View>
  );
}

const styles = myStyleSheet.create({
  step: { flexDirection: 'row', alignItems: 'center', gap: 12 },
  mark: { width: 44, height: 44, alignItems: 'center', justifyContent: 'center' },
  spinner: { position: 'absolute', width: 44, height: 44 },
  number: { width: 42, height: 42, alignItems: 'center', justifyContent: 'center' },
  circle: { borderWidth: 1, borderRadius: 21, borderColor: '#D9D9D9' },
  numberText: { fontSize: 16, lineHeight: 22, color: ink.normal },
  text: { flex: 1, fontSize: 14, lineHeight: 20 },
});
