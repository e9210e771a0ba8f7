import { useEffect, useRef, useState } from 'react';
import { MessageBox } from '@/components/forms/MessageBox';
import { ValueRow } from '@/components/forms/ValueRow';
import { inUnit } from '@/core/format/formatHelpers';
import { textKey } from '@/core/i18n/i18nCore';
import { useI18nFormat } from '@/core/i18n/useI18nFormat';
import { openForResult } from '@/core/navigation/answers';
import { readableText } from '@/device/protocol/byteText';
import type { PageSetting } from '@/device/settings/settingTypes';
import appTheme from '@/theme/appTheme';
import { type CommandProps, useCommandFrame } from './useCommandFrame';

/** What the page of a setting gives by `useResult`. */
export interface ChosenValue {
  value: string | number;
}

/** A setting that is chosen on a page of its own. */
export function CustomCommand(props: CommandProps) {
  const { t } = useI18nFormat();
  const { row } = props;
  const { frame, isDisabled, options, unit } = useCommandFrame(props);
  const { route, warning, isText }: Partial<PageSetting> = 'route' in row.setting ? row.setting : {};
  const [isWarned, setWarned] = useState(false);

  const option = options.find(({ value }) => String(value) === String(row.value));
  const noOption = row.code === 'safetySetting' ? t('set.grid.code') : '--';
  // Without options the value speaks for itself, and a mere link has none.
  const text = options.length ? (option ? t(textKey(option.text)) : noOption) : readableText(String(row.value ?? ''));

  /** The page below may have read the device anew by the time the choice comes. */
  const report = useRef(row.change);
  useEffect(() => {
    report.current = row.change;
  });

  const open = async () => {
    if (!route) return;
    const params = {
      settingCode: row.code,
      // The name of somebody's network is nobody else's business, and params end up in many places.
      defaultValue: isText ? {} : { value: row.value, valueName: text },
      sn: row.context.sn,
      title: frame.title,
      options,
    };
    const chosen = await openForResult<ChosenValue>(route, params, isText ? row.value : undefined);
    if (chosen) report.current(chosen.value);
    // Its page may have been left before the device had answered.
    else if ('isWritten' in row.setting) row.reload();
  };

  return (
    <>
      <ValueRow
        {...frame}
        text={unit && text ? inUnit(text, unit) : text}
        disabled={isDisabled}
        icon={isDisabled ? null : undefined}
        onPress={warning ? () => setWarned(true) : open}
      />
      {warning && (
        <MessageBox
          visible={isWarned}
          title={t('base.warn')}
          message={t(warning)}
          hideConfirm
          cancelText={t('message.close')}
          cancelTextColor={appTheme.buttonColor}
          onClose={() => setWarned(false)}
          onCancel={open}
        />
      )}
    </>
  );
}
