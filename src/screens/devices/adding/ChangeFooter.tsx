import { useNavigation } from '@react-navigation/native';
import { View } from 'react-native';
import { Button } from '@/components/kit/Button';
import { useSafeBottomHeight } from '@/components/kit/useSafeBottomHeight';
import { ButtonWithRoleControl } from '@/components/role/ButtonWithRoleControl';
import type { PermissionAction } from '@/components/role/permissionsAction';
import { useI18nFormat } from '@/core/i18n/useI18nFormat';
import { myStyleSheet } from '@/core/style/myStyleSheet';

interface ChangeFooterProps {
  isBusy: boolean;
  /** For a change that not everybody may make. */
  action?: PermissionAction;
  onConfirm: () => void;
}

/** Leaves the page without a change, or makes it. */
export function ChangeFooter({ isBusy, action, onConfirm }: ChangeFooterProps) {
  const { t } = useI18nFormat();
  const navigation = useNavigation();
  const marginBottom = useSafeBottomHeight();
  return (
    <View style={[styles.footer, { marginBottom }]}>
      <Button isBorder title={t('base.cancelTxt')} onPress={navigation.goBack} containerStyle={styles.button} />
      <ButtonWithRoleControl
        title={t('base.affirm')}
        action={action}
        loading={isBusy}
        onPress={onConfirm}
        containerStyle={styles.button}
      />
    </View>
  );
}

const styles = myStyleSheet.create({
  footer: { flexDirection: 'row', gap: 16, marginHorizontal: 16 },
  button: { flex: 1 },
});
