import { checkEmail } from '@/components/forms/checkEmail';
import type { FormRecord } from '@/components/forms/formFieldOption';
import { sizedName } from '@/components/forms/sizedName';
import { isValidPwd, isVerifyCode } from '@/core/format/inputValidators';
import { passwordFormat } from '@/core/session/passwordCodec';
import type { TextKey } from '@/i18n/dictionary';

/** What is wrong with what an organisation tells of itself. */
export const organisationChecks = {
  name: sizedName('orgDetail.componyNameEmpty', 'orgDetail.componyNameRule'),
  parentOrgCode: (text: string) => (text ? undefined : 'login.parentOrgCodeEmpty'),
  contact: sizedName('orgDetail.contactEmpty', 'orgDetail.contactRule'),
  address: (text: string) => (text.trim() ? undefined : 'address.not.empty'),
} satisfies Record<string, (text: string) => TextKey | undefined>;

const isOrganisationComplete = (value: FormRecord): boolean =>
  Boolean(value.region?.value) &&
  Object.entries(organisationChecks).every(([key, check]) => check(value[key] ?? '') === undefined);

/** Whether so much is filled in that registering can be tried. Whether the passwords are the same is told after that. */
export const mayRegister = (value: FormRecord, isOwner: boolean, isAgreed: boolean): boolean =>
  isAgreed &&
  !checkEmail(value.account) &&
  isVerifyCode(value.mailCode ?? '') &&
  isValidPwd(value.pwd ?? '') &&
  Boolean(value.repeatPassword) &&
  (isOwner || isOrganisationComplete(value));

/** What the server is told of a new account; `now` is the time of consent on the phone's clock. */
export function registrationBody(value: FormRecord, isOwner: boolean, now: string) {
  const { account, mailCode, name = '', parentOrgCode = '', contact = '', address = '', region } = value;
  const common = {
    account,
    mailCode,
    pwd: passwordFormat(value.pwd),
    repeatPassword: passwordFormat(value.repeatPassword),
  };
  return isOwner
    ? {
        ...common,
        ...{ name: '', parentOrgCode: '', contact: '', address: '' },
        agreeTime: now,
        station: 'CHINE_STATION',
        stationType: 'info.40001',
      }
    : { ...common, email: account, name, parentOrgCode, contact, address, region, countryId: region.value };
}
