import { useState } from 'react';
import { FieldRow } from '@/components/forms/FieldRow';
import { CustomIcon } from '@/components/icons/CustomIcon';
import { useI18nFormat } from '@/core/i18n/useI18nFormat';
import { isWholeMode, paramsOf } from '@/device/settings/workModeParams';
import { SettingCommand } from './SettingCommand';
import type { WorkModeFormState } from './useWorkModeForm';

interface WorkModeFormProps {
  form: WorkModeFormState;
  /** Keeps the parameters behind a row of their own, unless one is missing or wrong, or something was changed. */
  isFolded?: boolean;
}

/** The rows of a work mode and its parameters; stands in a card. */
export function WorkModeForm({ form, isFolded = false }: WorkModeFormProps) {
  const { t } = useI18nFormat();
  const { mode, rowOf, isChanged } = form;
  const [pressed, setPressed] = useState<{ mode: unknown; isOpen: boolean }>();

  const params = paramsOf(mode);
  const isWanted = pressed && pressed.mode === mode.toUWorkMode ? pressed.isOpen : isChanged;
  const isToMend = !isWholeMode(mode) || params.some((code) => rowOf(code).message);
  const isOpen = !isFolded || isWanted || isToMend;
  const rows = isOpen ? params : [];

  return (
    <>
      <SettingCommand code="toUWorkMode" rowOf={rowOf} isLast={!params.length} />
      {isFolded && params.length > 0 && (
        <FieldRow
          layout="setting"
          title={t('setting.more')}
          requiredWidth={0}
          isLast={!isOpen}
          press={{
            shade: 'row',
            'aria-expanded': isOpen,
            onPress: () => setPressed({ mode: mode.toUWorkMode, isOpen: isToMend || !isOpen }),
          }}
          end={<CustomIcon name={isOpen ? 'icon_app_arrow-down_16' : 'app-arrow-next'} size={16} />}
        />
      )}
      {rows.map((code, index) => (
        <SettingCommand key={code} code={code} rowOf={rowOf} isLast={index === rows.length - 1} />
      ))}
    </>
  );
}
