/*
 * Offers a tile for a diesel generator, which opens the page that adds one to the station. Where
 * `has` denies that feature, nothing is rendered.
 */
import { Text } from 'react-native';
import { OdmIcon } from '@/components/icons/OdmIcon';
import { Card } from '@/components/kit/Card';
import { layoutStyles } from '@/components/kit/layoutStyles';
import { useI18nFormat } from '@/core/i18n/useI18nFormat';
import { navigate } from '@/core/navigation/rootNavigation';
import { usePageParams } from '@/core/navigation/usePageParams';
import { myStyleSheet } from '@/core/style/myStyleSheet';
import { has } from '@/theme/has';
import { ink } from '@/theme/ink';

/** Devices of other makers that a station can have. */
export default function SelectDeviceType() {
  const { t } = useI18nFormat();
  // `from` isn't used here, only handed on with the station.
  const { stationId, from } = usePageParams('/station/device/selectDeviceType');
  // Stands after the hooks, which React needs to run in the same order on every render.
  if (!has('dieselGenerator')) return null;
  return (
    <Card
      containerStyle={layoutStyles.root}
      contentStyle={styles.tile}
      onPress={() => navigate('/station/device/addDg', { stationId, from, type: 'add' })}
    >
      <OdmIcon name="a-icon_app_Dieselgenerator_74" size={74} />
      <Text style={styles.text}>{t('device.dieselGenerator')}</Text>
    </Card>
  );
}

const styles = myStyleSheet.create({
  tile: { alignItems: 'center', gap: 8 },
  text: { fontSize: 14, lineHeight: 20, color: ink.strong, textAlign: 'center' },
});
