import { useNavigation } from '@react-navigation/native';
import { useState } from 'react';
import { UserRole, UserType } from '@/api/apiConstants';
import { deleteOrg, editOrgInfo, getOrgList, type OrgRecord } from '@/api/orgApi';
import { removeOnce } from '@/api/removeOnce';
import { checkEmail } from '@/components/forms/checkEmail';
import type { FormFieldOption, FormRecord } from '@/components/forms/formFieldOption';
import { OptionsForm } from '@/components/forms/OptionsForm';
import { sizedName } from '@/components/forms/sizedName';
import { useDatePattern } from '@/components/history/useDatePattern';
import { ConfirmModal } from '@/components/kit/dialogs/ConfirmModal';
import { useSubmit } from '@/core/fetch/useSubmit';
import { useI18nFormat } from '@/core/i18n/useI18nFormat';
import { navigate } from '@/core/navigation/rootNavigation';
import { updateRefreshOrgDetail } from '@/core/store/slices/orgSlice';
import { useStore, useStoreDispatch } from '@/core/store/store';
import { showToast } from '@/core/toast/Toast';
import { has } from '@/theme/has';
import { ink } from '@/theme/ink';
import { createTime } from './createTime';
import { toBody, toForm } from './editedOrg';
import type { orgRights } from './orgRights';
import { searchOrgs } from './searchOrgs';
import { textField } from './textField';

interface OrgInfoFormProps {
  org: OrgRecord;
  rights: ReturnType<typeof orgRights>;
}

export function OrgInfoForm({ org, rights }: OrgInfoFormProps) {
  const { t } = useI18nFormat();
  const navigation = useNavigation();
  const dispatch = useStoreDispatch();
  const pattern = useDatePattern();
  const { roleType, userType } = useStore(({ app }) => app.appUserInfo);
  const [value, setValue] = useState(() => toForm(org, createTime(org.createDate, pattern)));
  const [isAsking, setAsking] = useState(false);
  const [isBusy, run] = useSubmit();
  const canEditEmail = has('orgEmailEditing') && roleType === UserRole.superAdmin && userType === UserType.plant;

  const options = [
    textField(t, 'name', 'orgDetail.componyName', sizedName('orgDetail.componyNameEmpty', 'orgDetail.componyNameRule')),
    textField(t, 'contact', 'orgDetail.contact', sizedName('orgDetail.contactEmpty', 'orgDetail.contactRule')),
    textField(t, 'address', 'overView.mapAddress'),
    { ...textField(t, 'email', 'orgDetail.contactEmail', checkEmail), disabled: !canEditEmail },
    { ...textField(t, 'region', 'overView.country'), type: 'region' },
    { ...textField(t, 'orgCode', 'overView.orgCode'), isRequired: false, readOnly: true },
    {
      ...textField(t, 'orgId', 'higher.level.org'),
      type: rights.canMove ? 'organize' : 'text',
      isShown: rights.canShowParent,
      readOnly: !rights.canMove,
    },
    { ...textField(t, 'createDate', 'orgDetail.createTime'), isRequired: false, readOnly: true },
    {
      key: 'btn',
      type: 'button',
      title: t('deleteComponyTip.title'),
      isShown: rights.canDelete,
      buttonStyle: { text: { color: ink.error } },
      onClick: () => setAsking(true),
    },
  ] satisfies FormFieldOption[];

  const save = async (form: FormRecord) => {
    const isDone = await run(async (signal) => {
      await editOrgInfo({ orgId: org.id, params: toBody(form) });
      showToast({ title: t('orgDetail.editOrgSuccess'), type: 'success', duration: 3000 });
      // The page beneath was read before the change.
      if (signal.aborted) dispatch(updateRefreshOrgDetail(true));
    });
    if (isDone) navigation.goBack();
  };

  const isListed = async () => {
    const own = await getOrgList();
    return !own?.id || searchOrgs([own], '').some(({ id }) => id === org.id);
  };

  const remove = async () => {
    setAsking(false);
    const isDone = await run(async () => {
      await removeOnce(org.id, () => deleteOrg({ orgId: org.id }), isListed);
      showToast({ title: t('orgDetail.deleteSuccess'), type: 'success', duration: 3000 });
    });
    if (isDone) navigate('org/management');
  };

  return (
    <>
      <OptionsForm
        layout="full-page"
        options={options.map((option) => ({ ...option, showRequired: false, requiredWidth: 0 }))}
        value={value}
        onChange={setValue}
        onConfirm={save}
        disabled={isBusy}
        loading={isBusy}
      />
      <ConfirmModal
        visible={isAsking}
        title={t('deleteComponyTip.title')}
        about={org.name}
        content={t('deleteComponyTip.content')}
        isSensitive
        cancel={() => setAsking(false)}
        confirm={remove}
      />
    </>
  );
}
