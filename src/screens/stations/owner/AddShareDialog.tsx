import { useState } from 'react';
import { Text, TextInput } from 'react-native';
import type { useChangeOnce } from '@/api/changeOnce';
import { insertStationShare, queryStationSharesSub } from '@/api/ownerStationApi';
import { BvModal } from '@/components/kit/dialogs/BvModal';
import { LiveText } from '@/components/kit/LiveText';
import { useSubmit } from '@/core/fetch/useSubmit';
import { isEmail } from '@/core/format/inputValidators';
import { useI18nFormat } from '@/core/i18n/useI18nFormat';
import { useStore } from '@/core/store/store';
import { myStyleSheet } from '@/core/style/myStyleSheet';
import { showToast } from '@/core/toast/Toast';
import type { TextKey } from '@/i18n/dictionary';
import appTheme from '@/theme/appTheme';
import { ink } from '@/theme/ink';

interface AddShareDialogProps {
  stationId: string;
  /** Of the page: the next dialog knows of an answer that was lost in this one. */
  change: ReturnType<typeof useChangeOnce>;
  onShared: () => void;
  onClose: () => void;
}

/** Shares a station with the account of an e-mail address. */
export function AddShareDialog({ stationId, change, onShared, onClose }: AddShareDialogProps) {
  const { t } = useI18nFormat();
  const { account, userId = '' } = useStore(({ app }) => app.appUserInfo);
  const [email, setEmail] = useState('');
  const [told, setTold] = useState<TextKey>();
  const [isBusy, run] = useSubmit();
  const errorOf = (address: string): TextKey | undefined => {
    if (!isEmail(address)) return 'stationShare.errorEmail';
    return address.toUpperCase() === account?.toUpperCase() ? 'share.cannotShareWithYourself' : undefined;
  };

  const share = async () => {
    const error = errorOf(email);
    setTold(error);
    if (error || isBusy) return;
    let isClosed: AbortSignal | undefined;
    await run(async (signal) => {
      isClosed = signal;
      await change(
        () => insertStationShare({ stationId, email, fromUserId: userId }),
        async () =>
          (await queryStationSharesSub({ stationId })).some(
            (share) => share.account?.toLowerCase() === email.toLowerCase(),
          ),
      );
      showToast({ title: t('shareSuccess'), type: 'success' });
      onShared();
    });
    // By now another one may be open.
    if (!isClosed?.aborted) onClose();
  };

  return (
    <BvModal
      animationType="fade"
      title={t('stationShare.addShare')}
      containerBodyStyle={styles.body}
      onCancel={onClose}
      onOK={() => void share()}
      onOKText={t('share')}
    >
      <Text style={styles.tip}>{t('stationShare.addShareTip')}</Text>
      <TextInput
        aria-label={t('login.email')}
        aria-invalid={!!told}
        placeholder={t('login.email')}
        placeholderTextColor={ink.hint}
        inputMode="email"
        autoCapitalize="none"
        autoCorrect={false}
        autoFocus
        submitBehavior="submit"
        onSubmitEditing={() => void share()}
        value={email}
        onChangeText={(text) => {
          setEmail(text);
          // A message goes with the mistake, and typing brings up none.
          if (!text || errorOf(text) !== told) setTold(undefined);
        }}
        style={styles.input}
      />
      {told && (
        <LiveText role="alert" style={styles.error}>
          {t(told)}
        </LiveText>
      )}
    </BvModal>
  );
}

const styles = myStyleSheet.create({
  body: { width: '100%', minHeight: 136, paddingHorizontal: 16, paddingBottom: 16 },
  tip: { fontSize: 14, lineHeight: 20, color: ink.normal },
  input: {
    height: 40,
    marginTop: 16,
    paddingHorizontal: 10,
    borderRadius: 8,
    fontSize: 14,
    color: ink.strong,
    backgroundColor: ink.line,
  },
  error: { marginTop: 10, fontSize: 12, lineHeight: 16, color: appTheme.errTipsColor },
});
