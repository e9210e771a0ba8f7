import { Text, View } from 'react-native';
import { useAccent } from '@/components/kit/accent';
import { useTold } from '@/components/kit/LiveText';
import { TouchText } from '@/components/kit/TouchText';
import { useI18nFormat } from '@/core/i18n/useI18nFormat';
import { myStyleSheet } from '@/core/style/myStyleSheet';
import { ink } from '@/theme/ink';

/** Tells that figures could not be loaded. */
export function LoadProblem({ onRetry }: { onRetry?: () => void }) {
  const { t } = useI18nFormat();
  const { linkColor } = useAccent();
  useTold(t('base.loadFailed'));
  return (
    <View role="alert" accessibilityLiveRegion="assertive" style={styles.problem}>
      <Text style={styles.text}>{t('base.loadFailed')}</Text>
      {onRetry && <TouchText text={t('base.tryAgain')} size={14} color={linkColor} onPress={onRetry} />}
    </View>
  );
}

const styles = myStyleSheet.create({
  problem: { flexDirection: 'row', flexWrap: 'wrap', alignItems: 'center', justifyContent: 'center', columnGap: 12 },
  text: { fontSize: 14, lineHeight: 20, color: ink.normal, textAlign: 'center' },
});
