import { View } from 'react-native';
import { getDeviceLogDetail } from '@/api/deviceOpsApi';
import { FactRows } from '@/components/cards/FactRows';
import { TitledCard } from '@/components/cards/TitledCard';
import { ValueRows } from '@/components/cards/ValueRows';
import { Card } from '@/components/kit/Card';
import { RefreshView } from '@/components/kit/RefreshView';
import { StateView } from '@/components/state/StateView';
import { useFetched } from '@/core/fetch/useFetched';
import { loggedValue } from '@/core/format/loggedValue';
import { textKey } from '@/core/i18n/i18nCore';
import { useI18nFormat } from '@/core/i18n/useI18nFormat';
import { usePageParams } from '@/core/navigation/usePageParams';
import { serverTime } from '@/core/session/serverTime';
import { myStyleSheet } from '@/core/style/myStyleSheet';
import { loggedSlots } from '@/device/settings/loggedSlots';
import { slotRows } from './slotRows';

/** One entry of the operation log, with all that was changed. */
export default function DeviceLogDetail() {
  const { t } = useI18nFormat();
  const { logId, logTypeEnum, deviceType } = usePageParams('/screens/paramsController/deviceLog/detail');
  const isGenerator = deviceType === 'Diesel';
  const entry = useFetched(`${logId} ${logTypeEnum}`, () => getDeviceLogDetail({ logId, logTypeEnum }));

  const versions = ({ preVersion, afterVersion }: { preVersion?: string; afterVersion?: string }) => [
    { label: t('pre.upgrade.version'), value: preVersion || '--' },
    { label: t('updated.version'), value: afterVersion || '--' },
  ];

  return (
    <RefreshView hasPullRefresh={false}>
      <StateView of={entry}>
        {({ sn, deviceName, stationName, operateTime, stationUTC, logType, operator, ...details }) => {
          const name = { label: t('device.deviceName'), value: deviceName };
          const serial = { value: sn, canCopy: true };
          const device = isGenerator
            ? [name, { label: t('install.device.parentDeviceSN'), ...serial }]
            : [{ label: 'SN', ...serial }, name];
          const { content, jsonDetail, attachment } = details;
          const changes = (content ?? []).map(({ address, value }) => ({
            label: address && t(textKey(address)),
            value: loggedValue(value),
          }));
          return (
            <View style={styles.cards}>
              <Card contentStyle={styles.facts}>
                <FactRows
                  facts={[
                    ...device,
                    { label: t('overView.siteName'), value: stationName },
                    { label: t('operatingTime'), value: serverTime(operateTime, stationUTC) },
                    { label: t('logType'), value: logType },
                    { label: t('operator'), value: operator },
                  ]}
                />
              </Card>
              <TitledCard title={t('logDetails')}>
                <ValueRows
                  rows={[
                    ...changes,
                    ...(jsonDetail ? versions(jsonDetail) : []),
                    ...loggedSlots(attachment?.params).flatMap(slotRows),
                  ]}
                />
              </TitledCard>
            </View>
          );
        }}
      </StateView>
    </RefreshView>
  );
}

const styles = myStyleSheet.create({ cards: { gap: 16, padding: 16 }, facts: { paddingVertical: 0 } });
