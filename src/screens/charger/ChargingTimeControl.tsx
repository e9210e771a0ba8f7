import { View } from 'react-native';
import { RefreshView } from '@/components/kit/RefreshView';
import { useTimeGroups } from '@/components/settings/useTimeGroups';
import { StateView } from '@/components/state/StateView';
import { useI18nFormat } from '@/core/i18n/useI18nFormat';
import { navigate } from '@/core/navigation/rootNavigation';
import { usePageParams } from '@/core/navigation/usePageParams';
import { myStyleSheet } from '@/core/style/myStyleSheet';
import { cloudSource } from '@/device/cloudSettings/cloudSource';
import { chargerTimes, withSwitches } from '@/device/settings/chargerTimes';
import { ChargerTimeGroupCard } from './ChargerTimeGroupCard';
import { ConfirmFoot } from './ConfirmFoot';
import { isKnownCharger } from './isKnownCharger';
import { useChargerAccess } from './useChargerAccess';

/** The times at which a charger charges by itself, each with its switch. */
export default function ChargingTimeControl() {
  const { t } = useI18nFormat();
  const charger = usePageParams('/charging/timecontrol');
  const { sn, status, dataLoggerFlag } = charger;
  const access = useChargerAccess(status);
  const times = useTimeGroups(withSwitches(cloudSource(sn, { via: dataLoggerFlag })), chargerTimes);
  const isFixed = status === 'OFFLINE' || !isKnownCharger(times.read);

  return (
    <>
      <RefreshView onRefresh={times.refresh}>
        <StateView of={times}>
          {(groups) => (
            <View style={styles.list}>
              {groups.map((group) => {
                const { number, startTime, endTime, isOn, others } = group;
                return (
                  <ChargerTimeGroupCard
                    key={number}
                    startTime={startTime}
                    endTime={endTime}
                    runMode={Number(others.cprunmode)}
                    onPress={
                      isFixed
                        ? undefined
                        : () => navigate('/charging/timecontrollEdit', { ...charger, timeGroupIndex: number - 1 })
                    }
                    toggle={{
                      isOn,
                      isDisabled: isFixed,
                      label: `${t('timeGroupTitle')}${number}: ${startTime} - ${endTime}`,
                      onChange: () => times.toggle(group),
                    }}
                  />
                );
              })}
            </View>
          )}
        </StateView>
      </RefreshView>
      {times.state === 'value' && (
        <ConfirmFoot disabled={!times.isChanged || !!access} onPress={() => void times.confirm()} />
      )}
      {times.sheet}
    </>
  );
}

const styles = myStyleSheet.create({
  list: { gap: 16, padding: 16 },
});
