import { useState } from 'react';
import { ConfirmModal } from '@/components/kit/dialogs/ConfirmModal';
import { useI18nFormat } from '@/core/i18n/useI18nFormat';
import type { TextKey } from '@/i18n/dictionary';
import { oldMachineQuestion } from './oldMachineQuestion';
import type { SettingRow } from './useSettingsPage';

/** Changes a setting, after a question where the change has side effects. */
export function useAskedChange({ code, contextNow, change }: SettingRow) {
  const { t } = useI18nFormat();
  const [asked, setAsked] = useState<{ value: number; question: TextKey }>();

  return {
    change: (value: number) => {
      const question = oldMachineQuestion(code, value, contextNow());
      if (question) setAsked({ value, question });
      else change(value);
    },
    dialog: (
      <ConfirmModal
        visible={!!asked}
        title={t('remind')}
        content={asked ? t(asked.question) : ''}
        cancel={() => setAsked(undefined)}
        confirm={() => {
          if (asked) change(asked.value);
          setAsked(undefined);
        }}
      />
    ),
  };
}
