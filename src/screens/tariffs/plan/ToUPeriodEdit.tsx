import { useState } from 'react';
import { ValueRow } from '@/components/forms/ValueRow';
import { HeaderButton } from '@/components/header/HeaderButton';
import { useHeader } from '@/components/header/useHeader';
import { Button } from '@/components/kit/Button';
import { Card } from '@/components/kit/Card';
import { KeyboardView } from '@/components/kit/KeyboardView';
import { useSafeBottomHeight } from '@/components/kit/useSafeBottomHeight';
import { useWorkModeForm } from '@/components/settings/useWorkModeForm';
import { WorkModeForm } from '@/components/settings/WorkModeForm';
import { useI18nFormat } from '@/core/i18n/useI18nFormat';
import { openForResult, useResult } from '@/core/navigation/answers';
import { usePageParams } from '@/core/navigation/usePageParams';
import { myStyleSheet } from '@/core/style/myStyleSheet';
import type { ToUSlot } from '@/device/settings/timePlan';
import { workModeOf, workModeRegisters } from '@/device/settings/workModeParams';

export type SlotAnswer = Omit<ToUSlot, 'id'> | 'deleted';

const none = '--';

/** When a slot of a plan begins and ends, and what the inverter does then. */
export default function ToUPeriodEdit() {
  const { t } = useI18nFormat();
  const paddingBottom = useSafeBottomHeight();
  const { curItem, others, intervalMinutes, ratedPower } = usePageParams('/screens/paramsController/toUManager/edit');
  const answer = useResult<SlotAnswer>();
  const [timeRange, setTimeRange] = useState(curItem?.timeRange ?? none);
  const form = useWorkModeForm(curItem ?? {}, ratedPower);
  const isNew = !curItem;

  const remove = () => answer('deleted');
  useHeader({
    title: isNew ? undefined : t('toU.editPeriod'),
    right: !isNew && <HeaderButton icon="icon_app_delete_24" label={t('base.del')} onPress={remove} />,
  });

  const chooseTime = async () => {
    const params = { defaultValue: { value: timeRange }, others, intervalMinutes };
    const chosen = await openForResult<string>('/screens/paramsController/toUManager/timeRange', params);
    if (chosen) setTimeRange(chosen);
  };
  // As the slot will come back from the device.
  const confirm = () => answer({ timeRange, ...workModeOf(workModeRegisters(form.mode)) });

  return (
    <>
      <KeyboardView contentContainerStyle={styles.page}>
        <Card contentStyle={styles.card}>
          <ValueRow
            layout="setting"
            title={t('start.time.frame')}
            requiredWidth={0}
            text={timeRange}
            onPress={chooseTime}
          />
          <WorkModeForm form={form} />
        </Card>
      </KeyboardView>
      <Button
        title={t('base.affirm')}
        disabled={!form.isComplete || timeRange === none}
        onPress={confirm}
        containerStyle={[styles.foot, { paddingBottom }]}
      />
    </>
  );
}

const styles = myStyleSheet.create({
  page: { padding: 16 },
  card: { paddingVertical: 0 },
  foot: { paddingTop: 8, paddingHorizontal: 16 },
});
