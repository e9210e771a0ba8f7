import { useState } from 'react';
import { View } from 'react-native';
import { NextArrow } from '@/components/kit/rowParts';
import { useFetched } from '@/core/fetch/useFetched';
import { useLatest } from '@/core/fetch/useLatest';
import { useSubmit } from '@/core/fetch/useSubmit';
import { useI18nFormat } from '@/core/i18n/useI18nFormat';
import { openForResult } from '@/core/navigation/answers';
import { showToast } from '@/core/toast/Toast';
import type { OrgVO } from '@/v1/api/types';
import { getCorporateInfo, updateCorporateInfo } from '@/v1/api/userApiV1';
import { useRoleType, useSessionV1 } from '@/v1/core/session';
import { FormInput } from '@/v1/kit/FormInput';
import { PageV1 } from '@/v1/kit/PageV1';
import { TButtonV1 } from '@/v1/kit/TButtonV1';

/** The record of the user's organisation, of which name, country and address can be changed. */
export default function CorporateInfo() {
  const { t } = useI18nFormat();
  const { user, ...session } = useSessionV1();
  const { mayChange } = useRoleType();
  const isFull = session.isFull && mayChange;
  const { orgId: id } = user;
  const record = useFetched(id === undefined ? null : String(id), () => getCorporateInfo({ id }));
  const latest = useLatest(() => record.value);
  const [changes, setChanges] = useState<OrgVO>({});
  /** What was saved, until the record has been read again. */
  const [saved, setSaved] = useState<{ organisation: OrgVO; before: unknown }>();
  const [isBusy, submit] = useSubmit();
  const organisation = { ...(saved?.before === record.value ? saved?.organisation : record.value), ...changes };
  const change = (fields: OrgVO) => setChanges((before) => ({ ...before, ...fields }));

  const chooseCountry = async () => {
    const answer = await openForResult('/pages/settings/countrySelect', { countryId: organisation.countryId });
    if (answer) change(answer);
  };

  const save = () =>
    submit(async () => {
      // The whole record goes back: what others have changed meanwhile stays.
      const present = await getCorporateInfo({ id });
      if (!present) throw new Error('There is no record to change');
      await updateCorporateInfo({ ...present, ...changes });
      showToast({ title: t('saveSuccess'), duration: 1500 });
      // Sent again, they would undo what others change from now on.
      setChanges({});
      setSaved({ organisation: { ...present, ...changes }, before: latest() });
      void record.reload();
    });

  const field = (name: 'contactName' | 'name' | 'contactEmail' | 'detailAddress' | 'distributorCode') => ({
    value: organisation[name] ?? '',
    onChange: (text: string) => change({ [name]: text }),
  });
  const country = { labelText: t('countryOrRegion'), value: organisation.countryName, placeholder: t('selectPlease') };

  return (
    <PageV1
      of={record}
      isBusy={isBusy}
      foot={isFull && record.value && <TButtonV1 title={t('confirm')} loading={isBusy} onPress={save} />}
    >
      {() => (
        <View>
          <FormInput {...field('contactName')} labelText={t('companyContacts')} disabled />
          <FormInput {...field('name')} labelText={t('companyName')} disabled={!isFull} />
          <FormInput {...field('contactEmail')} labelText={t('companyEmail')} disabled />
          {isFull ? (
            <FormInput {...country} onPress={chooseCountry} rightIcon={() => <NextArrow />} />
          ) : (
            <FormInput {...country} disabled />
          )}
          <FormInput {...field('detailAddress')} labelText={t('address')} disabled={!isFull} />
          <FormInput {...field('distributorCode')} labelText={t('distributorCode')} disabled />
        </View>
      )}
    </PageV1>
  );
}
