import { View } from 'react-native';
import { Button } from '@/components/kit/Button';
import { useSafeBottomHeight } from '@/components/kit/useSafeBottomHeight';
import { useI18nFormat } from '@/core/i18n/useI18nFormat';
import { myStyleSheet } from '@/core/style/myStyleSheet';
import appTheme from '@/theme/appTheme';

interface ConfirmFootProps {
  disabled: boolean;
  onPress: () => void;
}

/** Below a page on which a charger's times are changed. */
export function ConfirmFoot(props: ConfirmFootProps) {
  const { t } = useI18nFormat();
  const paddingBottom = useSafeBottomHeight();
  return (
    <View style={[styles.foot, { paddingBottom }]}>
      <Button
        title={t('confirm')}
        isGradient={appTheme.chargingButtonisGradient}
        buttonStyle={styles.pill}
        {...props}
      />
    </View>
  );
}

const styles = myStyleSheet.create({
  foot: { paddingTop: 8, paddingHorizontal: 16 },
  pill: { borderRadius: 22 },
});
