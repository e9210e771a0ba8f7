import { useState } from 'react';
import { Keyboard, View } from 'react-native';
import { useSafeAreaInsets } from 'react-native-safe-area-context';
import { getStationList } from '@/api/ownerStationApi';
import { SearchHistory } from '@/components/filters/SearchHistory';
import { useSearchHistory } from '@/components/filters/useSearchHistory';
import { HeaderButton } from '@/components/header/HeaderButton';
import { useHeader } from '@/components/header/useHeader';
import { Card } from '@/components/kit/Card';
import { Empty } from '@/components/kit/Empty';
import { RefreshView } from '@/components/kit/RefreshView';
import { StateView } from '@/components/state/StateView';
import { StationCard } from '@/components/stations/StationCard';
import { useFetched } from '@/core/fetch/useFetched';
import { useI18nFormat } from '@/core/i18n/useI18nFormat';
import { navigate } from '@/core/navigation/rootNavigation';
import { myStyleSheet } from '@/core/style/myStyleSheet';
import appTheme from '@/theme/appTheme';
import { DebouncedSearchBar } from './DebouncedSearchBar';

/** All stations of an owner, to look for, edit and add. */
export default function OwnerStationManage() {
  const { t } = useI18nFormat();
  const { bottom } = useSafeAreaInsets();
  const [typed, setTyped] = useState('');
  const searchFilter = typed.trim();
  const [isSearching, setSearching] = useState(false);
  const history = useSearchHistory();
  const stations = useFetched(`stations ${searchFilter}`, () => getStationList({ searchFilter }));

  const add = () => navigate('/station/create');
  useHeader({ right: <HeaderButton icon="icon_app_add_24" label={t('overView.addSite')} onPress={add} /> });

  const search = (text: string) => {
    setTyped(text);
    history.add(text.trim());
  };

  return (
    <View style={styles.page}>
      <View style={styles.search}>
        <DebouncedSearchBar
          defaultValue={typed}
          onChange={search}
          onFocus={() => setSearching(true)}
          onBlur={() => setSearching(false)}
        />
      </View>
      {isSearching && history.texts.length > 0 && (
        <SearchHistory
          texts={history.texts}
          onChoose={(text) => {
            search(text);
            Keyboard.dismiss();
          }}
          onRemove={history.remove}
          style={styles.history}
        />
      )}
      <RefreshView onRefresh={stations.reload}>
        <StateView of={stations} empty={<Empty text={searchFilter && t('base.nothingFound')} />}>
          {(found) =>
            found.map((station) => (
              <Card
                key={station._id}
                containerStyle={styles.card}
                onPress={
                  station.isShared
                    ? undefined
                    : () => navigate('/station/edit', { type: 'edit', stationId: station._id })
                }
              >
                <StationCard infoProps={station} />
              </Card>
            ))
          }
        </StateView>
        <View style={{ height: bottom }} />
      </RefreshView>
    </View>
  );
}

const styles = myStyleSheet.create({
  page: { flex: 1 },
  search: { paddingVertical: 20, backgroundColor: appTheme['--color-inverse'] },
  history: { position: 'absolute', top: 70, left: 16, right: 16, zIndex: 10 },
  card: { marginTop: 16, marginHorizontal: 16 },
});
