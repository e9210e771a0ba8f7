import { useState } from 'react';
import { defaultCountry, getDateFormat, setCustomSetting } from '@/api/accountApi';
import type { FormFieldOption, FormRecord } from '@/components/forms/formFieldOption';
import { useFetched } from '@/core/fetch/useFetched';
import { useSubmit } from '@/core/fetch/useSubmit';
import { useI18nFormat } from '@/core/i18n/useI18nFormat';
import { store } from '@/core/store/store';
import { fetchUserSetting } from './enterHome';
import { keepDateFormat, keepUserDetail } from './openHome';

async function fetchSetting(signal: AbortSignal): Promise<FormRecord> {
  const setting = await fetchUserSetting();
  if (!setting) return {};
  // What comes after the page was left may be older than what was saved since.
  if (!signal.aborted) keepDateFormat(setting.dateFormat);
  return {
    region: { text: setting.regionName, value: setting.region },
    timeZone: { text: setting.timeZoneName, value: setting.timeZone },
    dateFormat: setting.dateFormat,
  };
}

/** The user's country, time zone and date format, as a form shows, changes and saves them. */
export function useUserSetting() {
  const { t } = useI18nFormat();
  // What was chosen on another page is not to be changed by what the server still holds.
  const stored = useFetched(
    'setting',
    async (signal) => {
      const [setting, formats] = await Promise.all([fetchSetting(signal), getDateFormat()]);
      return { setting, formats };
    },
    { isEmpty: () => false, asksOnce: true },
  );
  const [edited, setEdited] = useState<FormRecord>({});
  const [isBusy, run] = useSubmit();
  const value: FormRecord = { ...stored.value?.setting, ...edited };

  const change = (next: FormRecord) => {
    const { region } = next;
    if (region === value.region) {
      setEdited(next);
      return;
    }
    // A country brings its usual time zone along.
    void run(async () => {
      const { timezone, timezoneKey } = await defaultCountry(region.value.split('.')[3]);
      setEdited({ ...next, timeZone: { text: timezone, value: timezoneKey } });
    });
  };

  const save = () =>
    run(async () => {
      const { region, timeZone, dateFormat } = value;
      await setCustomSetting({
        businessId: 'user.setting',
        businessBodys: { region: region.value, timeZone: timeZone.value, dateFormat },
      });
      // The next start reads it from the user's detail.
      await keepUserDetail({ ...store.getState().app.appUserInfo, dateType: dateFormat });
    });

  const field = { isShown: true, isRequired: true };
  const options: FormFieldOption[] = [
    { ...field, key: 'region', type: 'region', title: t('setting.country') },
    { ...field, key: 'timeZone', type: 'time-zone', title: t('overView.timeZone') },
    {
      ...field,
      key: 'dateFormat',
      type: 'pick',
      title: t('setting.dateType'),
      options: stored.value?.formats.map(({ k, v }) => ({ text: v, value: k })),
    },
  ];

  return { stored, value, options, change, save, isBusy };
}
