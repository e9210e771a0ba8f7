import type { ReactNode } from 'react';
import { type StyleProp, Text, View, type ViewStyle } from 'react-native';
import { Button } from '@/components/kit/Button';
import { ModalWindow } from '@/components/kit/ModalWindow';
import { useI18nFormat } from '@/core/i18n/useI18nFormat';
import { myStyleSheet } from '@/core/style/myStyleSheet';
import appTheme from '@/theme/appTheme';
import { ink } from '@/theme/ink';
import { TextWithSpecialStyles } from '../entry/TextWithSpecialStyles';
import { useAgreementText } from '../entry/useAgreementText';

interface PrivacyModalProps {
  visible: boolean;
  title?: string;
  setShowPrivacyModal: (isShown: boolean) => void;
  /** Called when the user agrees: the owner closes the dialog. */
  handleConfirm: () => void;
  /** In place of the agreement sentence. */
  getContent?: () => ReactNode;
  contentStyle?: StyleProp<ViewStyle>;
}

/** Asks for consent to the terms of use and the privacy policy. */
export function PrivacyModal({
  visible,
  title = '',
  setShowPrivacyModal,
  handleConfirm,
  getContent,
  contentStyle,
}: PrivacyModalProps) {
  const { t } = useI18nFormat();
  const sentence = useAgreementText();
  const decline = () => setShowPrivacyModal(false);

  return (
    <ModalWindow visible={visible} onClose={decline} style={styles.screen}>
      {/* Takes the focus itself: Enter must not open the first link. */}
      <View role="alertdialog" aria-label={title} tabIndex={-1} style={styles.box}>
        <Text role="heading" style={styles.title}>
          {title}
        </Text>
        <View style={[styles.content, contentStyle]}>
          {getContent?.() ?? (
            <TextWithSpecialStyles text={sentence} setShowPrivacyModal={setShowPrivacyModal} style={styles.text} />
          )}
        </View>
        <Button title={t('agree.and.login')} onPress={handleConfirm} />
        <Button title={t('login.decline')} isBorder onPress={decline} containerStyle={styles.decline} />
      </View>
    </ModalWindow>
  );
}

const styles = myStyleSheet.create({
  screen: { alignItems: 'center', justifyContent: 'center', padding: 32, backgroundColor: ink.shade },
  box: {
    width: '100%',
    maxWidth: 400,
    padding: 20,
    borderRadius: 8,
    backgroundColor: ink.paper,
    outlineStyle: 'solid',
    outlineWidth: 0,
  },
  title: { fontSize: 16, lineHeight: 24, fontWeight: 'bold', color: appTheme['color-323232'], textAlign: 'center' },
  content: { marginTop: 12, marginBottom: 24 },
  text: { fontSize: 12, lineHeight: 20, color: ink.normal, textAlign: 'center' },
  decline: { marginTop: 12 },
});
