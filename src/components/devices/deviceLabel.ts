import { i18nFormat } from '@/core/i18n/i18nCore';

interface Named {
  sn?: string;
  name?: string | null;
  deviceType?: string;
}

/** Tells a device from all others: by name and serial number. A generator has only the number of its inverter. */
export function deviceLabel({ sn = '', name, deviceType }: Named): string {
  const isGenerator = deviceType === 'DIESEL_GENERATOR';
  if (name && isGenerator) return name;
  const title = isGenerator ? i18nFormat('device.dieselGenerator') : name;
  return [title !== sn && title, sn].filter(Boolean).join(' · ');
}
