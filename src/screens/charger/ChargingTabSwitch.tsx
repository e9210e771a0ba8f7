import { Text, View } from 'react-native';
import { PressArea } from '@/components/kit/PressArea';
import { useI18nFormat } from '@/core/i18n/useI18nFormat';
import { myStyleSheet } from '@/core/style/myStyleSheet';
import { ink } from '@/theme/ink';

interface ChargingTabSwitchProps {
  isSchedule: boolean;
  onChange: () => void;
}

/** Charging now or by schedule: one switch with two halves, which a press anywhere turns. */
export function ChargingTabSwitch({ isSchedule, onChange }: ChargingTabSwitchProps) {
  const { t } = useI18nFormat();
  const halves = [
    { title: t('charging.chargingNow'), isOn: !isSchedule },
    { title: t('charging.charginSchedule'), isOn: isSchedule },
  ];
  return (
    <PressArea
      role="switch"
      aria-checked={isSchedule}
      aria-label={t('charging.charginSchedule')}
      onPress={onChange}
      style={styles.track}
    >
      {halves.map(({ title, isOn }) => (
        <View key={title} style={[styles.half, isOn && styles.on]}>
          <Text style={[styles.text, isOn && styles.onText]}>{title}</Text>
        </View>
      ))}
    </PressArea>
  );
}

const styles = myStyleSheet.create({
  track: { flexDirection: 'row', minHeight: 44, padding: 4, borderRadius: 22, backgroundColor: ink.fieldLine },
  half: { flex: 1, alignItems: 'center', justifyContent: 'center', paddingHorizontal: 8, borderRadius: 18 },
  on: { backgroundColor: ink.paper },
  text: { fontSize: 14, lineHeight: 20, color: ink.normal, textAlign: 'center' },
  onText: { fontWeight: 'bold', color: ink.black },
});
