import { useNavigation, useRoute } from '@react-navigation/native';
import { Pressable } from 'react-native';
import { useI18nFormat } from '@/core/i18n/useI18nFormat';
import { mayPress } from '@/core/session/pressGuard';
import { myStyleSheet } from '@/core/style/myStyleSheet';
import { Drawing } from '@/platform/Drawing';
import appTheme from '@/theme/appTheme';
import { ink } from '@/theme/ink';

const arrow = [{ d: 'M15 4 7 12l8 8', stroke: ink.paper, strokeWidth: 2 }];
const legacyArrow = [{ d: 'M20 12H4m6-6-6 6 6 6', stroke: appTheme.fontPrimary, strokeWidth: 2 }];

/** The back arrow of a page's header. Two presses in one go close one page only; legacy pages take every press. */
export function HeaderBack() {
  const { t } = useI18nFormat();
  const navigation = useNavigation();
  const isLegacy = useRoute().name.includes('pages/');
  const goBack = () => {
    if (isLegacy || mayPress(500)) navigation.goBack();
  };

  return (
    <Pressable
      role="button"
      aria-label={t('base.back')}
      onPress={goBack}
      style={({ pressed }) => [styles.button, pressed && styles.pressed]}
    >
      <Drawing width={24} height={24} paths={isLegacy ? legacyArrow : arrow} style={styles.arrow} />
    </Pressable>
  );
}

const styles = myStyleSheet.create({
  button: { minWidth: 44, height: '100%', minHeight: 44, justifyContent: 'center', paddingHorizontal: 16 },
  arrow: { width: 24, height: 24 },
  pressed: { opacity: 0.85 },
});
