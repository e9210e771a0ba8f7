import { useNavigation } from '@react-navigation/native';
import { useEffect, useRef, useState } from 'react';
import { mayHaveArrived } from '@/api/CloudError';
import { addTriple, getDieselMasterDevice } from '@/api/deviceApi';
import { editTripleDevice, getTripleList } from '@/api/stationApi';
import type { FormRecord } from '@/components/forms/formFieldOption';
import { OptionsForm } from '@/components/forms/OptionsForm';
import { usePageTitle } from '@/components/header/usePageTitle';
import { StateView } from '@/components/state/StateView';
import { useFetched } from '@/core/fetch/useFetched';
import { useSubmit } from '@/core/fetch/useSubmit';
import { useI18nFormat } from '@/core/i18n/useI18nFormat';
import { usePageParams } from '@/core/navigation/usePageParams';
import { showToast } from '@/core/toast/Toast';
import { renewed } from './renewed';
import { showDevices } from './showDevices';
import { useDeviceFields } from './useDeviceFields';

/** Adds a diesel generator, which belongs to an inverter of the station, or renames one. */
function AddDieselGenerator() {
  const { t } = useI18nFormat();
  const navigation = useNavigation();
  const params = usePageParams('/station/device/addDg');
  const { stationId = '' } = params;
  const isNew = params.type !== 'edit';
  const masters = useFetched(
    stationId,
    async () => (isNew ? getDieselMasterDevice({ stationId }) : [params.sn ?? '']),
    { asksOnce: true, isEmpty: () => false },
  );
  const [value, setValue] = useState<FormRecord>(isNew ? {} : { deviceName: params.name, master: params.sn });
  const [isBusy, run] = useSubmit();
  const isUnclear = useRef(false);
  const fields = useDeviceFields();
  usePageTitle(isNew ? undefined : t('device.deviceEdit'));

  const hasNone = masters.value?.length === 0;
  useEffect(() => {
    if (hasNone) showToast(t('device.noEquipment'));
  }, [hasNone, t]);

  const add = async (generator: Parameters<typeof addTriple>[0]) => {
    // An earlier try may have arrived although its reply was lost. After a refusal it would be a colleague's.
    const present = isUnclear.current ? await getTripleList(stationId) : [];
    const arrived = present.find(({ dieselMasterSn }) => dieselMasterSn === generator.dieselMasterSn);
    if (!arrived) {
      await addTriple(generator).catch((failure) => {
        isUnclear.current ||= mayHaveArrived(failure);
        throw failure;
      });
    } else if (arrived.deviceName !== generator.deviceName) {
      await editTripleDevice({ ...generator, deviceId: arrived.deviceId });
    }
  };

  const confirm = async ({ deviceName, master: dieselMasterSn }: FormRecord) => {
    const generator = { stationId, deviceName, dieselMasterSn };
    const isDone = await run(() => (isNew ? add(generator) : editTripleDevice({ ...generator, deviceId: params.id })));
    if (!isDone) return;
    if (isNew) showDevices(params);
    else navigation.goBack();
  };

  return (
    <StateView of={masters}>
      {(serials) => (
        <OptionsForm
          options={[
            fields.deviceName(),
            {
              key: 'master',
              title: t('device.superiorDevice'),
              type: 'pick',
              isShown: true,
              isRequired: true,
              disabled: !isNew || !serials.length,
              options: serials.map((sn) => ({ value: sn, text: sn })),
            },
          ]}
          value={value}
          onChange={setValue}
          btnText={t('confirm')}
          action="device_add"
          loading={isBusy}
          disabled={isBusy}
          onConfirm={confirm}
        />
      )}
    </StateView>
  );
}

export default renewed(AddDieselGenerator);
