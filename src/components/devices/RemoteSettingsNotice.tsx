import { useI18nFormat } from '@/core/i18n/useI18nFormat';
import { myStyleSheet } from '@/core/style/myStyleSheet';
import { RemindModal } from '../kit/dialogs/RemindModal';
import { LoadingOverlay } from '../kit/LoadingOverlay';
import type { useRemoteSettings } from './useRemoteSettings';

type Remote = Pick<ReturnType<typeof useRemoteSettings>, 'isAsking' | 'isSilent' | 'dismiss'>;

/** Tells that a device is asked before its parameters open, and when it does not answer. */
export function RemoteSettingsNotice({ isAsking, isSilent, dismiss }: Remote) {
  const { t } = useI18nFormat();
  return (
    <>
      {isAsking && <LoadingOverlay maskStyle={myStyleSheet.absoluteFillObject} />}
      <RemindModal
        visible={isSilent}
        title={t('remind')}
        content={t('paramsController.emptyInfo')}
        onBackdropPress={dismiss}
      />
    </>
  );
}
