import { memo, type ReactNode } from 'react';
import type { StyleProp, TextStyle } from 'react-native';
import { useI18nFormat } from '@/core/i18n/useI18nFormat';
import { DialogBox } from './DialogBox';
import { DialogButton } from './DialogButton';
import { DialogText } from './DialogText';
import { type DialogLook, dialogLook } from './dialogLook';

interface RemindModalProps {
  visible: boolean;
  title?: string;
  content?: string;
  /** Draws something in place of the text. */
  getContent?: () => ReactNode;
  contentStyle?: StyleProp<TextStyle>;
  buttonText?: string;
  buttonStyle?: StyleProp<TextStyle>;
  /** Called by the button, the backdrop and the back key: the page hides the dialog. */
  onBackdropPress?: () => void;
  look?: DialogLook;
}

/** A notice with one button. */
export const RemindModal = memo(function RemindModal({
  visible,
  title = '',
  content,
  getContent,
  contentStyle,
  buttonText,
  buttonStyle,
  onBackdropPress,
  look = dialogLook,
}: RemindModalProps) {
  const { t } = useI18nFormat();
  const button = (
    <DialogButton text={buttonText || t(look.closeText)} textStyle={buttonStyle} onPress={onBackdropPress} />
  );

  return (
    <DialogBox visible={visible} title={title} buttons={button} onClose={onBackdropPress} look={look}>
      {getContent ? (
        getContent()
      ) : (
        <DialogText color={look.contentColor} style={contentStyle}>
          {content}
        </DialogText>
      )}
    </DialogBox>
  );
});
