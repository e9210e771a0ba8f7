import { useState } from 'react';
import { Text, View } from 'react-native';
import { CustomIcon } from '@/components/icons/CustomIcon';
import { useSubmit } from '@/core/fetch/useSubmit';
import { useI18nFormat } from '@/core/i18n/useI18nFormat';
import { answerOpener } from '@/core/navigation/answers';
import { usePageParams } from '@/core/navigation/usePageParams';
import { myStyleSheet } from '@/core/style/myStyleSheet';
import { showToast } from '@/core/toast/Toast';
import { editDevice } from '@/v1/api/device';
import { themeV1 } from '@/v1/brand/themeV1';
import { useRoleType } from '@/v1/core/session';
import { installPositions } from '@/v1/devices/deviceCodes';
import { judgeIsQMK } from '@/v1/devices/judgeIsQMK';
import { FormInput } from '@/v1/kit/FormInput';
import { FormPageV1 } from '@/v1/kit/FormPageV1';
import { choose, tell } from '@/v1/kit/questions';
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
  const position = installPositions.find((each) => each.id === place);
  const isChanged = deviceName !== before.deviceName || (isMeter && place !== before.installPosition);
  const isReady = !!deviceName && (!isMeter || !!position) && isChanged;

  const choosePosition = async () => {
    const options = installPositions.map((each) => ({ id: each.id, name: t(each.name), desc: t(each.desc) }));
    const chosen = await choose(options, (option) => option.id === place);
    if (chosen) setPlace(chosen.id);
  };
  const save = async () => {
    if (isDemoUser) return tell(t('remind'), t('noAuthor'));
    const isDone = await submit(async () => {
      await editDevice({ id: deviceId, deviceName, ...(isMeter && { installPosition: position?.id }) });
      showToast({ title: t('saveSuccess'), type: 'success' });
    });
    if (isDone) answerOpener({ isRefresh: true });
  };

  return (
    <FormPageV1 foot={<TButtonV1 title={t('save')} disabled={!isReady} loading={isBusy} onPress={save} />}>
      <FormInput
        labelText={t('deviceName')}
        placeholder="--"
        clearable
        value={deviceName}
        errMessage={deviceName ? '' : t('deviceNameNotEmpty')}
        onChange={setName}
      />
      {isMeter && (
        <View>
          <FormInput
            labelText={t('installPosition')}
            placeholder={t('selectPlease')}
            value={position && t(position.name)}
            errMessage={position ? '' : t('installPositionNotEmpty')}
            rightIcon={() => <CustomIcon name="icon_app_arrow-down_16" size={16} color={themeV1.iconColor} />}
            onPress={choosePosition}
          />
          {position && <Text style={styles.description}>{t(position.desc)}</Text>}
        </View>
      )}
    </FormPageV1>
  );
}

const styles = myStyleSheet.create({
  // In the room that the field keeps for its message.
  description: { marginTop: -14, fontSize: 12, lineHeight: 18, color: themeV1.fontSecondary },
});
