import { ScrollView, Text } from 'react-native';
import { gearsIn } from '@/components/kit/animations/gearsIn';
import { useI18nFormat } from '@/core/i18n/useI18nFormat';
import { usePageParams } from '@/core/navigation/usePageParams';
import { myStyleSheet } from '@/core/style/myStyleSheet';
import { Animation } from '@/platform/Animation';
import { themeV1 } from '../../brand/themeV1';

const gears = gearsIn(themeV1.buttonColor);

/** Tells that the service is down for maintenance, in the service's own words. */
export default function ServerErrorPage() {
  const { t } = useI18nFormat();
  const { msg = '' } = usePageParams('/pages/serverError');
  return (
    <ScrollView style={styles.page} contentContainerStyle={styles.content}>
      <Animation source={gears} style={styles.picture} />
      <Text role="heading" style={styles.title}>
        {t('systemMaintenance')}
      </Text>
      <Text style={styles.message}>{msg.replace(/<br \/ ?>|&nbsp;/g, '')}</Text>
    </ScrollView>
  );
}

const styles = myStyleSheet.create({
  page: { flex: 1, backgroundColor: themeV1.whiteColor },
  content: { flexGrow: 1, alignItems: 'center', justifyContent: 'center', gap: 16, padding: 24 },
  picture: { width: 160, height: 160 },
  title: {
    fontSize: themeV1.lFontSize,
    lineHeight: 24,
    fontWeight: 'bold',
    textAlign: 'center',
    color: themeV1.fontPrimary,
  },
  message: { fontSize: 14, lineHeight: 20, textAlign: 'center', color: themeV1.fontSecondary },
});
