import { useRef, useState } from 'react';
import { Text } from 'react-native';
import { Card } from '@/components/kit/Card';
import { RefreshView } from '@/components/kit/RefreshView';
import { useCommandSheet } from '@/components/settings/useCommandSheet';
import { useTimeGroups } from '@/components/settings/useTimeGroups';
import { StateView } from '@/components/state/StateView';
import { useI18nFormat } from '@/core/i18n/useI18nFormat';
import { usePageParams } from '@/core/navigation/usePageParams';
import { myStyleSheet } from '@/core/style/myStyleSheet';
import { showToast } from '@/core/toast/Toast';
import { cloudSource } from '@/device/cloudSettings/cloudSource';
import { chargerTimes, withSwitches } from '@/device/settings/chargerTimes';
import { ink } from '@/theme/ink';
import { ChargeModeCards } from './ChargeModeCards';
import { ConfirmFoot } from './ConfirmFoot';
import { runModes } from './chargeStatus';
import { isKnownCharger } from './isKnownCharger';
import { type TimeRangeHandle, TimeRangePicker } from './TimeRangePicker';
import { type ChangedGroup, commandsOf, refusalOf } from './timeGroupChange';
import { useChargerAccess } from './useChargerAccess';
import { useQuestions } from './useQuestions';

/** Of `cprunmodecontrol`: a new time changes what the charger does now. */
const FOLLOWS_TIMES = 4;

const modeNames = ['FAST_CHARGE', 'GREEN_CHARGE'] as const;

const timeOf = (text = '') => (/^\d\d:\d\d$/.test(text) ? text : '00:00');

/** One time at which a charger charges by itself, and how. */
export default function ChargingTimeSchedule() {
  const { t } = useI18nFormat();
  const { sn, status, dataLoggerFlag, timeGroupIndex } = usePageParams('/charging/timecontrollEdit');
  const access = useChargerAccess(status);
  const source = withSwitches(cloudSource(sn, { via: dataLoggerFlag }));
  const times = useTimeGroups(source, chargerTimes);
  const { send, sheet } = useCommandSheet(source);
  const { ask, dialog } = useQuestions();
  const [edits, setEdits] = useState<Partial<ChangedGroup>>({});
  // Both wheels may come to rest before the next drawing.
  const edit = (change: Partial<ChangedGroup>) => setEdits((before) => ({ ...before, ...change }));
  const range = useRef<TimeRangeHandle>(null);

  const groups = times.value ?? [];
  const held = groups[timeGroupIndex];
  const heldMode = Number(held?.others.cprunmode);
  const modeOf = (runMode?: number) => modeNames.find((name) => runModes[name] === runMode);
  const shown: ChangedGroup = {
    number: timeGroupIndex + 1,
    startTime: timeOf(held?.startTime),
    endTime: timeOf(held?.endTime),
    runMode: modeOf(heldMode) && heldMode,
    ...edits,
  };
  const isChanged = shown.startTime !== held?.startTime || shown.endTime !== held.endTime || shown.runMode !== heldMode;

  const write = async (group: ChangedGroup) => {
    await send(commandsOf(group, groups), times.reload);
    void times.reload();
  };
  const confirm = () => {
    const wanted = { ...shown, ...range.current?.stop() };
    const refusal = refusalOf(wanted, groups);
    if (refusal) return showToast({ title: t(refusal), type: 'error', duration: 3000 });
    const isInForce = Number(times.read.cprunmodecontrol) === FOLLOWS_TIMES;
    ask(isInForce ? ['charging.pop.changeMode'] : [], () => void write(wanted));
  };

  return (
    <>
      <RefreshView hasPullRefresh={false} contentContainerStyle={styles.page}>
        <StateView of={times}>
          {() => (
            <>
              <Card>
                <TimeRangePicker ref={range} value={shown} onChange={edit} />
              </Card>
              <Text style={styles.caption}>{t('selectChargeModeTypeInfo')}</Text>
              <ChargeModeCards
                chargeMode={modeOf(shown.runMode)}
                onChoose={(mode) => edit({ runMode: runModes[mode] })}
              />
            </>
          )}
        </StateView>
      </RefreshView>
      {times.state === 'value' && (
        <ConfirmFoot disabled={!isChanged || !isKnownCharger(times.read) || !!access} onPress={confirm} />
      )}
      {dialog}
      {sheet}
    </>
  );
}

const styles = myStyleSheet.create({
  page: { flexGrow: 1, gap: 16, padding: 16 },
  caption: { fontSize: 14, lineHeight: 20, color: ink.normal },
});
