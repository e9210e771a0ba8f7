import { useRef, useState } from 'react';
import { createOnce, type Unanswered } from '@/api/createOnce';
import { editOrgInfo, getOrgCode, newOrg, subOrgList } from '@/api/orgApi';
import { patience } from '@/api/patience';
import { checkEmail } from '@/components/forms/checkEmail';
import type { FormFieldOption, FormRecord } from '@/components/forms/formFieldOption';
import { OptionsForm } from '@/components/forms/OptionsForm';
import { sizedName } from '@/components/forms/sizedName';
import { CustomIcon } from '@/components/icons/CustomIcon';
import { useFetched } from '@/core/fetch/useFetched';
import { useSubmit } from '@/core/fetch/useSubmit';
import { useI18nFormat } from '@/core/i18n/useI18nFormat';
import { usePageParams } from '@/core/navigation/usePageParams';
import { updateRefreshOrgDetail } from '@/core/store/slices/orgSlice';
import { useStoreDispatch } from '@/core/store/store';
import { showToast } from '@/core/toast/Toast';
import appTheme from '@/theme/appTheme';
import { toBody } from './editedOrg';
import { textField } from './textField';
import { useCloseWhenMade } from './useCloseWhenMade';

/** Adds an organisation below another one. */
export default function OrgCreate() {
  const { t } = useI18nFormat();
  const dispatch = useStoreDispatch();
  const { parentOrgId, parentOrgCode } = usePageParams('org/new');
  const code = useFetched('new code', getOrgCode, { asksOnce: true });
  const [typed, setTyped] = useState<FormRecord>({});
  const unanswered = useRef<Unanswered<string>>({});
  const [isBusy, run] = useSubmit();
  const [isMade, close] = useCloseWhenMade();
  const value: FormRecord = { ...typed, parentOrgCode, orgCode: code.value };

  const options: FormFieldOption[] = [
    { ...textField(t, 'parentOrgCode', 'newOrg.parentOrgCode'), readOnly: true },
    textField(t, 'name', 'orgDetail.componyName', sizedName('orgDetail.componyNameEmpty', 'orgDetail.componyNameRule')),
    textField(t, 'contact', 'newOrg.contactName'),
    { ...textField(t, 'email', 'login.email', checkEmail), keyboardType: 'email-address' },
    textField(t, 'address', 'overView.detailAddress'),
    { ...textField(t, 'region', 'overView.country'), type: 'region' },
    {
      ...textField(t, 'orgCode', 'overView.orgCode'),
      readOnly: true,
      suffix: (
        <CustomIcon
          name="pc_reprovision"
          size={20}
          color={appTheme.buttonColor}
          aria-label={t('base.refresh')}
          onPress={code.reload}
        />
      ),
    },
  ];

  const send = (form: FormRecord) =>
    createOnce(unanswered.current, form.orgCode, {
      named: async (orgCode) => {
        const parent = await subOrgList({ orgId: parentOrgId }, patience);
        return (parent?.children ?? []).filter((org) => org.orgCode === orgCode).map(({ orgId }) => orgId);
      },
      add: async () => {
        await newOrg({ orgId: parentOrgId, params: { ...form, countryId: form.region.value } });
        return ''; // Nobody asks for its id.
      },
      edit: (orgId) => editOrgInfo({ orgId, params: toBody({ ...form, id: orgId, orgId: { value: parentOrgId } }) }),
    });

  const create = (form: FormRecord) =>
    run(async (signal) => {
      await send(form);
      close();
      showToast({ title: t('orgDetail.addOrgSuccess'), type: 'success', duration: 3000 });
      // The page beneath was read before the change.
      if (signal.aborted) dispatch(updateRefreshOrgDetail(true));
    });

  return (
    <OptionsForm
      layout="full-page"
      options={options}
      value={value}
      onChange={setTyped}
      onConfirm={create}
      disabled={isBusy || isMade}
      loading={isBusy}
    />
  );
}
