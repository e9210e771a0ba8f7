import { useCallback, useEffect } from 'react';
import { View } from 'react-native';
import { followStation, unfollowStation } from '@/api/stationApi';
import { HeaderButton } from '@/components/header/HeaderButton';
import { useHeader } from '@/components/header/useHeader';
import { Empty } from '@/components/kit/Empty';
import { LoadingOverlay } from '@/components/kit/LoadingOverlay';
import { PagedView } from '@/components/state/PagedView';
import { useSubmit } from '@/core/fetch/useSubmit';
import { useI18nFormat } from '@/core/i18n/useI18nFormat';
import { navigate } from '@/core/navigation/rootNavigation';
import { myStyleSheet } from '@/core/style/myStyleSheet';
import { MessageBell } from '../shared/MessageBell';
import { useExitOnSecondBack } from '../shared/useExitOnSecondBack';
import { StationRow } from './StationRow';
import { StationSearch } from './StationSearch';
import { useStationFilter } from './useStationFilter';
import { type StationListItem, useStationList } from './useStationList';

const openStation = ({ stationId, stationName, lastModifiedTime }: StationListItem) =>
  navigate('/distributor/station-Gl', { isOverView: true, id: stationId, name: stationName, lastModifiedTime });

/** The stations that an installer looks after. */
export default function DistributorStationList() {
  const { t } = useI18nFormat();
  const filter = useStationFilter();
  const { list, counts } = useStationList(filter.filter);
  const [isFollowing, run] = useSubmit();
  useExitOnSecondBack();

  // The page that most presses open is made ready while the user looks at the list.
  useEffect(() => {
    const timer = setTimeout(() => require('./StationOverview'), 1000);
    return () => clearTimeout(timer);
  }, []);

  const add = () => navigate('/station/create');
  useHeader({
    right: (
      <HeaderButton
        action="station_list_add"
        noDisable
        icon="icon_app_add_24"
        label={t('overView.addSite')}
        onPress={add}
      />
    ),
  });

  const { change } = list;
  const follow = useCallback(
    ({ stationId, isFollowed }: StationListItem) =>
      void run(async () => {
        await (isFollowed ? unfollowStation : followStation)(stationId);
        change(stationId, { isFollowed: !isFollowed });
      }),
    [run, change],
  );
  const renderStation = useCallback(
    ({ item }: { item: StationListItem }) => <StationRow station={item} onPress={openStation} onFollow={follow} />,
    [follow],
  );

  return (
    <View style={styles.page}>
      <StationSearch state={filter} counts={counts} />
      <PagedView
        of={list}
        renderItem={renderStation}
        contentContainerStyle={styles.list}
        empty={<Empty text={t('base.toBottom')} />}
      />
      <MessageBell noIcon />
      <LoadingOverlay visible={isFollowing} />
    </View>
  );
}

const styles = myStyleSheet.create({
  page: { flex: 1 },
  list: { paddingTop: 16 },
});
