import { useNavigation } from '@react-navigation/native';
import { useEffect } from 'react';
import { useI18nFormat } from '@/core/i18n/useI18nFormat';
import { showToast } from '@/core/toast/Toast';

/** Says so and leaves where a page was opened without a device. */
export function useSerialNeeded(sn: string): void {
  const { t } = useI18nFormat();
  const navigation = useNavigation();
  useEffect(() => {
    if (sn) return;
    showToast(t('lackSN'));
    if (navigation.canGoBack()) navigation.goBack();
  }, [sn, t, navigation]);
}
