import { Text } from 'react-native';
import { Card } from '@/components/kit/Card';
import { useI18nFormat } from '@/core/i18n/useI18nFormat';
import { navigate } from '@/core/navigation/rootNavigation';
import { myStyleSheet } from '@/core/style/myStyleSheet';
import { themeV1 } from '@/v1/brand/themeV1';
import { MarkedText } from '@/v1/kit/MarkedText';

const consequences = ['deleteAccount', 'deleteStationData', 'deleteConnect', 'cancelAccountEmail'] as const;

/** What is lost with an account. */
export function CancelNotice() {
  const { t } = useI18nFormat();
  return (
    <Card contentStyle={styles.card}>
      <Text style={[styles.line, styles.strong]}>{t('cancelAccountDesc')}</Text>
      <Text style={[styles.line, styles.strong]}>{t('giveUpPower')}</Text>
      {consequences.map((key) => (
        <Text key={key} style={styles.line}>
          {t(key)}
        </Text>
      ))}
      <MarkedText
        text={t('lookPrivacy')}
        onPress={() => navigate('/pages/about/privacyPolicy')}
        style={[styles.line, styles.strong]}
      />
    </Card>
  );
}

const styles = myStyleSheet.create({
  card: { gap: 12 },
  line: { fontSize: themeV1.mFontSize, lineHeight: 20, color: themeV1.fontSecondary },
  strong: { fontWeight: 'bold', color: themeV1.fontPrimary },
});
