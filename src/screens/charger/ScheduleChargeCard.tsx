import { Text, View } from 'react-native';
import { getChargingTimeArray, requestChargingSchedule } from '@/api/deviceApi';
import { CustomIcon } from '@/components/icons/CustomIcon';
import { Card } from '@/components/kit/Card';
import { StateView } from '@/components/state/StateView';
import { useFetched } from '@/core/fetch/useFetched';
import { useRegularRefresh } from '@/core/fetch/useRegularRefresh';
import { useI18nFormat } from '@/core/i18n/useI18nFormat';
import { myStyleSheet } from '@/core/style/myStyleSheet';
import { showToast } from '@/core/toast/Toast';
import { ink } from '@/theme/ink';
import type { OrderCardProps } from './ChargeNowCard';
import { ChargerButton } from './ChargerButton';
import { ChargerTimeGroupCard } from './ChargerTimeGroupCard';
import { ChargeStatus } from './chargeStatus';
import { questionsOfSchedule } from './orderQuestions';
import { POLL_PAUSE } from './useCharger';
import { useQuestions } from './useQuestions';

interface ScheduleChargeCardProps extends OrderCardProps {
  openTimes: () => void;
}

/** The times at which the charger charges by itself, and whether it does. */
export function ScheduleChargeCard({
  sn,
  status,
  workMode,
  isBusy,
  isWaiting,
  order,
  stop,
  openTimes,
}: ScheduleChargeCardProps) {
  const { t } = useI18nFormat();
  const { ask, dialog } = useQuestions();
  const times = useFetched(sn, async () => (await getChargingTimeArray({ sn })).filter(({ timeEnable }) => timeEnable));
  useRegularRefresh(() => void times.reload(), !isWaiting, POLL_PAUSE);
  // Also when its times can't be loaded, a car can be stopped.
  const mayRun = times.state !== 'empty';
  const { showScheduleStart, showScheduleStop, showScheduleStopAndCancel } = ChargeStatus[status] ?? {};

  const start = () => {
    const { questions, refusal } = questionsOfSchedule(status, workMode, times.value ?? []);
    ask(questions, () => {
      if (refusal) showToast({ title: t(refusal), type: 'error', duration: 3000 });
      else order(() => requestChargingSchedule(sn));
    });
  };

  const noTimes = (
    <Card onPress={openTimes} contentStyle={styles.empty}>
      <CustomIcon name="icon_app_schedule-add_44" size={44} color={ink.weak} />
      <Text style={styles.emptyText}>{t('charging.settime')}</Text>
    </Card>
  );

  return (
    <View style={styles.card}>
      <StateView of={times} empty={noTimes} isCard>
        {(groups) =>
          groups.map(({ timeArrayId, startTime, endTime, chargingModeSelection }) => (
            <ChargerTimeGroupCard
              key={timeArrayId}
              startTime={startTime}
              endTime={endTime}
              runMode={chargingModeSelection}
              onPress={openTimes}
            />
          ))
        }
      </StateView>
      {showScheduleStart && times.state === 'value' && (
        <ChargerButton title={t('charging.startSchedule')} disabled={isBusy} onPress={start} />
      )}
      {showScheduleStopAndCancel && mayRun && (
        <ChargerButton title={t('charging.stopandcancel')} disabled={isWaiting} onPress={stop} />
      )}
      {showScheduleStop && mayRun && (
        <ChargerButton title={t('charging.cancelSchedule')} disabled={isWaiting} onPress={stop} />
      )}
      {dialog}
    </View>
  );
}

const styles = myStyleSheet.create({
  card: { gap: 16 },
  empty: { alignItems: 'center', gap: 8, paddingVertical: 24 },
  emptyText: { fontSize: 14, lineHeight: 20, color: ink.hint, textAlign: 'center' },
});
