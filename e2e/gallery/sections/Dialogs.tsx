/*
 * Opens each dialog variant from a button that bears its name. All dialogs stay in the tree, and a
 * single state holds the name of the open one, so no two are visible together. Handlers and texts
 * are shared through the question and notice objects, and each variant adds just the props that
 * set it apart.
 */
import { useState } from 'react';
import { StyleSheet, Text, TextInput } from 'react-native';
import { Button } from '@/components/kit/Button';
import { BvModal, ConfirmModal, RemindModal } from '@/components/kit/dialogs/modalKit';
import { useI18nFormat } from '@/core/i18n/useI18nFormat';
import { showToast } from '@/core/toast/Toast';
import { Examples } from '../Examples';

/**
 * Each name serves as button title, key and value of the state. Through as const the state accepts
 * only these texts, so a misspelt name in a comparison further down is a type error.
 */
const names = [
  'ConfirmModal',
  'ConfirmModal, isSensitive',
  'ConfirmModal, cancelBtn false',
  'ConfirmModal, confirmBtnDisabled',
  'RemindModal',
  'RemindModal, long',
  'BvModal',
  'BvModal, only onOK',
] as const;

export function Dialogs() {
  const { t } = useI18nFormat();
  const [open, setOpen] = useState<(typeof names)[number]>();
  const close = () => setOpen(undefined);
  // The toast tells a confirmed dialog from a cancelled one, since both end closed.
  const confirm = () => {
    showToast('confirm');
    close();
  };
  const question = {
    title: t('setting.logoffTittle'),
    content: t('setting.logoffTip'),
    cancel: close,
    confirm,
  };
  // RemindModal is handed no other callback than this one for the backdrop, so it is the way back
  // to a closed state here.
  const notice = { title: t('base.tip'), onBackdropPress: close };

  return (
    <Examples>
      {names.map((name) => (
        <Button key={name} title={name} isBorder onPress={() => setOpen(name)} />
      ))}
      <ConfirmModal visible={open === 'ConfirmModal'} {...question} />
      <ConfirmModal visible={open === 'ConfirmModal, isSensitive'} {...question} isSensitive />
      <ConfirmModal visible={open === 'ConfirmModal, cancelBtn false'} {...question} cancelBtn={false} />
      <ConfirmModal visible={open === 'ConfirmModal, confirmBtnDisabled'} {...question} confirmBtnDisabled />
      <RemindModal visible={open === 'RemindModal'} {...notice} content={t('login.site.chooseSiteTip')} />
      <RemindModal
        visible={open === 'RemindModal, long'}
        {...notice}
        content={`${t('login.site.chooseSiteTip')} `.repeat(40)}
      />
      <BvModal visible={open === 'BvModal'} title={t('login.email')} onCancel={close} onOK={confirm}>
        <TextInput aria-label={t('login.email')} placeholder={t('login.email')} style={styles.input} />
      </BvModal>
      <BvModal visible={open === 'BvModal, only onOK'} animationType="fade" onOK={close}>
        <Text style={styles.text}>{t('login.site.chooseSiteTip')}</Text>
      </BvModal>
    </Examples>
  );
}

const styles = StyleSheet.create({
  input: { width: 240, height: 44, marginBottom: 20, paddingHorizontal: 10, backgroundColor: '#efefef' },
  text: { margin: 16 },
});
