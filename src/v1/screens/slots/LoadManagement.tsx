import { Text } from 'react-native';
import { ValueRow } from '@/components/forms/ValueRow';
import { Card } from '@/components/kit/Card';
import { Empty } from '@/components/kit/Empty';
import { useSubmit } from '@/core/fetch/useSubmit';
import { useI18nFormat } from '@/core/i18n/useI18nFormat';
import { navigate } from '@/core/navigation/rootNavigation';
import { usePageParams } from '@/core/navigation/usePageParams';
import { myStyleSheet } from '@/core/style/myStyleSheet';
import { themeV1 } from '@/v1/brand/themeV1';
import { CommandRow } from '@/v1/controller/CommandRow';
import { loadRules, triggerRows, triggers } from '@/v1/controller/slots/loadRules';
import { useDeviceSettings } from '@/v1/controller/useDeviceSettings';
import { PageV1 } from '@/v1/kit/PageV1';
import { TButtonV1 } from '@/v1/kit/TButtonV1';

/** When an inverter switches the load at its output on and off. */
export default function LoadManagement() {
  const road = usePageParams('/pages/controller/loadManagement');
  const { t } = useI18nFormat();
  const [isBusy, run] = useSubmit();
  const page = useDeviceSettings({ ...road, isBusy }, loadRules);
  const { rowOf, changes, isLocked } = page;

  const mode = rowOf('loadControlMode');
  const relay = rowOf('manualModeRelayStatus');
  const foot = (
    <TButtonV1 title={t('confirm')} loading={isBusy} disabled={!changes.length} onPress={() => run(page.confirm)} />
  );

  return (
    <PageV1 of={page} foot={!isLocked && foot}>
      {() =>
        mode ? (
          <>
            <Card contentStyle={styles.card}>
              <CommandRow row={mode} isLast />
            </Card>
            {relay && (
              <Card contentStyle={styles.card}>
                <CommandRow row={relay} isLast>
                  {!!relay.value && (
                    <Text style={styles.state}>
                      {t(relay.value === '1' ? 'manualModeRelayStatusTrue' : 'manualModeRelayStatusFalse')}
                    </Text>
                  )}
                </CommandRow>
              </Card>
            )}
            {triggers.map((code) => {
              const trigger = rowOf(code);
              const rows = trigger?.value === '1' ? triggerRows(code).flatMap((each) => rowOf(each) ?? []) : [];
              return (
                trigger && (
                  <Card key={code} contentStyle={styles.card}>
                    <CommandRow row={trigger} isLast={!rows.length} />
                    {rows.map((row, index) => (
                      <CommandRow key={row.item.settingCode} row={row} isLast={index === rows.length - 1} />
                    ))}
                  </Card>
                )
              );
            })}
            {mode.value === '2' && (
              <Card contentStyle={styles.card}>
                <ValueRow
                  layout="setting"
                  title={t('timingControl')}
                  message={t('timingControlDesc')}
                  requiredWidth={0}
                  text=""
                  isLast
                  onPress={() =>
                    navigate('/pages/controller/timingControl', { deviceInfo: road.deviceInfo, isOnline: !isLocked })
                  }
                />
              </Card>
            )}
          </>
        ) : (
          <Empty />
        )
      }
    </PageV1>
  );
}

const styles = myStyleSheet.create({
  card: { paddingVertical: 0 },
  state: { paddingBottom: 16, fontSize: 14, lineHeight: 20, color: themeV1.fontSecondary },
});
