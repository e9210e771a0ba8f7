import { useState } from 'react';
import { ConfirmModal } from '@/components/kit/dialogs/ConfirmModal';
import { useI18nFormat } from '@/core/i18n/useI18nFormat';
import { oldMachineQuestion } from './oldMachineQuestion';
import type { SettingRow } from './useSettingsPage';

/** Changes a setting, after a question where the change has side effects. */
export function useAskedChange({ code, context, change }: SettingRow) {
  const { t } = useI18nFormat();
  const [held, setHeld] = useState<number>();
  const question = held !== undefined && oldMachineQuestion(code, held, context);

  return {
    change: (value: number) => (oldMachineQuestion(code, value, context) ? setHeld(value) : change(value)),
    dialog: (
      <ConfirmModal
        visible={!!question}
        title={t('remind')}
        content={question ? t(question) : ''}
        cancel={() => setHeld(undefined)}
        confirm={() => {
          if (held !== undefined) change(held);
          setHeld(undefined);
        }}
      />
    ),
  };
}
