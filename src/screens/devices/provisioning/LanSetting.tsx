import type { FormFieldOption, FormRecord } from '@/components/forms/formFieldOption';
import { isValidIP } from '@/core/format/inputValidators';
import { useI18nFormat } from '@/core/i18n/useI18nFormat';
import { readFields } from '@/device/link/fields';
import { ByteUtil } from '@/device/protocol/ByteUtil';
import { NetworkForm } from './NetworkForm';
import { useNetworkPageParams } from './useNetworkPageParams';

const automatic = 'CaptureRodsDHCP';
const addresses = ['CaptureRodsIP', 'CaptureRodsSubnetMask', 'CaptureRodsGateway', 'CaptureRodsDNS'] as const;
const bytes = new ByteUtil();

async function read(signal: AbortSignal): Promise<FormRecord> {
  const held = await readFields([automatic, ...addresses], { signal });
  const addressOf = (value: unknown) => (value === null ? '' : bytes.numToUint8Array(Number(value), 4).join('.'));
  return {
    [automatic]: !!held[automatic],
    ...Object.fromEntries(addresses.map((name) => [name, addressOf(held[name])])),
  };
}

const valuesOf = (record: FormRecord) =>
  record[automatic]
    ? { [automatic]: 1 }
    : { [automatic]: 0, ...Object.fromEntries(addresses.map((name) => [name, bytes.ipToDecimal(record[name])])) };

/** The address of a datalogger that is connected by cable. */
export default function LanSetting() {
  const { t, i18n } = useI18nFormat();
  const params = useNetworkPageParams();
  const blank = i18n.language === 'zh' ? '' : ' ';
  const invalid = (title: string) => `${title}${blank}${t('directConnection.WiFiSetting.illegality')}`;

  const optionsOf = (record: FormRecord): FormFieldOption[] => {
    const isFixed = !record[automatic];
    const address = (key: (typeof addresses)[number], title: string, message = invalid(title)): FormFieldOption => ({
      key,
      title,
      isShown: true,
      isRequired: isFixed,
      showRequired: false,
      requiredWidth: 0,
      disabled: !isFixed,
      keyboardType: 'numbers-and-punctuation',
      verify: (text = '') => isFixed && !isValidIP(text) && message,
    });
    return [
      { key: automatic, title: t('DHCP'), type: 'switch', isShown: true, requiredWidth: 0 },
      address('CaptureRodsIP', t('realtime.rmd.addressIP'), t('directConnection.WiFiSetting.IPaddressIllegality')),
      address('CaptureRodsSubnetMask', t('captureRods.subnetMask')),
      address('CaptureRodsGateway', t('captureRods.defaultGateway')),
      address('CaptureRodsDNS', t('captureRods.DNSServer')),
    ];
  };

  return <NetworkForm params={params} read={read} optionsOf={optionsOf} valuesOf={valuesOf} />;
}
