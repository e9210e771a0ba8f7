import { Text } from 'react-native';
import { FactRows } from '@/components/cards/FactRows';
import { TitledCard } from '@/components/cards/TitledCard';
import { Card } from '@/components/kit/Card';
import { layoutStyles } from '@/components/kit/layoutStyles';
import { RefreshView } from '@/components/kit/RefreshView';
import { useI18nFormat } from '@/core/i18n/useI18nFormat';
import { usePageParams } from '@/core/navigation/usePageParams';
import { serverTime } from '@/core/session/serverTime';
import { myStyleSheet } from '@/core/style/myStyleSheet';
import { ink } from '@/theme/ink';

/** Which device was put in the place of which, when and why. */
export default function ReplaceDetail() {
  const { t } = useI18nFormat();
  const record = usePageParams('/station/device/replaceDetail');
  const fact = (label: string, value = '', canCopy = false) => ({ label, value, canCopy });

  return (
    <RefreshView hasPullRefresh={false}>
      <Card containerStyle={layoutStyles.container} contentStyle={layoutStyles.rows}>
        <FactRows
          facts={[
            fact(t('device.oldDeviceSN'), record.oldSN, true),
            fact(t('device.oldDeviceModel'), record.oldDeviceModel),
            fact(t('device.newDeviceSN'), record.newSN, true),
            fact(t('device.newDeviceModel'), record.newDeviceModel),
            fact(t('owner.stationName'), record.stationName),
            fact(t('operator'), record.operator),
            fact(t('device.replaceTime'), serverTime(record.replaceTime, record.clientUTC)),
          ]}
        />
      </Card>
      <TitledCard title={t('device.notes')} style={layoutStyles.container}>
        <Text style={styles.notes}>{record.remark || '--'}</Text>
      </TitledCard>
    </RefreshView>
  );
}

const styles = myStyleSheet.create({
  notes: { marginTop: 8, marginBottom: 12, fontSize: 14, lineHeight: 22, color: ink.normal },
});
