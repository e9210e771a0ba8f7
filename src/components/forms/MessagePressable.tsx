import { type ReactNode, useState } from 'react';
import type { StyleProp, ViewStyle } from 'react-native';
import { PressArea } from '../kit/PressArea';
import { MessageBox, type MessageBoxProps } from './MessageBox';

interface MessagePressableProps extends Omit<MessageBoxProps, 'visible' | 'message'> {
  /** A text, or content to draw in its place. */
  message?: ReactNode;
  style?: StyleProp<ViewStyle>;
  activeOpacity?: number;
  hitSlop?: number;
  disabled?: boolean;
  'aria-label'?: string;
  /** What is pressed. */
  children?: ReactNode;
}

/** Opens a message box when pressed. */
export function MessagePressable({
  message,
  style,
  activeOpacity,
  hitSlop,
  disabled,
  'aria-label': label,
  children,
  onClose,
  ...box
}: MessagePressableProps) {
  const [isOpen, setIsOpen] = useState(false);
  const close = () => {
    setIsOpen(false);
    onClose?.();
  };

  return (
    <>
      <PressArea
        aria-label={label}
        activeOpacity={activeOpacity}
        hitSlop={hitSlop}
        disabled={disabled}
        onPress={() => setIsOpen(true)}
        style={style}
      >
        {children}
      </PressArea>
      <MessageBox {...box} visible={isOpen} message={typeof message === 'string' ? message : undefined} onClose={close}>
        {typeof message !== 'string' && message}
      </MessageBox>
    </>
  );
}
