import { CommonActions, useNavigation } from '@react-navigation/native';
import dayjs from 'dayjs';
import { useEffect, useMemo } from 'react';
import { Image, View } from 'react-native';
import { getDisStationDetail } from '@/api/stationApi';
import type { StationRecord } from '@/api/types';
import { FieldRow } from '@/components/forms/FieldRow';
import type { FormFieldOption } from '@/components/forms/formFieldOption';
import { OptionsForm } from '@/components/forms/OptionsForm';
import { HeaderButton } from '@/components/header/HeaderButton';
import { useTabHeader } from '@/components/header/useTabHeader';
import { useDatePattern } from '@/components/history/useDatePattern';
import { StateView } from '@/components/state/StateView';
import { StationPicture } from '@/components/stations/StationPicture';
import { useFetched } from '@/core/fetch/useFetched';
import { getText } from '@/core/format/formatHelpers';
import { i18nFormat } from '@/core/i18n/i18nCore';
import { useI18nFormat } from '@/core/i18n/useI18nFormat';
import { navigate } from '@/core/navigation/rootNavigation';
import { usePageParams } from '@/core/navigation/usePageParams';
import { useStore } from '@/core/store/store';
import type { OptionItem } from '@/core/store/types';
import { myStyleSheet } from '@/core/style/myStyleSheet';

const known = (value: string | number | null | undefined) => ((value ?? '') === '' ? '--' : String(value));

/** What the page tells of a station, by field. What can be copied stays empty while it is missing. */
const shownRecord = (station: StationRecord, types: OptionItem[], datePattern: string) => ({
  email: station.ownerEmail,
  orgName: known(station.orgName),
  name: station.name,
  stationAddress: known(station.address),
  address: known(station.detailedAddress),
  region: known(station.countryName),
  timeZone: known(station.timeZoneIdName),
  date: station.joinGridDate ? dayjs(station.joinGridDate).format(datePattern) : '--',
  type: getText(types, station.stationTypeId),
  capacity: `${known(station.installedCapacity)} ${i18nFormat('unit.kWp')}`,
  batteryCapacity: `${known(station.batteryCapacity)} kWh`,
  currency: known(station.currencyIdName),
  eleValence: known(station.eleValence),
  elePrice: known(station.elePrice),
});

function useFields(): FormFieldOption[] {
  const { t } = useI18nFormat();
  return useMemo(() => {
    const fields: FormFieldOption[] = [
      { key: 'email', title: t('overView.email'), canCopy: true },
      { key: 'orgName', title: t('overView.org') },
      { key: 'name', title: t('overView.siteName'), canCopy: true },
      { key: 'stationAddress', title: t('overView.siteAddress') },
      { key: 'address', title: t('overView.detailAddress') },
      { key: 'region', title: t('overView.country') },
      { key: 'timeZone', title: t('overView.timeZone') },
      { key: 'date', title: t('overView.joinNetDate') },
      { key: 'type', title: t('overView.siteType') },
      { key: 'capacity', title: t('overView.assemblyTotalCapacity'), type: 'inputNumber' },
      { key: 'batteryCapacity', title: t('overView.batteryTotalCapacity'), type: 'inputNumber' },
      { key: 'currency', title: t('overView.currency') },
      { key: 'eleValence', title: t('overView.unitProfit'), type: 'inputNumber' },
      { key: 'elePrice', title: t('overView.kWhPrice'), type: 'inputNumber' },
    ];
    return fields.map((field) => ({ ...field, isShown: true }));
  }, [t]);
}

/** The master data of a station, to look at. */
export default function DistributorStationDetail() {
  const { t } = useI18nFormat();
  const navigation = useNavigation();
  const { id: stationId, name } = usePageParams('/distributor/station/detail');
  const types = useStore(({ common }) => common.stationTypeList);
  const datePattern = useDatePattern();
  const fields = useFields();
  const detail = useFetched(stationId, () => getDisStationDetail({ stationId }));
  const station = detail.value;

  useEffect(() => {
    const [overview] = navigation.getState()?.routes ?? [];
    if (!station || !overview) return;
    // Its title follows a new name.
    navigation.dispatch({ ...CommonActions.setParams({ name: station.name }), source: overview.key });
  }, [station, navigation]);

  useTabHeader({
    title: station?.name ?? name,
    right: (
      <HeaderButton
        action="station_info_edit"
        noDisable
        icon="icon_app_edit-primary_18"
        label={t('overView.editSite')}
        onPress={() => navigate('/station/edit', { stationId, type: 'edit' })}
      />
    ),
  });

  return (
    <StateView of={detail}>
      {(found) => (
        <OptionsForm
          mode="view"
          options={fields}
          value={shownRecord(found, types, datePattern)}
          showAllLines
          after={<FieldRow title={t('overView.sitePicture')} isLast isTall end={<Cover address={found.imgUrl} />} />}
        />
      )}
    </StateView>
  );
}

const Cover = ({ address }: { address?: string }) => (
  <View style={styles.cover}>
    {address ? <Image source={{ uri: address }} style={myStyleSheet.absoluteFillObject} /> : <StationPicture />}
  </View>
);

const styles = myStyleSheet.create({
  cover: { width: 76, height: 76, borderRadius: 8, overflow: 'hidden' },
});
