import { type DrawerContentComponentProps, useDrawerStatus } from '@react-navigation/drawer';
import { useEffect, useRef, useState } from 'react';
import { Keyboard, Text, View } from 'react-native';
import { useSafeAreaInsets } from 'react-native-safe-area-context';
import { Button } from '@/components/kit/Button';
import { Empty } from '@/components/kit/Empty';
import { RefreshView } from '@/components/kit/RefreshView';
import { useSafeBottomHeight } from '@/components/kit/useSafeBottomHeight';
import { StateView } from '@/components/state/StateView';
import { useI18nFormat } from '@/core/i18n/useI18nFormat';
import { updateOwnerSelectStation } from '@/core/store/slices/userSlice';
import { useStore, useStoreDispatch } from '@/core/store/store';
import { myStyleSheet } from '@/core/style/myStyleSheet';
import appTheme from '@/theme/appTheme';
import { chosen } from './currentStation';
import { DrawerSearchBar, type SearchBarHandle } from './DrawerSearchBar';
import { StationRow } from './StationRow';
import { useOwnerStations } from './useOwnerStations';

/** With more stations the list runs on beneath the button. */
const MOST_IN_VIEW = 12;

/** The drawer's panel: the owner's stations, and which of them the owner's pages show. */
export function PowerStationList({ navigation }: Pick<DrawerContentComponentProps, 'navigation'>) {
  const { t } = useI18nFormat();
  const { top } = useSafeAreaInsets();
  const bottom = useSafeBottomHeight() - 12;
  const dispatch = useStoreDispatch();
  const currentId = useStore(({ user }) => user.ownerSelectStation.id);
  const isOpen = useDrawerStatus() === 'open';
  const searchBar = useRef<SearchBarHandle>(null);
  const [searchFilter, setSearchFilter] = useState('');
  const stations = useOwnerStations(searchFilter);

  useEffect(() => {
    if (isOpen) return;
    Keyboard.dismiss();
    searchBar.current?.clearSearchQuery();
  }, [isOpen]);

  return (
    <View aria-hidden={!isOpen} style={[styles.card, { marginTop: top + 12, marginBottom: bottom }, !isOpen && closed]}>
      <Text role="heading" style={styles.title}>
        {t('station.title')}
      </Text>
      <DrawerSearchBar
        ref={searchBar}
        placeholder={t('overView.siteName')}
        onChange={(text) => setSearchFilter(text.trim())}
      />
      <RefreshView onRefresh={stations.reload} hasPlaceholder={false} style={styles.list}>
        <StateView of={stations} empty={<Empty text={t(searchFilter ? 'base.toBottom' : 'overView.drawerEmptyTip')} />}>
          {(found) =>
            found.map((station) => (
              <StationRow
                key={station._id}
                station={station}
                isCurrent={station._id === currentId}
                onPress={() => {
                  dispatch(updateOwnerSelectStation(chosen(station)));
                  navigation.closeDrawer();
                }}
              />
            ))
          }
        </StateView>
      </RefreshView>
      <View style={[styles.footer, (stations.value?.length ?? 0) > MOST_IN_VIEW && styles.raised]}>
        <Button title={t('overView.addSite')} onPress={() => navigation.navigate('/station/create')} />
      </View>
    </View>
  );
}

// In a browser a closed panel stands beside the window, where the Tab key would still find it.
const closed = { visibility: 'hidden', transitionProperty: 'visibility', transitionDuration: '0.3s' } as object;

const styles = myStyleSheet.create({
  card: { flex: 1, marginHorizontal: 12, borderRadius: 8, backgroundColor: appTheme.whiteColor, overflow: 'hidden' },
  title: { paddingVertical: 16, fontSize: 16, color: appTheme.fontColor1, textAlign: 'center' },
  list: { marginTop: 8 },
  footer: { padding: 16, backgroundColor: appTheme.whiteColor },
  raised: { boxShadow: '0 -4px 12px rgba(0, 0, 0, 0.08)' },
});
