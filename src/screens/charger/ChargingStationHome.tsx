import { useState } from 'react';
import { Text, View } from 'react-native';
import type { ChargerBaseInfo } from '@/api/deviceApi';
import { useDeviceTab } from '@/components/devices/useDeviceTab';
import { HeaderButton } from '@/components/header/HeaderButton';
import { useHeader } from '@/components/header/useHeader';
import { Card } from '@/components/kit/Card';
import { RemindModal } from '@/components/kit/dialogs/RemindModal';
import { LoadingOverlay } from '@/components/kit/LoadingOverlay';
import { RefreshView } from '@/components/kit/RefreshView';
import { StateView } from '@/components/state/StateView';
import { useI18nFormat } from '@/core/i18n/useI18nFormat';
import { navigate } from '@/core/navigation/rootNavigation';
import { myStyleSheet } from '@/core/style/myStyleSheet';
import { ink } from '@/theme/ink';
import { AlarmBadge } from './AlarmBadge';
import { ChargeNowCard } from './ChargeNowCard';
import { ChargerPicture } from './ChargerPicture';
import { ChargingLiveFigures } from './ChargingLiveFigures';
import { ChargingTabSwitch } from './ChargingTabSwitch';
import { ChargeStatus, displayStatus } from './chargeStatus';
import { ScheduleChargeCard } from './ScheduleChargeCard';
import { useCharger } from './useCharger';
import { useShownMode } from './useShownMode';

/** What an EV charger does, and the way to let it charge. */
export default function ChargingStationHome() {
  const { t } = useI18nFormat();
  const { sn } = useDeviceTab({ isFirst: true });
  const { charger, alarmCount, isBusy, isWaiting, order, stop } = useCharger(sn);
  const record: Partial<ChargerBaseInfo> = charger.value ?? {};
  const { chargerStatus, masterDeviceSN, csRunControlModelEnum, inverterWorkMode = 'ECONOMIC_MODE' } = record;
  const { chargeMode, isSchedule, choose, changeTab } = useShownMode(record);
  const [isReminded, setReminded] = useState(false);

  const status = displayStatus(record);
  const look = ChargeStatus[status];
  const isCharging = look?.icon === 'charging';
  const isAdaptive = chargerStatus !== 'CHARGING' || csRunControlModelEnum === 'GREEN_CHARGE';
  const orders = { sn, status, workMode: inverterWorkMode, isBusy, isWaiting, order, stop };

  const open = () => {
    if (!masterDeviceSN) return setReminded(true);
    navigate('/charging/advanceSetting', { sn, status: chargerStatus, dataLoggerFlag: masterDeviceSN });
  };
  useHeader({
    right: (
      <HeaderButton
        icon="icon_app_station-setting_24"
        label={t('paramsControll.parameterSetting')}
        action="device_setting"
        noDisable
        onPress={open}
      />
    ),
  });

  const openTimes = () => {
    if (!masterDeviceSN) return setReminded(true);
    navigate('/charging/timecontrol', { sn, status, dataLoggerFlag: masterDeviceSN });
  };

  return (
    <RefreshView hasPullRefresh={false}>
      <StateView of={charger}>
        {() => (
          <View style={styles.page}>
            <Card contentStyle={styles.state}>
              {alarmCount > 0 && <AlarmBadge sn={sn} count={alarmCount} />}
              {look && (
                <>
                  <Text role="heading" style={[styles.title, { color: look.color }]}>
                    {t(look.title)}
                  </Text>
                  <View style={styles.picture}>
                    <ChargerPicture icon={look.icon} color={look.color} />
                    {isCharging && <ChargingLiveFigures record={record} />}
                  </View>
                  {look.des && isAdaptive && <Text style={styles.description}>{t(look.des)}</Text>}
                </>
              )}
            </Card>
            <ChargingTabSwitch isSchedule={isSchedule} onChange={changeTab} />
            {isSchedule ? (
              <ScheduleChargeCard {...orders} openTimes={openTimes} />
            ) : (
              <ChargeNowCard {...orders} chargeMode={chargeMode} onModeChange={choose} />
            )}
          </View>
        )}
      </StateView>
      <LoadingOverlay visible={isWaiting} isMaskPop />
      <RemindModal
        visible={isReminded}
        title={t('base.tip')}
        content={t('ChargingStationHome.noChargingPile')}
        onBackdropPress={() => setReminded(false)}
      />
    </RefreshView>
  );
}

const styles = myStyleSheet.create({
  page: { gap: 16, padding: 16 },
  state: { alignItems: 'center', gap: 12 },
  title: { fontSize: 20, lineHeight: 28, fontWeight: 'bold', textAlign: 'center' },
  picture: { flexDirection: 'row', alignItems: 'center', alignSelf: 'stretch', justifyContent: 'center' },
  description: { fontSize: 14, lineHeight: 20, color: ink.normal, textAlign: 'center' },
});
