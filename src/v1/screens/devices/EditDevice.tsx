import { useState } from 'react';
import { mayHaveArrived } from '@/api/CloudError';
import { useSubmit } from '@/core/fetch/useSubmit';
import { useI18nFormat } from '@/core/i18n/useI18nFormat';
import { answerOpener } from '@/core/navigation/answers';
import { usePageParams } from '@/core/navigation/usePageParams';
import { showToast } from '@/core/toast/Toast';
import { editDevice } from '@/v1/api/device';
import { useRoleType } from '@/v1/core/session';
import { InstallPosition } from '@/v1/devices/InstallPosition';
import { judgeIsQMK } from '@/v1/devices/judgeIsQMK';
import { FormInput } from '@/v1/kit/FormInput';
import { FormPageV1 } from '@/v1/kit/FormPageV1';
import { tell } from '@/v1/kit/questions';
import { TButtonV1 } from '@/v1/kit/TButtonV1';

/** The name of a device and, of a smart meter, where it measures. */
export default function EditDevice() {
  const { t } = useI18nFormat();
  const { id, deviceId = id, deviceSn, ...before } = usePageParams('/pages/station/edit/editDevice').deviceInfo;
  const { isDemoUser } = useRoleType();
  const [deviceName = '', setName] = useState(before.deviceName);
  const [place, setPlace] = useState(before.installPosition);
  const [isBusy, submit] = useSubmit();

  const isMeter = judgeIsQMK(deviceSn);
  const isChanged = deviceName !== before.deviceName || (isMeter && place !== before.installPosition);
  // What was sent without an answer may hold, and can then be set back.
  const [isUnsure, setUnsure] = useState(false);
  const isReady = !!deviceName && (!isMeter || !!place) && (isChanged || isUnsure);

  const save = async () => {
    if (isDemoUser) return tell(t('remind'), t('noAuthor'));
    const isDone = await submit(async () => {
      await editDevice({ id: deviceId, deviceName, ...(isMeter && { installPosition: place ?? undefined }) }).catch(
        (failure) => {
          if (mayHaveArrived(failure)) setUnsure(true);
          throw failure;
        },
      );
      showToast({ title: t('saveSuccess'), type: 'success' });
    });
    if (isDone) answerOpener({ isRefresh: true });
  };

  return (
    <FormPageV1
      isBusy={isBusy}
      foot={<TButtonV1 title={t('save')} disabled={!isReady} loading={isBusy} onPress={save} />}
    >
      <FormInput
        labelText={t('deviceName')}
        placeholder="--"
        clearable
        value={deviceName}
        errMessage={deviceName ? '' : t('deviceNameNotEmpty')}
        onChange={setName}
      />
      {isMeter && (
        <InstallPosition value={place} errMessage={place ? '' : t('installPositionNotEmpty')} onChange={setPlace} />
      )}
    </FormPageV1>
  );
}
