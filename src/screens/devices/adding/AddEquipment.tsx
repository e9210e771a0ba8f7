import { useNavigation } from '@react-navigation/native';
import { useLayoutEffect, useState } from 'react';
import { Text, View } from 'react-native';
import { isSnExist, scanDevice } from '@/api/deviceApi';
import { stationDevices } from '@/components/devices/stationDevices';
import type { FormRecord } from '@/components/forms/formFieldOption';
import { OptionsForm } from '@/components/forms/OptionsForm';
import { BackButton } from '@/components/header/BackButton';
import { useSubmit } from '@/core/fetch/useSubmit';
import { useI18nFormat } from '@/core/i18n/useI18nFormat';
import type { PendingDeviceEntry } from '@/core/navigation/params/station';
import { navigate } from '@/core/navigation/rootNavigation';
import { usePageParams } from '@/core/navigation/usePageParams';
import { mayPress } from '@/core/session/pressGuard';
import { myStyleSheet } from '@/core/style/myStyleSheet';
import { showToast } from '@/core/toast/Toast';
import type { ScanKind } from '@/device/identity/deviceSnRules';
import { ink } from '@/theme/ink';
import { DeviceLabel } from '@/theme/pictures/DeviceLabel';
import { newSerialProblem } from './deviceProblems';
import { pendingDevices } from './pendingDevices';
import { renewed } from './renewed';
import { scanField } from './scanField';
import { showDevices } from './showDevices';
import { useDeviceFields } from './useDeviceFields';
import { withLabel } from './withLabel';
import { withoutBlanks } from './withoutBlanks';

/** Takes the numbers on a device's label; the cloud then tells whether the device can join the station. */
function AddEquipment() {
  const { t } = useI18nFormat();
  const navigation = useNavigation();
  const { stationId, from, deviceNum = 0, type = '', sn = '', code = '' } = usePageParams('/station/device/add');
  const [value, setValue] = useState<FormRecord>({ sn, code, deviceName: '', meterType: '' });
  const [isBusy, run] = useSubmit();
  const fields = useDeviceFields();
  const isCharger = type === 'CHARGING_STATION';
  const isDatalogger = type === 'CAPTURE_RODS';

  useLayoutEffect(() => {
    const goBack = () => mayPress() && showDevices({ from, stationId });
    navigation.setOptions({ headerLeft: () => <BackButton onPress={goBack} /> });
  }, [navigation, from, stationId]);

  const scan = async (fieldName: Parameters<typeof scanField>[0]) => {
    const text = await scanField(fieldName);
    if (text) setValue((typed) => (fieldName === 'checkCode' ? { ...typed, code: text } : withLabel(typed, text)));
  };

  const options = [
    fields.sn(
      (typed) => newSerialProblem(typed, type as ScanKind | ''),
      () => void scan(isDatalogger ? 'SNandCode' : 'SN'),
    ),
    { ...fields.code(isDatalogger ? undefined : () => void scan('checkCode')), isShown: !isCharger },
    fields.deviceName(),
    { ...fields.meterType(), isShown: type === 'SMART_DEVICE_METER' },
  ];

  const confirm = async ({ sn: serial, code: typedCode, deviceName, meterType }: FormRecord) => {
    const device = { stationId, sn: serial, code: isCharger ? '' : typedCode, deviceName, meterType };
    let deviceList: PendingDeviceEntry[] | undefined;
    let isThere = false;
    const isDone = await run(async () => {
      if (await isSnExist({ sn: device.sn, code: device.code })) {
        deviceList = pendingDevices(device, await scanDevice({ addSns: device.sn, stationId }), deviceNum);
      } else {
        isThere = (await stationDevices(stationId)).some((present) => present.sn === device.sn);
      }
    });
    if (!isDone) return;
    if (deviceList) navigate('/station/device/addList', { stationId, from, deviceList });
    else showToast({ title: t(isThere ? 'device.snExists' : 'device.cannotAdd'), type: 'error' });
  };

  return (
    <OptionsForm
      before={
        !isCharger &&
        !isDatalogger && (
          <View style={styles.label}>
            <Text role="heading" style={styles.heading}>
              {t('device.scanCode')}
            </Text>
            <DeviceLabel />
          </View>
        )
      }
      options={options}
      value={value}
      onChange={(typed) => setValue(withoutBlanks(typed))}
      btnText={t('confirm')}
      action="device_add"
      loading={isBusy}
      onConfirm={confirm}
    />
  );
}

export default renewed(AddEquipment);

const styles = myStyleSheet.create({
  label: { gap: 16, marginTop: 16 },
  heading: { fontSize: 16, lineHeight: 24, fontWeight: 'bold', color: ink.strong },
});
