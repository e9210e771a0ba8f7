import { type ReactNode, useEffect, useEffectEvent, useRef, useState } from 'react';
import { View } from 'react-native';
import { useI18nFormat } from '@/core/i18n/useI18nFormat';
import { myStyleSheet } from '@/core/style/myStyleSheet';
import { DialogBox } from '../kit/dialogs/DialogBox';
import { DialogButton } from '../kit/dialogs/DialogButton';
import { DialogText } from '../kit/dialogs/DialogText';
import { dialogLook } from '../kit/dialogs/dialogLook';

export interface MessageBoxProps {
  visible?: boolean;
  title?: string;
  message?: string;
  textAlign?: 'left' | 'center' | 'right';
  /** Drawn under the message. */
  children?: ReactNode;
  showFooter?: boolean;
  hideConfirm?: boolean;
  hideCancel?: boolean;
  confirmText?: string;
  cancelText?: string;
  confirmTextColor?: string;
  cancelTextColor?: string;
  /** Called at once when the box closes; the others below when it has gone. */
  onClose?: () => void;
  onExited?: () => void;
  onConfirm?: () => void;
  onCancel?: () => void;
  /** The box was left by the back key, Escape or a press beside it. */
  onRequestClose?: () => void;
}

/** Until then the box fades out; iOS shows no other window before. */
const CLOSING_MS = 200;

/** A message or question that closes by itself: what follows a button happens when the box has gone. */
export function MessageBox({
  visible = false,
  title,
  message,
  textAlign = 'left',
  children,
  showFooter = true,
  hideConfirm = false,
  hideCancel = false,
  confirmText,
  cancelText,
  confirmTextColor = dialogLook.sensitiveColor,
  cancelTextColor,
  onClose,
  onExited,
  onConfirm,
  onCancel,
  onRequestClose,
}: MessageBoxProps) {
  const { t } = useI18nFormat();
  const [isOpen, setIsOpen] = useState(false);
  const isClosed = useRef(true);

  const close = (follow?: () => void) => {
    if (isClosed.current) return;
    isClosed.current = true;
    setIsOpen(false);
    onClose?.();
    setTimeout(() => {
      onExited?.();
      follow?.();
    }, CLOSING_MS);
  };

  const obey = useEffectEvent((isWanted: boolean) => {
    if (!isWanted) return close();
    isClosed.current = false;
    setIsOpen(true);
  });
  useEffect(() => obey(visible), [visible]);

  const buttons = showFooter && (
    <View style={styles.buttons}>
      {!hideCancel && (
        <DialogButton
          text={cancelText ?? t('base.cancelTxt')}
          color={cancelTextColor}
          onPress={() => close(onCancel)}
        />
      )}
      {!hideConfirm && !hideCancel && <View style={styles.divider} />}
      {!hideConfirm && (
        <DialogButton text={confirmText ?? t('base.okTxt')} color={confirmTextColor} onPress={() => close(onConfirm)} />
      )}
    </View>
  );

  return (
    <DialogBox
      visible={isOpen}
      title={title ?? t('base.tip')}
      buttons={buttons}
      onClose={() => close(onRequestClose)}
      look={dialogLook}
    >
      {message && (
        <DialogText color={dialogLook.contentColor} style={{ textAlign }}>
          {message}
        </DialogText>
      )}
      {children}
    </DialogBox>
  );
}

const styles = myStyleSheet.create({
  // The first one gets the focus, and must be the one that does no harm.
  buttons: { flexDirection: 'row-reverse' },
  divider: { width: 1, backgroundColor: dialogLook.lineColor },
});
