import { useNavigation } from '@react-navigation/native';
import { useCallback, useEffect, useLayoutEffect, useState } from 'react';
import { View } from 'react-native';
import { HeaderButton } from '@/components/header/HeaderButton';
import Empty from '@/components/kit/Empty';
import ListView from '@/components/kit/ListView';
import LoadingOverlay from '@/components/kit/LoadingOverlay';
import { useI18nFormat } from '@/core/i18n/useI18nFormat';
import { navigate } from '@/core/navigation/rootNavigation';
import { myStyleSheet } from '@/core/style/myStyleSheet';
import appTheme from '@/theme/appTheme';
import { MessageBell } from '../shared/MessageBell';
import { useExitOnSecondBack } from '../shared/useExitOnSecondBack';
import { StationRow } from './StationRow';
import { StationSearch } from './StationSearch';
import { useStationFilter } from './useStationFilter';
import { type StationListItem, useStationList } from './useStationList';

const openStation = ({ stationId, stationName, lastModifiedTime }: StationListItem) =>
  navigate('/distributor/station-Gl', {
    screen: '/distributor/station/overview',
    params: { isOverView: true, id: stationId, name: stationName, lastModifiedTime, domChange: 'placeHolder' },
  });

const keyOf = ({ stationId, stationName }: StationListItem) => `${stationId}_${stationName}`;

/** The stations that an installer looks after. */
export default function DistributorStationList() {
  const { t } = useI18nFormat();
  const navigation = useNavigation();
  const filter = useStationFilter();
  const { rows, counts, isLastPage, isLoading, hasFailed, refresh, loadMore, setFollowed } = useStationList(
    filter.filter,
  );
  const [isFollowing, setIsFollowing] = useState(false);
  useExitOnSecondBack();

  // The page that most presses open is made ready while the user looks at the list.
  useEffect(() => {
    const timer = setTimeout(() => require('./StationOverview'), 1000);
    return () => clearTimeout(timer);
  }, []);

  useLayoutEffect(() => {
    const label = t('overView.addSite');
    const add = () => navigate('/station/create');
    navigation.setOptions({
      headerRight: () => <HeaderButton action="station_list_add" icon="icon_app_add_24" label={label} onPress={add} />,
    });
  }, [navigation, t]);

  const renderStation = useCallback(
    ({ item }: { item: StationListItem }) => (
      <StationRow station={item} onPress={openStation} setIsFollowing={setIsFollowing} onFollowed={setFollowed} />
    ),
    [setFollowed],
  );

  const nothing = hasFailed ? (
    <Empty text={t('base.loadFailed')} buttonText={t('base.tryAgain')} onPress={refresh} />
  ) : (
    <Empty text={t('base.toBottom')} />
  );

  return (
    <View style={styles.page}>
      <StationSearch state={filter} counts={counts} />
      <ListView
        data={rows}
        keyExtractor={keyOf}
        renderItem={renderStation}
        refreshing={isLoading}
        onRefresh={refresh}
        onEndReached={loadMore}
        isLastPage={isLastPage}
        contentContainerStyle={styles.list}
        ListEmptyComponent={isLoading ? null : nothing}
      />
      <MessageBell noIcon />
      <LoadingOverlay visible={isFollowing} />
    </View>
  );
}

const styles = myStyleSheet.create({
  page: { flex: 1, backgroundColor: appTheme.bgColor },
  list: { flexGrow: 1, paddingTop: 16 },
});
