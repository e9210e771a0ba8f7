import { getChargingStationBase } from '@/api/deviceApi';
import { FactRows } from '@/components/cards/FactRows';
import { useDeviceTab } from '@/components/devices/useDeviceTab';
import { Card } from '@/components/kit/Card';
import { layoutStyles } from '@/components/kit/layoutStyles';
import { RefreshView } from '@/components/kit/RefreshView';
import { StateView } from '@/components/state/StateView';
import { useFetched } from '@/core/fetch/useFetched';
import { quantityText } from '@/core/format/formatHelpers';
import { useI18nFormat } from '@/core/i18n/useI18nFormat';

const power = (kW?: number | null) => (Number.isFinite(kW) ? quantityText(kW, 'kW') : '');

/** What a charger is. */
export default function ChargingBase() {
  const { t } = useI18nFormat();
  const { sn } = useDeviceTab();
  const charger = useFetched(sn, () => getChargingStationBase({ sn }));

  return (
    <RefreshView onRefresh={charger.reload}>
      <StateView of={charger}>
        {(record) => (
          <Card containerStyle={layoutStyles.container}>
            <FactRows
              facts={[
                { label: t('charging.name'), value: record.chargerName, canCopy: true },
                { label: 'SN', value: record.chargerSN, canCopy: true },
                { label: t('inverter.baseInfo.deviceMode'), value: record.chargerType },
                { label: t('device.baseInfo.manuFacture'), value: record.manuFacture },
                { label: t('device.baseInfo.safeVersion'), value: record.firmwareVersion },
                { label: t('charging.minimumChargingPower'), value: power(record.minimumChargingPower) },
                { label: t('charging.ratedChargingPower'), value: power(record.ratedChargingPower) },
                { label: t('charging.gunType'), value: record.chargingGunType },
              ]}
            />
          </Card>
        )}
      </StateView>
    </RefreshView>
  );
}
