import { useNavigation, useRoute } from '@react-navigation/native';
import { BackButton } from '@/components/header/BackButton';
import { isLegacyRoute } from '@/core/navigation/isLegacyRoute';
import { mayPress } from '@/core/session/pressGuard';

/** Leads back from a page. Two presses in one go close one page only; legacy pages take every press. */
export function HeaderBack() {
  const navigation = useNavigation();
  const isLegacy = isLegacyRoute(useRoute().name);
  const goBack = () => {
    if (isLegacy || mayPress(500)) navigation.goBack();
  };
  return <BackButton onPress={goBack} />;
}
