import dayjs from 'dayjs';
import { useState } from 'react';
import { Text, View } from 'react-native';
import { CustomIcon } from '@/components/icons/CustomIcon';
import { NextArrow } from '@/components/kit/rowParts';
import { decimalFormatter } from '@/core/format/formatHelpers';
import { typedDecimal } from '@/core/format/typedDecimal';
import { useI18nFormat } from '@/core/i18n/useI18nFormat';
import { openForResult } from '@/core/navigation/answers';
import { myStyleSheet } from '@/core/style/myStyleSheet';
import { getStationTypeList } from '../api/station';
import { themeV1 } from '../brand/themeV1';
import { checkFormValue } from '../core/checkFormValue';
import { customTimeFormatV1 } from '../core/customTimeFormatV1';
import { useRoleType } from '../core/session';
import { DownArrow } from '../kit/DownArrow';
import { FormInput } from '../kit/FormInput';
import { chooseTime, tell } from '../kit/questions';
import { UploadImage } from '../kit/UploadImage';
import { useWheelOf } from '../kit/useWheelOf';
import { type StationDraft, stationRules, type TypedField } from './stationRules';

interface StationFormProps {
  station: StationDraft;
  change: (fields: StationDraft) => void;
  isNew?: boolean;
  /** Fields that are only shown. */
  locked?: readonly string[];
}

interface ChoiceProps {
  name: string;
  value?: string;
  /** It is chosen on a wheel, not on a page. */
  isWheel?: boolean;
  open: () => void;
}

/** A field whose value is chosen. */
const Choice = ({ name, isWheel, open, ...field }: ChoiceProps) => (
  <FormInput {...field} labelText={name} isRequired rightIcon={isWheel ? DownArrow : NextArrow} onPress={open} />
);

/** The fields of a station. What is chosen comes from wheels and from pages of its own. */
export function StationForm({ station, change, isNew = false, locked = [] }: StationFormProps) {
  const { t } = useI18nFormat();
  const { isOwner, isPlatform } = useRoleType();
  const chooseOne = useWheelOf(getStationTypeList);
  // What the form begins with: the picture that is taken here shows itself.
  const [picture] = useState(station.powerStationPhotos);

  const typed = (name: TypedField | 'address' | 'distributorCode') => {
    const value = station[name]?.toString();
    const message = checkFormValue(stationRules, name, isNew ? value : value || undefined);
    return {
      value,
      errMessage: message && t(message),
      disabled: locked.includes(name),
      onChange: (text: string) => change({ [name]: text }),
    };
  };

  // What was typed stays in view, while the form holds the number that is meant.
  const [numbers, setNumbers] = useState<Partial<Record<TypedField, string>>>({});
  const typedNumber = (name: 'componentCapacity' | 'totalNumberOfComponents') => ({
    ...typed(name),
    value: numbers[name] ?? decimalFormatter(station[name]),
    onChange: (text: string) => {
      setNumbers((before) => ({ ...before, [name]: text }));
      change({ [name]: typedDecimal(text) });
    },
  });

  const chooseOrganisation = async () => {
    const { distributorCode } = station;
    change({ ...(await openForResult('pages/station/components/OrgListSelect', { distributorCode })) });
  };
  const chooseCountry = async () =>
    change({ ...(await openForResult('/pages/settings/countrySelect', { countryId: station.countryId })) });
  const chooseTimeZone = async () =>
    change({ ...(await openForResult('/pages/settings/timeZoneSetting', { timeZoneId: station.timeZoneId })) });
  const choosePlace = async () => {
    const { longitude, latitude, approximateAddress } = station;
    const present = { longitude, latitude, placeText: approximateAddress };
    const place = await openForResult('/pages/settings/addressSelect', present);
    if (place) change({ longitude: place.longitude, latitude: place.latitude, approximateAddress: place.placeText });
  };
  const chooseIncome = async () => {
    const { income, currency, currencyId } = station;
    const chosen = await openForResult('/pages/settings/incomeSetting', { income, currency, currencyId });
    if (chosen) change({ income: chosen.income, currencyId: chosen.currencyId, currency: chosen.currencyName });
  };
  const chooseType = async () => {
    const type = await chooseOne(station.powerstationType);
    if (type) change({ powerstationType: type.id, powerstationTypeName: type.name });
  };
  const chooseDate = async () => {
    const latest = dayjs().format('YYYY-MM-DD');
    const installTime = await chooseTime('YYYY-MM-DD', { now: station.installTime, latest });
    if (installTime) change({ installTime });
  };

  const income = [decimalFormatter(station.income), station.currency].filter(Boolean).join(' ');

  return (
    <View>
      <Text style={styles.label}>{t('stationPicture')}</Text>
      <UploadImage
        defaultImg={picture ? { uri: picture } : undefined}
        uploadSuccessCallback={({ path }) => change({ powerStationPhotos: path })}
        onBusyChange={(isUploading) => change({ isUploading })}
        removeCallback={() => change({ powerStationPhotos: '' })}
      />
      <Text style={styles.note}>{`* ${t('imgSizeOver')}, ${t('imgType')}: png, jpg, jpeg, svg, gif`}</Text>

      {!isOwner && !(isNew && isPlatform) && (
        <FormInput
          labelText={t('ownedMailbox')}
          keyboardType="email-address"
          {...typed('email')}
          rightIcon={() => (
            <CustomIcon
              name="app-help"
              size={20}
              color={themeV1.iconColor}
              aria-label={t('tips')}
              onPress={() => tell(t('tips'), t('addStationRemind'))}
            />
          )}
        />
      )}
      {isOwner ? (
        <FormInput labelText={t('distributorCode')} {...typed('distributorCode')} />
      ) : (
        <Choice name={t('belongOrg')} value={station.distributorName} open={chooseOrganisation} />
      )}
      <FormInput labelText={t('powerStationName')} isRequired clearable {...typed('name')} />
      <Choice name={t('countryOrRegion')} value={station.countryName} open={chooseCountry} />
      <Choice name={t('timeZone')} value={station.timeZoneName} open={chooseTimeZone} />
      <Choice name={t('stationAddress')} value={station.approximateAddress} open={choosePlace} />
      <FormInput labelText={t('detailAddress')} clearable {...typed('address')} />
      <Choice name={t('stationType')} value={station.powerstationTypeName} isWheel open={chooseType} />
      <FormInput
        labelText={`${t('totalCapacity')} (kWp)`}
        isRequired
        type="decimal"
        {...typedNumber('componentCapacity')}
      />
      <FormInput
        labelText={`${t('componentNum')} (${t('piece')})`}
        type="number"
        {...typedNumber('totalNumberOfComponents')}
      />
      <Choice name={t('unitIncome')} value={`${income || '--'} / kWh`} open={chooseIncome} />
      <Choice
        name={t('installTime')}
        value={customTimeFormatV1(station.installTime, 'day')}
        isWheel
        open={chooseDate}
      />
    </View>
  );
}

const styles = myStyleSheet.create({
  label: {
    marginBottom: 4,
    fontSize: themeV1.sFontSize,
    lineHeight: 18,
    fontWeight: 'bold',
    color: themeV1.fontSecondary,
  },
  note: { marginTop: 4, marginBottom: 16, fontSize: 12, lineHeight: 16, color: themeV1.labelColor },
});
