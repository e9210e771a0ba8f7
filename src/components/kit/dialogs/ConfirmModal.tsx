import { memo, type ReactNode } from 'react';
import { type StyleProp, Text, type TextStyle, View, type ViewStyle } from 'react-native';
import { useI18nFormat } from '@/core/i18n/useI18nFormat';
import { myStyleSheet } from '@/core/style/myStyleSheet';
import { DialogBox } from './DialogBox';
import { DialogButton } from './DialogButton';
import { DialogText } from './DialogText';
import { type DialogLook, dialogLook } from './dialogLook';

interface ConfirmModalProps {
  visible: boolean;
  title?: string;
  /** The name of what the text is about. */
  about?: string | null;
  /** A text is centred, an element drawn as it is. */
  content?: ReactNode;
  contentStyle?: StyleProp<TextStyle>;
  cancelText?: string;
  confirmText?: string;
  cancelBtn?: boolean;
  /** Without it the dialog can't be cancelled for now. */
  cancel?: () => void;
  confirm?: () => void;
  /** For what destroys something: the confirm text is red and changes places with the cancel text. */
  isSensitive?: boolean;
  /** Keeps the dialog open while its request runs. */
  confirmBtnDisabled?: boolean;
  overlayStyle?: StyleProp<ViewStyle>;
  /** Without it a press beside the dialog does nothing. */
  onBackdropPress?: () => void;
  look?: DialogLook;
}

/** A question with a cancel and a confirm button. The page hides it. */
export const ConfirmModal = memo(function ConfirmModal({
  visible,
  title = '',
  about,
  content,
  contentStyle,
  cancelText,
  confirmText,
  cancelBtn = true,
  cancel,
  confirm,
  isSensitive = false,
  confirmBtnDisabled = false,
  overlayStyle,
  onBackdropPress,
  look = dialogLook,
}: ConfirmModalProps) {
  const { t } = useI18nFormat();
  const buttons = (
    <View style={[styles.buttons, isSensitive && styles.reversed]}>
      {cancelBtn && (
        <DialogButton
          text={cancelText ?? t(look.cancelText)}
          color={look.cancelColor}
          disabled={!cancel}
          onPress={cancel}
        />
      )}
      <View style={[styles.divider, { backgroundColor: look.lineColor }]} />
      <DialogButton
        text={confirmText ?? t(look.confirmText)}
        color={isSensitive ? look.sensitiveColor : undefined}
        disabled={confirmBtnDisabled}
        onPress={confirm}
      />
    </View>
  );

  return (
    <DialogBox
      visible={visible}
      title={title}
      buttons={buttons}
      onClose={onBackdropPress}
      onBack={onBackdropPress ?? (cancelBtn ? cancel : undefined)}
      style={overlayStyle}
      look={look}
    >
      {typeof content === 'string' ? (
        <DialogText color={look.contentColor} style={contentStyle}>
          {!!about && <Text style={[styles.about, { color: look.titleColor }]}>{`${about}\n`}</Text>}
          {content}
        </DialogText>
      ) : (
        content
      )}
    </DialogBox>
  );
});

const styles = myStyleSheet.create({
  about: { fontWeight: 'bold' },
  buttons: { flexDirection: 'row' },
  reversed: { flexDirection: 'row-reverse' },
  divider: { width: 1 },
});
