import type { ComponentProps } from 'react';
import { View } from 'react-native';
import { useI18nFormat } from '@/core/i18n/useI18nFormat';
import { myStyleSheet } from '@/core/style/myStyleSheet';
import type { SettingCode } from '@/device/settings/settingTypes';
import { Button } from '../kit/Button';
import { useSafeBottomHeight } from '../kit/useSafeBottomHeight';
import { OfflineNote } from './OfflineNote';
import { SettingsBody } from './SettingsBody';

/** A whole page of settings: its cards, the way to send what was changed, and how that goes. */
export function SettingsList<Code extends SettingCode>(props: ComponentProps<typeof SettingsBody<Code>>) {
  const { t } = useI18nFormat();
  const { page } = props;
  const paddingBottom = useSafeBottomHeight();

  return (
    <>
      <SettingsBody {...props} />
      {page.state === 'value' && page.access !== 'readOnly' && (
        <View style={[styles.foot, { paddingBottom }]}>
          {page.access === 'offline' && <OfflineNote />}
          <Button title={t('base.affirm')} disabled={!page.canConfirm} onPress={() => void page.confirm()} />
        </View>
      )}
      {page.sheet}
    </>
  );
}

const styles = myStyleSheet.create({
  foot: { gap: 8, paddingTop: 8, paddingHorizontal: 16 },
});
