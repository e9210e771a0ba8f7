import type { ReactNode } from 'react';
import { ScrollView, Text } from 'react-native';
import { IconSuccess } from '@/components/icons/svgIcons';
import { Card } from '@/components/kit/Card';
import { useI18nFormat } from '@/core/i18n/useI18nFormat';
import { myStyleSheet } from '@/core/style/myStyleSheet';
import { themeV1 } from '../brand/themeV1';
import { TButtonV1 } from './TButtonV1';

interface ResultViewProps {
  title?: string;
  /** Stands small below the buttons. */
  message?: string;
  /** Draws what else there is to tell, below that. */
  customMessage?: () => ReactNode;
  btnText?: string;
  onPress?: () => void;
  secondBtnText?: string;
  onSecondPress?: () => void;
}

/** Fills a legacy page that tells of something done, and leads on. */
export function ResultView({
  title,
  message,
  customMessage,
  btnText,
  onPress,
  secondBtnText,
  onSecondPress,
}: ResultViewProps) {
  const { t } = useI18nFormat();
  return (
    <ScrollView contentContainerStyle={styles.page}>
      <Card containerStyle={styles.card} contentStyle={styles.content}>
        <IconSuccess size={120} />
        {title && (
          <Text role="heading" style={styles.title}>
            {title}
          </Text>
        )}
        <TButtonV1 title={btnText ?? t('backToLogin')} width={250} onPress={onPress} />
        {secondBtnText && <TButtonV1 title={secondBtnText} width={250} isBorder onPress={onSecondPress} />}
        {message && <Text style={styles.message}>{message}</Text>}
        {customMessage?.()}
      </Card>
    </ScrollView>
  );
}

const styles = myStyleSheet.create({
  page: { flexGrow: 1, padding: themeV1.pagePadding },
  card: { flexGrow: 1 },
  content: { flexGrow: 1, alignItems: 'center', gap: themeV1.moduleMargin, paddingTop: '20%' },
  title: {
    fontSize: themeV1.xxlFontSize,
    lineHeight: 28,
    fontWeight: 'bold',
    textAlign: 'center',
    color: themeV1.fontPrimary,
  },
  message: { fontSize: themeV1.sFontSize, lineHeight: 18, textAlign: 'center', color: themeV1.fontSecondary },
});
