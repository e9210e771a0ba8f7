import { useState } from 'react';
import { View } from 'react-native';
import { CustomIcon } from '@/components/icons/CustomIcon';
import { Card } from '@/components/kit/Card';
import { RemindModal } from '@/components/kit/dialogs/RemindModal';
import { PressArea } from '@/components/kit/PressArea';
import { Picker } from '@/components/kit/pickers/Picker';
import { TouchRow } from '@/components/kit/TouchRow';
import { ModeName } from '@/components/settings/ModeName';
import { quantityText } from '@/core/format/formatHelpers';
import { useI18nFormat } from '@/core/i18n/useI18nFormat';
import { myStyleSheet } from '@/core/style/myStyleSheet';
import { intervals, type TimePlan } from '@/device/settings/timePlan';
import appTheme from '@/theme/appTheme';
import { ink } from '@/theme/ink';
import { DayBar } from './DayBar';

interface DayCardProps extends Pick<TimePlan, 'slots' | 'interval'> {
  onChooseInterval: (minutes: number) => void;
}

/** A plan at a glance, and the steps of its times, which are fixed as soon as it has a slot. */
export function DayCard({ slots, interval, onChooseInterval }: DayCardProps) {
  const { t } = useI18nFormat();
  const [open, setOpen] = useState<'interval' | 'tip'>();
  const close = () => setOpen(undefined);
  const isFixed = slots.length > 0;
  const columns = intervals.map((minutes) => ({ id: minutes, name: quantityText(minutes, 'min') }));

  return (
    <Card contentStyle={styles.card}>
      <DayBar slots={slots} />
      <View style={styles.legend}>
        <ModeName mode={1025} />
        <PressArea shade="icon" hitSlop={13} aria-label={t('base.tip')} onPress={() => setOpen('tip')}>
          <CustomIcon name="icon_app_info_18" size={18} color={appTheme.infoIconColor} />
        </PressArea>
      </View>
      <TouchRow
        title={t('toU.timeInterval')}
        value={quantityText(interval, 'min')}
        valueStyle={isFixed && styles.fixed}
        showNext={!isFixed}
        onPress={isFixed ? undefined : () => setOpen('interval')}
        borderTop
      />
      <Picker<number>
        visible={open === 'interval'}
        title={t('toU.timeInterval')}
        columns={columns}
        defaultIndex={columns.findIndex(({ id }) => id === interval)}
        confirm={({ value: [minutes] }) => onChooseInterval(minutes)}
        onBackdropPress={close}
      />
      <RemindModal visible={open === 'tip'} title={t('base.tip')} content={t('toU.addTip')} onBackdropPress={close} />
    </Card>
  );
}

const styles = myStyleSheet.create({
  card: { paddingBottom: 0 },
  legend: { flexDirection: 'row', alignItems: 'center', gap: 8, paddingVertical: 12 },
  fixed: { color: ink.weak },
});
