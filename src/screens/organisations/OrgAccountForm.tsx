import { useRef, useState } from 'react';
import { UserRole } from '@/api/apiConstants';
import { createOnce, type Unanswered } from '@/api/createOnce';
import {
  addOrgAccount,
  editOrgAccount,
  getAccountTypes,
  getOrgDetail,
  type OrgAccountForm as Sent,
} from '@/api/orgApi';
import { patience } from '@/api/patience';
import { checkEmail } from '@/components/forms/checkEmail';
import type { FormFieldOption, FormRecord } from '@/components/forms/formFieldOption';
import { OptionsForm } from '@/components/forms/OptionsForm';
import { sizedName } from '@/components/forms/sizedName';
import { usePageTitle } from '@/components/header/usePageTitle';
import { StateView } from '@/components/state/StateView';
import { useFetched } from '@/core/fetch/useFetched';
import { useSubmit } from '@/core/fetch/useSubmit';
import { useI18nFormat } from '@/core/i18n/useI18nFormat';
import { usePageParams } from '@/core/navigation/usePageParams';
import { updateRefreshOrgDetail } from '@/core/store/slices/orgSlice';
import { useStoreDispatch } from '@/core/store/store';
import { showToast } from '@/core/toast/Toast';
import { textField } from './textField';
import { useCloseWhenMade } from './useCloseWhenMade';

/** Roles that see only what they are given. */
const limitedRoles: string[] = [UserRole.ordinary, UserRole.visitor];

const keysOf = (ranges: { key: string }[] | null | undefined) => (ranges ?? []).map(({ key }) => key);

/** Adds an account to an organisation, or changes one. */
export default function OrgAccountForm() {
  const { t } = useI18nFormat();
  const dispatch = useStoreDispatch();
  const { orgId, accountId } = usePageParams('account/new');
  const [edited, setEdited] = useState<FormRecord>();
  const [isBusy, run] = useSubmit();
  const unanswered = useRef<Unanswered<string>>({});
  const [isMade, close] = useCloseWhenMade();
  const stored = useFetched(
    `${orgId} ${accountId}`,
    async () => {
      const [types, org] = await Promise.all([getAccountTypes(), accountId ? getOrgDetail(orgId) : undefined]);
      return { types, account: org?.orgAccountList?.find(({ id }) => id === accountId) };
    },
    { asksOnce: true, isEmpty: ({ account }) => !!accountId && !account },
  );
  usePageTitle(t(accountId ? 'account.edit' : 'account.new'));

  const account = stored.value?.account;
  const value: FormRecord = edited ?? {
    name: account?.name,
    email: account?.email,
    role: account?.userRole,
    jurisdiction: {
      orgRanges: keysOf(account?.orgRanges),
      orgStationRanges: account?.stationRanges?.flatMap(({ stationList }) => keysOf(stationList)) ?? [],
    },
  };
  const isLimited = limitedRoles.includes(value.role);

  const options: FormFieldOption[] = [
    textField(t, 'name', 'orgDetail.accountName', sizedName('orgDetail.accountNameEmpty', 'orgDetail.accountNameRule')),
    { ...textField(t, 'email', 'login.email', checkEmail), keyboardType: 'email-address' },
    {
      ...textField(t, 'role', 'orgDetail.role'),
      type: 'pick',
      options: stored.value?.types.map(({ key, value: text }) => ({ value: key, text })),
    },
    { ...textField(t, 'jurisdiction', 'orgDetail.jurisdiction'), type: 'jurisdiction', isShown: isLimited },
  ];

  const add = (body: Sent) =>
    createOnce(unanswered.current, body.email, {
      named: async (email) =>
        (await getOrgDetail(orgId, patience))?.orgAccountList
          ?.filter((other) => other.email?.toLowerCase() === email.toLowerCase())
          .map(({ id }) => id),
      add: async () => {
        await addOrgAccount(body, { orgId });
        return ''; // Nobody asks for its id.
      },
      edit: (id) => {
        const email = unanswered.current.current?.name ?? body.email;
        return editOrgAccount({ ...body, email, newEmail: body.email }, { orgId, accountId: id });
      },
    });

  const save = async ({ name, email, role, jurisdiction }: FormRecord) => {
    const { orgRanges, orgStationRanges: stations } = jurisdiction;
    if (isLimited && !orgRanges.length && !stations.length) {
      showToast(t('org.notice.selectRange'));
      return;
    }
    const body = { name, userRole: role, orgRanges, stations };
    await run(async (signal) => {
      if (account) {
        await editOrgAccount({ ...body, email: account.email, newEmail: email }, { orgId, accountId: account.id });
      } else await add({ ...body, email });
      close();
      showToast({ title: t(account ? 'base.editSuccess' : 'base.createdSuccess'), type: 'success', duration: 3000 });
      // The page beneath was read before the change.
      if (signal.aborted) dispatch(updateRefreshOrgDetail(true));
    });
  };

  return (
    <StateView of={stored}>
      {() => (
        <OptionsForm
          layout="full-page"
          options={options}
          value={value}
          onChange={setEdited}
          onConfirm={save}
          disabled={isBusy || isMade}
          loading={isBusy}
        />
      )}
    </StateView>
  );
}
