import { View } from 'react-native';
import { BvModal } from '@/components/kit/dialogs/BvModal';
import { DialogButton } from '@/components/kit/dialogs/DialogButton';
import { dialogLook } from '@/components/kit/dialogs/dialogLook';
import { useTold } from '@/components/kit/LiveText';
import { LoadingAnimation } from '@/components/kit/LoadingAnimation';
import { useI18nFormat } from '@/core/i18n/useI18nFormat';
import { myStyleSheet } from '@/core/style/myStyleSheet';
import type { useReconnect } from './useReconnect';

type LinkLostDialogProps = Pick<ReturnType<typeof useReconnect>, 'state' | 'reconnect' | 'backToStart'>;

/** Tells that the device is gone, and offers to look for it again or to start anew. */
export function LinkLostDialog({ state, reconnect, backToStart }: LinkLostDialogProps) {
  const { t } = useI18nFormat();
  useTold(state === 'reconnecting' ? t('login.reconnecting') : '');

  if (state === 'silent' || state === 'changed') {
    const title = t(state === 'silent' ? 'direct.silentSession' : 'login.again');
    return <BvModal title={title} animationType="none" onOKText={t('base.affirm')} onOK={backToStart} />;
  }
  return (
    <BvModal
      visible={state !== 'hidden'}
      title={t('login.connectFail')}
      animationType="none"
      footer={
        <View style={styles.buttons}>
          <DialogButton text={t('login.backHome')} color={dialogLook.cancelColor} onPress={backToStart} />
          <View style={styles.divider} />
          {state === 'reconnecting' ? (
            <View role="status" accessibilityLiveRegion="polite" style={styles.busy}>
              <LoadingAnimation loadStyle={styles.sign} text={t('login.reconnecting')} />
            </View>
          ) : (
            <DialogButton text={t('login.reconnect')} color={dialogLook.sensitiveColor} onPress={reconnect} />
          )}
        </View>
      }
    />
  );
}

const styles = myStyleSheet.create({
  buttons: { width: '100%', flexDirection: 'row', borderTopWidth: 1, borderColor: dialogLook.lineColor },
  divider: { width: 1, backgroundColor: dialogLook.lineColor },
  busy: { flex: 1, justifyContent: 'center', paddingHorizontal: 8 },
  sign: { width: 20, height: 20 },
});
