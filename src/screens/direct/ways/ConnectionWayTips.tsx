import { ScrollView, Text, View } from 'react-native';
import { StickPicture } from '@/components/datalogger/StickPicture';
import { Card } from '@/components/kit/Card';
import { useI18nFormat } from '@/core/i18n/useI18nFormat';
import { myStyleSheet } from '@/core/style/myStyleSheet';
import { ink } from '@/theme/ink';

const ways = [
  ['Scan', 'direct.scan.tips1'],
  ['direct.WLAN.connection', 'direct.scan.tips2'],
  ['direct.bluetooth.connection', 'direct.scan.tips3'],
] as const;

/** Explains the ways to a device, and how to tell which one it has. */
export default function ConnectionWayTips() {
  const { t } = useI18nFormat();
  return (
    <ScrollView contentContainerStyle={styles.page}>
      <Card contentStyle={styles.card}>
        <Text role="heading" style={styles.title}>
          {t('directConnection.Connectways')}
        </Text>
        {ways.map(([name, tip]) => (
          <View key={name}>
            <Text style={styles.name}>{t(name)}</Text>
            <Text style={styles.text}>{t(tip)}</Text>
          </View>
        ))}
      </Card>
      <Card contentStyle={styles.card}>
        <Text role="heading" style={styles.title}>
          {t('directConnection.ConnectWayJudge')}
        </Text>
        <Text style={styles.text}>{t('directConnection.CheckBarcode')}</Text>
        <Text style={styles.name}>{t('directConnection.NoBarcodeTips')}</Text>
        <View style={styles.picture}>
          <StickPicture />
        </View>
        <Text style={styles.name}>{t('directConnection.HasBarcodeTips')}</Text>
        <View style={styles.picture}>
          <StickPicture hasBarcode />
        </View>
      </Card>
    </ScrollView>
  );
}

const styles = myStyleSheet.create({
  page: { gap: 16, padding: 16 },
  card: { gap: 12 },
  title: { fontSize: 16, lineHeight: 24, fontWeight: '600', color: ink.strong },
  name: { fontSize: 14, lineHeight: 20, fontWeight: '600', color: ink.strong },
  text: { fontSize: 14, lineHeight: 20, color: ink.normal },
  picture: { alignItems: 'center' },
});
