import { memo, type ReactNode } from 'react';
import { KeyboardAvoidingView, type StyleProp, Text, type TextStyle, View, type ViewStyle } from 'react-native';
import { useI18nFormat } from '@/core/i18n/useI18nFormat';
import { myStyleSheet } from '@/core/style/myStyleSheet';
import { ModalWindow } from '../ModalWindow';
import { useIsLargeText } from '../useIsLargeText';
import { DialogButton } from './DialogButton';
import { type DialogLook, dialogLook } from './dialogLook';
import { SlideIn } from './SlideIn';

interface BvModalProps {
  visible?: boolean;
  animationType?: 'slide' | 'fade' | 'none';
  title?: string;
  titleStyle?: StyleProp<TextStyle>;
  headerStyle?: StyleProp<ViewStyle>;
  /** In place of the title. */
  header?: ReactNode;
  children?: ReactNode;
  containerBodyStyle?: StyleProp<ViewStyle>;
  /** In place of the buttons. */
  footer?: ReactNode;
  footerStyle?: StyleProp<ViewStyle>;
  /** Called by the cancel button, which shows only with it, and by the back key. */
  onCancel?: () => void;
  /** Called by the OK button, which shows only with it. */
  onOK?: () => void;
  onCancelText?: string;
  onOKText?: string;
  look?: DialogLook;
}

/** A window in the middle of the screen with a body of any kind, for small forms. The page hides it. */
export const BvModal = memo(function BvModal({
  visible = true,
  animationType = 'slide',
  title = 'modal',
  titleStyle,
  headerStyle,
  header,
  children,
  containerBodyStyle,
  footer,
  footerStyle,
  onCancel,
  onOK,
  onCancelText,
  onOKText,
  look = dialogLook,
}: BvModalProps) {
  const { t } = useI18nFormat();
  const isLargeText = useIsLargeText();
  const lineColor = { borderColor: look.lineColor };

  return (
    <ModalWindow visible={visible} onBack={onCancel} style={styles.screen}>
      <SlideIn isOn={animationType === 'slide'} style={styles.whole}>
        {/* A phone's keyboard would lie over the buttons. */}
        <KeyboardAvoidingView behavior="padding" style={[styles.place, isLargeText && styles.wide]}>
          <View role="alertdialog" aria-label={title} style={[styles.box, { backgroundColor: look.boxColor }]}>
            {header ?? (
              <View style={headerStyle}>
                <Text style={[styles.title, { color: look.titleColor }, titleStyle]}>{title}</Text>
              </View>
            )}
            <View style={containerBodyStyle}>{children}</View>
            {footer ?? (
              <View style={[styles.buttons, lineColor, footerStyle]}>
                {onCancel && (
                  <DialogButton text={onCancelText || t(look.cancelText)} color={look.cancelColor} onPress={onCancel} />
                )}
                {onCancel && onOK && <View style={[styles.divider, lineColor]} />}
                {onOK && <DialogButton text={onOKText || t(look.confirmText)} onPress={onOK} />}
              </View>
            )}
          </View>
        </KeyboardAvoidingView>
      </SlideIn>
    </ModalWindow>
  );
});

const styles = myStyleSheet.create({
  screen: { backgroundColor: 'rgba(0, 0, 0, 0.3)' },
  whole: { flex: 1, pointerEvents: 'box-none' },
  place: { flex: 1, justifyContent: 'center', paddingHorizontal: 50, pointerEvents: 'box-none' },
  wide: { paddingHorizontal: 14 },
  box: { width: '100%', maxWidth: 400, alignSelf: 'center', alignItems: 'center', borderRadius: 8, overflow: 'hidden' },
  title: { margin: 16, fontSize: 16, lineHeight: 22, fontWeight: 'bold', textAlign: 'center' },
  buttons: { width: '100%', minHeight: 52, flexDirection: 'row', borderTopWidth: 1 },
  divider: { borderLeftWidth: 1 },
});
