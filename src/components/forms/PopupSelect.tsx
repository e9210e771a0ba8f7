import { type ReactNode, useState } from 'react';
import type { StyleProp, ViewStyle } from 'react-native';
import { PressArea } from '../kit/PressArea';
import { BottomDrawer } from './BottomDrawer';
import { PopupList, type PopupListProps } from './PopupList';
import type { PopupOption } from './popupOptions';

interface PopupSelectProps<Option extends PopupOption> extends Partial<Omit<PopupListProps<Option>, 'onDismiss'>> {
  disabled?: boolean;
  style?: StyleProp<ViewStyle>;
  activeOpacity?: number;
  'aria-label'?: string;
  /** Called when the list opens. */
  onClick?: () => void;
  /** Called when the list is left without a choice. */
  onClose?: () => void;
  /** What is pressed to open the list. */
  children?: ReactNode;
}

/** A list of options in a drawer, opened by a press on the children. */
export function PopupSelect<Option extends PopupOption = PopupOption>({
  disabled,
  style,
  activeOpacity,
  'aria-label': label,
  onClick,
  onClose,
  onChange,
  children,
  ...list
}: PopupSelectProps<Option>) {
  const [isOpen, setIsOpen] = useState(false);
  const dismiss = () => {
    setIsOpen(false);
    onClose?.();
  };

  return (
    <>
      <PressArea
        aria-label={label}
        aria-expanded={isOpen}
        disabled={disabled}
        activeOpacity={activeOpacity}
        style={style}
        onPress={() => {
          setIsOpen(true);
          onClick?.();
        }}
      >
        {children}
      </PressArea>
      <BottomDrawer visible={isOpen} onBackdropPress={dismiss}>
        <PopupList
          {...list}
          onChange={(chosen) => {
            setIsOpen(false);
            onChange?.(chosen);
          }}
          onDismiss={dismiss}
        />
      </BottomDrawer>
    </>
  );
}
