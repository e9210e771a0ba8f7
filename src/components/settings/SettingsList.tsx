import type { ReactNode } from 'react';
import { useI18nFormat } from '@/core/i18n/useI18nFormat';
import { myStyleSheet } from '@/core/style/myStyleSheet';
import type { SettingCode } from '@/device/settings/settingTypes';
import { Button } from '../kit/Button';
import { Empty } from '../kit/Empty';
import { KeyboardView } from '../kit/KeyboardView';
import { PullRefresh } from '../kit/PullRefresh';
import { useSafeBottomHeight } from '../kit/useSafeBottomHeight';
import { StateView } from '../state/StateView';
import { SettingCards } from './SettingCards';
import type { SettingsPage } from './useSettingsPage';

interface SettingsListProps<Code extends SettingCode> {
  page: SettingsPage<Code>;
  /** Nothing is told of a device without any of the settings. */
  isQuiet?: boolean;
  /** Below the cards. */
  children?: ReactNode;
}

/** A whole page of settings: cards to pull down, the way to send what was changed, and how that goes. */
export function SettingsList<Code extends SettingCode>({ page, isQuiet, children }: SettingsListProps<Code>) {
  const { t } = useI18nFormat();
  const paddingBottom = useSafeBottomHeight();
  const isReadAgain = page.isAsking && page.state !== 'loading';

  return (
    <>
      <KeyboardView
        contentContainerStyle={styles.content}
        refreshControl={<PullRefresh refreshing={isReadAgain} onRefresh={() => void page.refresh()} />}
      >
        <StateView of={page} empty={isQuiet ? null : <Empty text={t('noSettingTips')} />}>
          {() => <SettingCards page={page} />}
        </StateView>
        {children}
      </KeyboardView>
      {page.state === 'value' && page.access !== 'readOnly' && (
        <Button
          title={t('base.affirm')}
          disabled={!page.canConfirm}
          onPress={() => void page.confirm()}
          containerStyle={[styles.foot, { paddingBottom }]}
        />
      )}
      {page.sheet}
    </>
  );
}

const styles = myStyleSheet.create({
  content: { flexGrow: 1 },
  foot: { paddingTop: 8, paddingHorizontal: 16 },
});
