import type { FormFieldOption, FormRecord } from '@/components/forms/formFieldOption';
import { OptionsForm } from '@/components/forms/OptionsForm';
import { useI18nFormat } from '@/core/i18n/useI18nFormat';
import type { TextKey } from '@/i18n/dictionary';
import { organisationChecks } from './registration';

type Key = keyof typeof organisationChecks;

const titles: Record<Key, TextKey> = {
  name: 'orgDetail.componyName',
  parentOrgCode: 'newOrg.parentOrgCode',
  contact: 'orgDetail.contact',
  address: 'overView.detailAddress',
};

interface OrganisationFieldsProps {
  value: FormRecord;
  onChange: (value: FormRecord) => void;
  /** Everything else is filled in: what is missing here is told. */
  isLast: boolean;
  disabled: boolean;
}

/** What an organisation tells of itself. A form of its own, so that the page of countries gets no passwords. */
export function OrganisationFields({ value, onChange, isLast, disabled }: OrganisationFieldsProps) {
  const { t } = useI18nFormat();
  const field = { isShown: true, isRequired: true, showRequired: false, requiredWidth: 0 };
  const options = (Object.keys(titles) as Key[]).map(
    (key): FormFieldOption => ({
      ...field,
      key,
      title: t(titles[key]),
      message: key === 'parentOrgCode' ? t('login.distributor.connect') : undefined,
      verify: (text = '') => {
        const problem = organisationChecks[key](text);
        return problem && t(problem);
      },
    }),
  );
  return (
    <OptionsForm
      pure
      showAllLines
      mode="edit"
      options={[...options, { ...field, key: 'region', type: 'region', title: t('overView.country') }]}
      value={value}
      onChange={onChange}
      autoVerify={isLast}
      disabled={disabled}
    />
  );
}
