import { Text } from 'react-native';
import { useI18nFormat } from '@/core/i18n/useI18nFormat';
import { myStyleSheet } from '@/core/style/myStyleSheet';
import { themeV1 } from '@/v1/brand/themeV1';

/** Which step of a page this is, and what it is for. */
export function StepTitle({ step, title }: { step: number; title: string }) {
  const { t } = useI18nFormat();
  return (
    <Text role="heading" style={styles.line}>
      <Text style={styles.step}>{t('stepNum').replace('xxx', String(step))}</Text>
      {`  ${title}`}
    </Text>
  );
}

const styles = myStyleSheet.create({
  line: { fontSize: themeV1.mFontSize, lineHeight: 22, color: themeV1.fontSecondary },
  step: { fontWeight: 'bold', color: themeV1.fontPrimary },
});
