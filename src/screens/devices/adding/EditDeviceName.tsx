/*
 * Takes a waiting device's name and purpose from the route, lets the user change them in one form
 * and returns both to the page that opened it. Nothing is sent to the cloud from here.
 */
import { useState } from 'react';
import type { FormRecord } from '@/components/forms/formFieldOption';
import { OptionsForm } from '@/components/forms/OptionsForm';
import { usePageTitle } from '@/components/header/usePageTitle';
import { useI18nFormat } from '@/core/i18n/useI18nFormat';
import { useResult } from '@/core/navigation/answers';
import { usePageParams } from '@/core/navigation/usePageParams';
import { DeviceTypeValue } from '@/device/identity/deviceSnRules';
import { useDeviceFields } from './useDeviceFields';
import type { DeviceNaming } from './usePendingDevices';

/**
 * Typed for lookup by any string, so a type without an entry gives undefined and the purpose field
 * stays hidden.
 */
const looks: Record<string, { showMeterType: boolean } | undefined> = DeviceTypeValue;

/** Gives a device that waits to be added its name, and a meter its purpose. */
export default function EditDeviceName() {
  const { t } = useI18nFormat();
  const { sn, deviceName, meterType, type } = usePageParams('/station/device/editDeviceName');
  const fields = useDeviceFields();
  // The route's values only seed the form. Later edits live here until they are confirmed.
  const [value, setValue] = useState<FormRecord>({ deviceName, meterType });
  const giveBack = useResult<DeviceNaming>();
  usePageTitle(sn);

  return (
    <OptionsForm
      options={[fields.deviceName(), { ...fields.meterType(), isShown: !!looks[type ?? '']?.showMeterType }]}
      value={value}
      onChange={setValue}
      btnText={t('confirm')}
      onConfirm={({ deviceName: name, meterType: purpose }) => giveBack({ deviceName: name, meterType: purpose })}
    />
  );
}
