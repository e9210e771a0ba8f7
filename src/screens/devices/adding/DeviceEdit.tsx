import { useNavigation } from '@react-navigation/native';
import { useRef, useState } from 'react';
import { Text } from 'react-native';
import { DistributorEditDevice, OwnerEditDevice } from '@/api/deviceApi';
import { ValueRows } from '@/components/cards/ValueRows';
import { BodyWithFooter } from '@/components/forms/BodyWithFooter';
import type { FormRecord } from '@/components/forms/formFieldOption';
import { OptionsForm, type OptionsFormHandle } from '@/components/forms/OptionsForm';
import { Card } from '@/components/kit/Card';
import { layoutStyles } from '@/components/kit/layoutStyles';
import { useSubmit } from '@/core/fetch/useSubmit';
import { useI18nFormat } from '@/core/i18n/useI18nFormat';
import { usePageParams } from '@/core/navigation/usePageParams';
import { useStore } from '@/core/store/store';
import { myStyleSheet } from '@/core/style/myStyleSheet';
import { showToast } from '@/core/toast/Toast';
import { getDeviceTypeBySn } from '@/device/identity/deviceSnRules';
import { ink } from '@/theme/ink';
import { ChangeFooter } from './ChangeFooter';
import { renewed } from './renewed';
import { useDeviceFields } from './useDeviceFields';

/** Renames a device of a station; a meter may also get another purpose. */
function DeviceEdit() {
  const { t } = useI18nFormat();
  const navigation = useNavigation();
  const { id: deviceId, name, sn = '', meterType } = usePageParams('/station/device/edit');
  const { userType } = useStore(({ app }) => app.appUserInfo);
  const fields = useDeviceFields();
  const [value, setValue] = useState<FormRecord>({ deviceName: name, meterType });
  const [isBusy, run] = useSubmit();
  const form = useRef<OptionsFormHandle>(null);
  const isMeter = getDeviceTypeBySn(sn) === 'SMART_DEVICE_METER';

  const confirm = async () => {
    if (form.current?.verifyForm() !== false) return;
    const edit = userType === 'OWNER' ? OwnerEditDevice : DistributorEditDevice;
    const isDone = await run(async () => {
      await edit({ deviceId, deviceName: value.deviceName, ...(isMeter && { meterType: value.meterType }) });
      showToast({ title: t('base.editSuccess'), type: 'success' });
    });
    if (isDone) navigation.goBack();
  };

  return (
    <BodyWithFooter footer={<ChangeFooter isBusy={isBusy} action="device_edit" onConfirm={() => void confirm()} />}>
      <Card containerStyle={layoutStyles.container} contentStyle={styles.present}>
        <Text role="heading" style={styles.title}>
          {t('device.editBefore')}
        </Text>
        <ValueRows
          rows={[
            { label: t('base.SN'), value: sn },
            { label: t('device.deviceName'), value: name },
          ]}
        />
      </Card>
      <Card containerStyle={layoutStyles.root} contentStyle={layoutStyles.content}>
        <OptionsForm
          ref={form}
          pure
          title={t('device.editAfter')}
          options={[
            { ...fields.deviceName('device.newDeviceName'), showRequired: false, requiredWidth: 0 },
            { ...fields.meterType(), isShown: isMeter, showRequired: false, requiredWidth: 0 },
          ]}
          value={value}
          onChange={setValue}
          disabled={isBusy}
        />
      </Card>
    </BodyWithFooter>
  );
}

export default renewed(DeviceEdit);

const styles = myStyleSheet.create({
  // The last row brings the rest of the room along.
  present: { paddingBottom: 4 },
  title: { fontSize: 16, lineHeight: 24, fontWeight: 'bold', color: ink.strong },
});
