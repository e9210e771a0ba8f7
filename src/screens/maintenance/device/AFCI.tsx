import { View } from 'react-native';
import { AfciClearButton } from '@/components/devices/AfciClearButton';
import { DeviceLine } from '@/components/devices/DeviceLine';
import { Card } from '@/components/kit/Card';
import { RefreshView } from '@/components/kit/RefreshView';
import { TouchRow } from '@/components/kit/TouchRow';
import { useSendGuard } from '@/components/role/useSendGuard';
import { AskedSwitch } from '@/components/settings/AskedSwitch';
import { StateView } from '@/components/state/StateView';
import { useFetched } from '@/core/fetch/useFetched';
import { useI18nFormat } from '@/core/i18n/useI18nFormat';
import { navigate } from '@/core/navigation/rootNavigation';
import { usePageParams } from '@/core/navigation/usePageParams';
import { myStyleSheet } from '@/core/style/myStyleSheet';
import { cloudSource } from '@/device/cloudSettings/cloudSource';

/** The arc-fault detection of an inverter; while it is on, an arc fault can be cleared and the detection tested. */
export default function AFCI() {
  const { t } = useI18nFormat();
  const { sn, status } = usePageParams('/screens/paramsController/AFCI');
  const isOffline = status === 'OFFLINE';
  const { isLocked } = useSendGuard();
  const source = cloudSource(sn);
  const device = useFetched(sn, async (signal) => (await source.read([], signal)).values);
  const openTest = () => navigate('/screens/paramsController/AFCITest', { sn, disable: isOffline });

  return (
    <RefreshView onRefresh={device.reload}>
      <StateView of={device}>
        {({ AFCIFunc }) => {
          const isOn = Number(AFCIFunc) === 1;
          return (
            <View style={styles.cards}>
              <DeviceLine sn={sn} />
              <Card contentStyle={styles.card}>
                <AskedSwitch
                  to={source}
                  field="AFCIFunc"
                  title={t('afci.func')}
                  device={device}
                  disabled={isOffline || isLocked}
                  questions={{ on: 'afci.openTip', off: 'afci.closeTip' }}
                  borderBottom={isOn}
                />
                {isOn && (
                  <TouchRow
                    title={t('afci.clear')}
                    showNext={false}
                    end={<AfciClearButton isParams item={{ deviceSN: sn }} disabled={isOffline} />}
                  />
                )}
              </Card>
              {isOn && (
                <Card contentStyle={styles.card}>
                  <TouchRow title={t('afci.test')} onPress={isLocked ? undefined : openTest} showNext={!isLocked} />
                </Card>
              )}
            </View>
          );
        }}
      </StateView>
    </RefreshView>
  );
}

const styles = myStyleSheet.create({ cards: { gap: 16, padding: 16 }, card: { paddingVertical: 0 } });
