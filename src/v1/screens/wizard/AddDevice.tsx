import { useState } from 'react';
import { View } from 'react-native';
import { useOnBackPress } from '@/components/header/useOnBackPress';
import { CustomIcon } from '@/components/icons/CustomIcon';
import { useSubmit } from '@/core/fetch/useSubmit';
import { typedCode } from '@/core/format/typedCode';
import { useI18nFormat } from '@/core/i18n/useI18nFormat';
import { openForResult, useAnswer } from '@/core/navigation/answers';
import { navigate } from '@/core/navigation/rootNavigation';
import { noDevice } from '@/core/store/slices/siteWizardSlice';
import { checkSNAndCheckCode, getDeviceListBySN } from '@/v1/api/device';
import { getStationListV1 } from '@/v1/api/station';
import { themeV1 } from '@/v1/brand/themeV1';
import type { FieldRules } from '@/v1/core/checkFormValue';
import { useForm } from '@/v1/core/useForm';
import { InstallPosition } from '@/v1/devices/InstallPosition';
import { judgeIsQMK } from '@/v1/devices/judgeIsQMK';
import { FormInput } from '@/v1/kit/FormInput';
import { FormPageV1 } from '@/v1/kit/FormPageV1';
import { TButtonV1 } from '@/v1/kit/TButtonV1';
import { changeRun, presentRun } from '@/v1/wizard/run';
import { hasArrived } from '@/v1/wizard/sentOnce';
import { useBinding } from '@/v1/wizard/useBinding';
import { CodeHelp } from './CodeHelp';

const fields = ['deviceSn', 'deviceCheckCode', 'deviceName'] as const;
const filled = [{ required: true, message: 'notEmpty' }] as const;
const rules: FieldRules<(typeof fields)[number]> = { deviceSn: filled, deviceCheckCode: filled, deviceName: filled };

const stay = () => {};

/** Takes the serial number and check code of a device, and leads on to its station. */
export default function AddDevice() {
  const { t } = useI18nFormat();
  const form = useForm(fields, () => rules);
  const [position, setPosition] = useState<number>();
  const [isChecking, run] = useSubmit();
  const [isBinding, bind] = useBinding();
  const isBusy = isChecking || isBinding;
  useOnBackPress(isBusy ? stay : undefined);

  const { deviceSn = '', deviceCheckCode = '', deviceName = '' } = form.values;
  const isMeter = deviceSn.length === 16 && judgeIsQMK(deviceSn);

  useAnswer<boolean>('isRefresh', () => {
    form.change({ deviceSn: undefined, deviceCheckCode: undefined, deviceName: undefined });
    setPosition(undefined);
  });

  const codeField = (name: 'deviceSn' | 'deviceCheckCode') => ({
    ...form.input(name),
    onChange: (text: string) => form.change({ [name]: typedCode(text) }),
  });
  const scan = async () => {
    const { scanResult = '' } = (await openForResult('/pages/siteWizard/qrcode')) ?? {};
    // Its length tells which of the codes it is.
    if (scanResult.length === 16) form.change({ deviceSn: scanResult });
    if (scanResult.length === 6) form.change({ deviceCheckCode: scanResult });
  };
  const scanButton = (title: string) => () => (
    <CustomIcon
      name="icon_app_scan_24"
      color={themeV1.buttonColor}
      aria-label={`${t('scan')}: ${title}`}
      onPress={scan}
    />
  );

  /** Whether other devices belong to this one, which may be added with it. */
  const check = async (): Promise<boolean> => {
    // It is no longer free once it has arrived.
    if (!(await hasArrived(deviceSn))) await checkSNAndCheckCode({ sn: deviceSn, checkCode: deviceCheckCode });
    return !!(await getDeviceListBySN({ sn: deviceSn }))?.hasRelate;
  };

  const confirm = async () => {
    let hasRelated = false;
    const isRight = await run(async () => {
      hasRelated = await check();
      changeRun({
        deviceInfo: { deviceSn, deviceCheckCode, deviceName, installPosition: (isMeter && position) || '' },
        smartDeviceInfo: noDevice,
        subDeviceList: [],
      });
      if (presentRun().addType !== 'addDevice') return;
      const stations = await getStationListV1({ pageNum: 1, pageSize: 10 }).catch(() => undefined);
      changeRun({ stationInfo: {}, isEmptyStation: stations?.content.length === 0 });
    });
    if (!isRight) return;
    if (hasRelated) navigate('/pages/siteWizard/batchAddDevices', { querySn: deviceSn });
    else await bind();
  };

  return (
    <FormPageV1
      isBusy={isBusy}
      foot={
        <TButtonV1
          title={t('sure')}
          loading={isBusy}
          disabled={!form.isReady || (isMeter && !position)}
          onPress={confirm}
        />
      }
    >
      <CodeHelp />
      <View>
        <FormInput
          labelText={t('serialNumber')}
          isRequired
          {...codeField('deviceSn')}
          autoCapitalize="characters"
          rightIcon={scanButton(t('serialNumber'))}
        />
        <FormInput
          labelText={t('checkCode')}
          isRequired
          {...codeField('deviceCheckCode')}
          rightIcon={scanButton(t('checkCode'))}
        />
        <FormInput labelText={t('deviceName')} isRequired {...form.input('deviceName')} />
        {isMeter && <InstallPosition value={position} onChange={setPosition} />}
      </View>
    </FormPageV1>
  );
}
