import { CreatType, UserRole, UserType } from '@/api/apiConstants';
import type { StationRecord } from '@/api/types';
import type { FormFieldOption } from '@/components/forms/formFieldOption';
import { sizedName } from '@/components/forms/sizedName';
import { useFieldTexts } from '@/components/forms/useFieldTexts';
import { useDatePattern } from '@/components/history/useDatePattern';
import { isEmail, isOnlyNumeric, isValidBatteryCapacity, isValidCapacity } from '@/core/format/inputValidators';
import { useI18nFormat } from '@/core/i18n/useI18nFormat';
import { useStore } from '@/core/store/store';
import type { TextKey } from '@/i18n/dictionary';
import { priceFields } from './priceFields';
import type { StationFields } from './stationForm';

const siteName = sizedName('station.siteNameEmpty', 'station.siteNameRule');

const checkEmail = (email = ''): TextKey | undefined => (email && !isEmail(email) ? 'login.emailNotValid' : undefined);

function checkCapacity(capacity = ''): TextKey | undefined {
  if (isOnlyNumeric(capacity)) return 'overView.onlyNumeric';
  return isValidCapacity(capacity) ? 'overView.assemblyMaxRule' : undefined;
}

function checkBattery(capacity = ''): TextKey | undefined {
  if (!capacity) return undefined;
  if (isOnlyNumeric(capacity)) return 'overView.onlyNumeric';
  return isValidBatteryCapacity(capacity) ? 'overView.batteryMaxRule' : undefined;
}

/** The fields of a station's form, as the user may fill them in; `station` is the one that is edited. */
export function useStationFields(station?: StationRecord): FormFieldOption<keyof StationFields>[] {
  const { t } = useI18nFormat();
  const texts = useFieldTexts();
  const { userType, roleType } = useStore(({ app }) => app.appUserInfo);
  const stationTypes = useStore(({ common }) => common.stationTypeList);
  const pattern = useDatePattern();
  const isOwner = userType === UserType.owner;
  const isOwnersWork = station?.createType === CreatType.byOwner;
  const isHeadOfPlant = userType === UserType.plant && roleType === UserRole.superAdmin;

  const saying = (check: (text?: string) => TextKey | undefined) => (text?: string) => {
    const problem = check(text);
    return problem && t(problem);
  };
  const all = { isShown: true, isRequired: true };
  /** An empty one is told of like those that have no rule of their own. */
  const needed = (name: TextKey, check: (text?: string) => TextKey | undefined) => ({
    ...all,
    title: t(name),
    verify: (text?: string) => (text ? saying(check)(text) : texts.required(t(name))),
  });
  const optional = { isShown: true };

  return [
    {
      key: 'email',
      title: t('overView.email'),
      isShown: !isOwner,
      keyboardType: 'email-address',
      verify: saying(checkEmail),
      readOnly: isOwnersWork && !isHeadOfPlant,
    },
    {
      key: 'orgId',
      type: 'organize',
      title: t('overView.org'),
      isShown: !isOwner,
      isRequired: !isOwnersWork,
      readOnly: !!station && roleType === UserRole.ordinary,
    },
    { key: 'orgCode', title: t('overView.orgCode'), isShown: isOwner },
    { ...needed('overView.siteName', siteName), key: 'name' },
    { ...all, key: 'stationAddress', type: 'address', title: t('overView.siteAddress') },
    { ...optional, key: 'address', title: t('overView.detailAddress') },
    { ...all, key: 'region', type: 'region', title: t('overView.country') },
    { ...all, key: 'timeZone', type: 'time-zone', title: t('overView.timeZone') },
    {
      ...all,
      key: 'date',
      type: 'date',
      title: t('overView.joinNetDate'),
      formatTime: pattern,
      valueFormat: pattern,
      readOnly: !!station?.joinGridDate,
    },
    { ...all, key: 'stationType', type: 'pick', title: t('overView.siteType'), options: stationTypes },
    {
      ...needed('overView.assemblyTotalCapacity', checkCapacity),
      key: 'capacity',
      type: 'inputNumber',
      suffix: t('unit.kWp'),
    },
    {
      ...optional,
      key: 'batteryCapacity',
      type: 'inputNumber',
      title: t('overView.batteryTotalCapacity'),
      suffix: t('unit.kWh'),
      verify: saying(checkBattery),
    },
    { ...all, key: 'currency', type: 'currency', title: t('overView.currency') },
    ...priceFields(t, texts),
    { ...optional, key: 'cover', type: 'image', title: t('overView.sitePicture') },
  ];
}
