import type { ReactNode } from 'react';
import { useI18nFormat } from '@/core/i18n/useI18nFormat';
import { myStyleSheet } from '@/core/style/myStyleSheet';
import type { SettingCode } from '@/device/settings/settingTypes';
import { Empty } from '../kit/Empty';
import { KeyboardView } from '../kit/KeyboardView';
import { PullRefresh } from '../kit/PullRefresh';
import { StateView } from '../state/StateView';
import { SettingCards } from './SettingCards';
import type { SettingsPage } from './useSettingsPage';

interface SettingsBodyProps<Code extends SettingCode> {
  page: SettingsPage<Code>;
  /** Nothing is told of a device without any of the settings. */
  isQuiet?: boolean;
  /** Below the cards. */
  children?: ReactNode;
}

/** The cards of a page of settings, to pull down for what the device holds now. */
export function SettingsBody<Code extends SettingCode>({ page, isQuiet, children }: SettingsBodyProps<Code>) {
  const { t } = useI18nFormat();
  const isReadAgain = page.isAsking && page.state !== 'loading';
  return (
    <KeyboardView
      contentContainerStyle={styles.content}
      refreshControl={<PullRefresh refreshing={isReadAgain} onRefresh={() => void page.refresh()} />}
    >
      <StateView of={page} empty={isQuiet ? null : <Empty text={t('noSettingTips')} />}>
        {() => <SettingCards page={page} />}
      </StateView>
      {children}
    </KeyboardView>
  );
}

const styles = myStyleSheet.create({ content: { flexGrow: 1 } });
