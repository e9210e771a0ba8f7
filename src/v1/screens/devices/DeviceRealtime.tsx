import { Text } from 'react-native';
import { PhaseTable } from '@/components/cards/PhaseTable';
import { TitledCard } from '@/components/cards/TitledCard';
import { ValueRows } from '@/components/cards/ValueRows';
import { Card } from '@/components/kit/Card';
import { useFetched } from '@/core/fetch/useFetched';
import { useRegularRefresh } from '@/core/fetch/useRegularRefresh';
import { quantityText } from '@/core/format/formatHelpers';
import { useI18nFormat } from '@/core/i18n/useI18nFormat';
import { usePageParams } from '@/core/navigation/usePageParams';
import { myStyleSheet } from '@/core/style/myStyleSheet';
import { type DeviceDataGroupV1, getDeviceDataV3, getSmartIO } from '@/v1/api/device';
import { themeV1 } from '@/v1/brand/themeV1';
import { lineText, tableOf } from '@/v1/devices/liveValues';
import { useNavBar } from '@/v1/devices/useNavBar';
import { PageV1 } from '@/v1/kit/PageV1';

const countsEnergy = [3, 4, 5];

/** What a device measures now. */
export default function DeviceRealtime() {
  const { deviceInfo, stationInfo } = usePageParams('/pages/station/deviceDetails/realtime');
  useNavBar({ deviceInfo, stationInfo });
  const { t } = useI18nFormat();
  const { id, deviceId = id, deviceSn, deviceType = 0 } = deviceInfo;
  const hasEnergy = countsEnergy.includes(deviceType);
  const live = useFetched(String(deviceId), () => getDeviceDataV3({ id: deviceId }), {
    isEmpty: (value) => !value?.config?.length,
  });
  const energy = useFetched(hasEnergy ? deviceSn : null, () => getSmartIO({ deviceSn }));
  const reload = async () => {
    await Promise.all([live.reload(), energy.reload()]);
  };
  useRegularRefresh(() => void reload(), true, 20_000);

  const { totalSoldElectricity: sold, totalBuyElectricity: bought } = energy.value ?? {};
  /** Nothing counted yet reads as nothing known. */
  const counted = (value: typeof sold) => quantityText(Number(value) ? value : null, 'kWh');

  return (
    <PageV1 of={{ ...live, reload }}>
      {({ dataTime, config }) => (
        <>
          <Card contentStyle={styles.rows}>
            <ValueRows rows={[{ label: t('lastUpdateTime'), value: dataTime || '--' }]} />
          </Card>
          {hasEnergy && (
            <Card contentStyle={styles.rows}>
              <ValueRows
                rows={[
                  { label: t('positiveActivePower'), value: counted(sold) },
                  { label: t('reverseActivePower'), value: counted(bought) },
                ]}
              />
            </Card>
          )}
          {config?.map((group) => (
            <LiveGroup key={group.labelId} group={group} />
          ))}
        </>
      )}
    </PageV1>
  );
}

function LiveGroup({ group }: { group: DeviceDataGroupV1 }) {
  const { label, tableMeta, data } = group;
  const lines = (data ?? []).map(({ name, field, value }) => {
    const { text, color = themeV1.fontPrimary } = lineText(field, value);
    return { label: String(name ?? ''), value: <Text style={[styles.value, { color }]}>{text}</Text> };
  });
  const content = tableMeta ? <PhaseTable {...tableOf(group)} /> : <ValueRows rows={lines} />;
  return label ? <TitledCard title={label}>{content}</TitledCard> : <Card contentStyle={styles.rows}>{content}</Card>;
}

const styles = myStyleSheet.create({
  rows: { paddingVertical: 4 },
  value: { fontSize: 14, lineHeight: 20, textAlign: 'right', fontVariant: ['tabular-nums'] },
});
