import { useNavigation, useRoute } from '@react-navigation/native';
import { Pressable, StyleSheet } from 'react-native';
import Svg, { Path } from 'react-native-svg';
import { useI18nFormat } from '@/core/i18n/useI18nFormat';
import { mayPress } from '@/core/session/pressGuard';
import appTheme from '@/theme/appTheme';

const arrow = 'M15 4 7 12l8 8';
const legacyArrow = 'M20 12H4m6-6-6 6 6 6';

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
      <Svg width={24} height={24} fill="none" strokeWidth={2} strokeLinecap="round" strokeLinejoin="round">
        <Path d={isLegacy ? legacyArrow : arrow} stroke={isLegacy ? appTheme.fontPrimary : '#fff'} />
      </Svg>
    </Pressable>
  );
}

const styles = StyleSheet.create({
  button: { minWidth: 44, height: '100%', minHeight: 44, justifyContent: 'center', paddingHorizontal: 16 },
  pressed: { opacity: 0.85 },
});
