import type { FormFieldOption, FormRecord } from '@/components/forms/formFieldOption';
import { useI18nFormat } from '@/core/i18n/useI18nFormat';
import { readFields, writeFields } from '@/device/link/fields';
import { networkFields } from '@/device/link/networkFields';
import { byteText, readableText } from '@/device/protocol/byteText';
import { NetworkForm } from './NetworkForm';
import { useNetworkPageParams } from './useNetworkPageParams';

const leastLength = 8;
/** In bytes, as many as the registers hold. */
const mostBytes = 40;

const textOf = (value: unknown) => String(value ?? '').replace(/\0/g, '');

/** The Wi-Fi network that a datalogger joins. */
export default function WifiSetting() {
  const { t } = useI18nFormat();
  const params = useNetworkPageParams();
  const fields = networkFields(params);

  const read = async (signal: AbortSignal) => {
    const held = await readFields([fields.name, fields.password], { signal });
    // By the time somebody opens the list, the device has heard what is around it.
    void writeFields({ [fields.startScan]: 1 }, { signal });
    const heldPassword = textOf(held[fields.password]);
    return { name: textOf(held[fields.name]), password: readableText(heldPassword), heldPassword };
  };

  const problemOf = (password = '') => {
    if (!password) return t('login.pwdEmpty');
    if (password.length < leastLength) return t('captureRods.wifiPasswordRule');
    return byteText(password).length > mostBytes && t('directConnection.WiFiSetting.passwordTooLong');
  };
  const common = { isShown: true, isRequired: true, showRequired: false, requiredWidth: 0 };
  const optionsOf = ({ name }: FormRecord): FormFieldOption[] => [
    { ...common, key: 'name', title: t('WiFi'), type: 'wifiList', displayText: readableText(name) },
    { ...common, key: 'password', title: t('login.password'), type: 'password', verify: problemOf },
  ];

  return (
    <NetworkForm
      params={params}
      read={read}
      optionsOf={optionsOf}
      valuesOf={({ name, password, heldPassword }) => ({
        [fields.name]: name,
        // What was not changed goes back byte by byte.
        [fields.password]: password === readableText(heldPassword) ? heldPassword : byteText(password),
      })}
    />
  );
}
