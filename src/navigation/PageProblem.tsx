import { useNavigation } from '@react-navigation/native';
import { View } from 'react-native';
import { Button } from '@/components/kit/Button';
import { LiveText } from '@/components/kit/LiveText';
import { useI18nFormat } from '@/core/i18n/useI18nFormat';
import { myStyleSheet } from '@/core/style/myStyleSheet';
import appTheme from '@/theme/appTheme';

interface PageProblemProps {
  text: string;
  onRetry: () => void;
}

/** Stands in for a page that could not be shown. */
export function PageProblem({ text, onRetry }: PageProblemProps) {
  const { t } = useI18nFormat();
  const navigation = useNavigation();
  return (
    <View style={styles.page}>
      <LiveText role="alert" style={styles.text}>
        {text}
      </LiveText>
      <Button title={t('base.tryAgain')} width={190} onPress={onRetry} />
      {navigation.canGoBack() && <Button title={t('base.back')} isBorder width={190} onPress={navigation.goBack} />}
    </View>
  );
}

const styles = myStyleSheet.create({
  page: { flex: 1, alignItems: 'center', justifyContent: 'center', gap: 16 },
  text: { fontSize: 14, lineHeight: 20, color: appTheme.fontSecondary, textAlign: 'center' },
});
