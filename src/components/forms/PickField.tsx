import { useState } from 'react';
import { useI18nFormat } from '@/core/i18n/useI18nFormat';
import { dismiss } from '@/platform/keyboard';
import { BottomDrawer } from './BottomDrawer';
import type { FieldProps, PickOption } from './formFieldOption';
import { PopupList, type PopupListProps } from './PopupList';
import type { PopupOption } from './popupOptions';
import { ValueRow } from './ValueRow';

interface PickFieldProps extends FieldProps {
  type?: 'pick' | 'customize-pick';
}

/** An option of a form as the option list takes it; what is written for the list already stays. */
const toPopupOption = (option: PickOption): PopupOption => ({
  ...option,
  key: option.key ?? option.value,
  header: option.header ?? option.text ?? '',
});

/** One of several options. With the type "customize-pick" the owner shows and chooses the value. */
export function PickField({
  type = 'pick',
  value,
  rowValue = value,
  options = [],
  showPleaseSelect = false,
  config,
  onChange,
  ...row
}: PickFieldProps) {
  const { t } = useI18nFormat();
  const [isOpen, setIsOpen] = useState(false);
  const items = options.map(toPopupOption);
  const chosen = items.find(({ key }) => key === value);
  const text =
    (type === 'customize-pick' && rowValue?.header) ||
    chosen?.header ||
    (showPleaseSelect ? t('base.pleaseSelect') : '');
  const close = () => setIsOpen(false);

  return (
    <>
      <ValueRow
        {...row}
        text={text}
        isActive={isOpen}
        onPress={
          type === 'pick'
            ? () => {
                dismiss();
                setIsOpen(true);
              }
            : undefined
        }
      />
      <BottomDrawer visible={isOpen} onBackdropPress={close}>
        <PopupList
          title={row.title}
          hideHeader
          showHeaderBtn={false}
          layout="single"
          {...(config as Partial<PopupListProps<PopupOption>>)}
          options={items.filter((_, index) => !options[index].hidden)}
          value={chosen && [chosen]}
          maxCount={1}
          onDismiss={close}
          onChange={([option]) => {
            close();
            if (option) onChange?.(option.key);
          }}
        />
      </BottomDrawer>
    </>
  );
}
