import { Text, View } from 'react-native';
import { ValueRows } from '@/components/cards/ValueRows';
import { Card } from '@/components/kit/Card';
import { ModeName } from '@/components/settings/ModeName';
import { quantityText } from '@/core/format/formatHelpers';
import { textKey } from '@/core/i18n/i18nCore';
import { useI18nFormat } from '@/core/i18n/useI18nFormat';
import { myStyleSheet } from '@/core/style/myStyleSheet';
import { anyDevice } from '@/device/settings/anyDevice';
import { settingMap } from '@/device/settings/settingMap';
import { settingTexts } from '@/device/settings/settingTexts';
import type { ToUSlot } from '@/device/settings/timePlan';
import { paramsOf } from '@/device/settings/workModeParams';
import { ink } from '@/theme/ink';

/** A slot of a plan with all that it says, and what has to be added before the plan can be sent. */
export function SlotCard({ slot, onPress }: { slot: ToUSlot; onPress?: () => void }) {
  const { t } = useI18nFormat();
  const missing = onPress ? <Text style={styles.missing}>{t('base.noNumber')}</Text> : '--';
  const rows = paramsOf(slot).map((code) => {
    const { title, unit } = settingTexts(settingMap[code], anyDevice);
    const value = slot[code];
    const isOn = Number(value ?? 0) !== 0;
    const text = value === undefined ? missing : quantityText(value, unit);
    return {
      label: t(textKey(title)),
      value: code === 'toUPVForbidden' ? t(isOn ? 'paramsSetting.switchOn' : 'paramsSetting.switchOff') : text,
    };
  });

  return (
    <Card onPress={onPress} contentStyle={styles.content}>
      <View style={styles.head}>
        <ModeName mode={slot.toUWorkMode} isStrong />
        <Text style={styles.time}>{slot.timeRange}</Text>
      </View>
      <ValueRows rows={rows} />
    </Card>
  );
}

const styles = myStyleSheet.create({
  content: { paddingVertical: 0 },
  head: {
    flexDirection: 'row',
    flexWrap: 'wrap',
    alignItems: 'center',
    alignContent: 'center',
    justifyContent: 'space-between',
    columnGap: 12,
    minHeight: 48,
  },
  missing: { fontSize: 14, lineHeight: 20, textAlign: 'right', color: ink.error },
  time: { flexShrink: 0, fontSize: 14, lineHeight: 20, fontVariant: ['tabular-nums'], color: ink.strong },
});
