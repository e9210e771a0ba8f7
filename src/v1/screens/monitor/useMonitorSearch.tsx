import { useIsFocused, useNavigation } from '@react-navigation/native';
import { useEffect, useEffectEvent, useRef, useState } from 'react';
import { tellServerChange } from '@/core/fetch/useFetched';
import { useAnswer } from '@/core/navigation/answers';
import { navigate } from '@/core/navigation/rootNavigation';
import { useStore } from '@/core/store/store';
import { besidePage } from '@/platform/besidePage';
import { filterQuery } from './filterQuery';
import { ListSearch } from './ListSearch';

type ListType = 'station' | 'device';

/**
 * What a list of the station tab is searched by: a text and a filter, both in the header that its lists share. To search
 * for the same text again renews the list.
 */
export function useMonitorSearch(type: ListType, placeholder: string) {
  const filter = filterQuery(useStore(({ monitor }) => monitor.filterProps[type]));
  const isFiltered = Object.keys(filter).length > 0;
  const typed = useRef('');
  const [search, setSearch] = useState('');
  const [box, setBox] = useState(0);
  const navigation = useNavigation();
  const isFocused = useIsFocused();

  // A figure of the overview counts stations whatever was searched for.
  useAnswer('stationStatus', () => {
    typed.current = '';
    setSearch('');
    setBox((before) => before + 1);
  });

  const show = useEffectEvent(() => {
    const headerTitle = () => (
      <ListSearch
        key={`${type} ${box}`}
        placeholder={placeholder}
        start={typed.current}
        onChange={(text) => {
          typed.current = text;
        }}
        onSearch={(text) => {
          if (text === search) tellServerChange();
          else setSearch(text);
        }}
        isFiltered={isFiltered}
        openFilter={() => {
          // The filter narrows what stands in the box, with or without its key.
          setSearch(typed.current.trim());
          navigate('/pages/station/instanceFilter', {
            type,
            previousRoute: type === 'station' ? '/pages/station/stationMonitor' : '/pages/station/deviceMonitor',
          });
        }}
      />
    );
    navigation.getParent()?.setOptions({ headerTitle, ...wholeWidth });
  });
  // biome-ignore lint/correctness/useExhaustiveDependencies: what the header shows, and what it compares with
  useEffect(() => {
    if (isFocused) show();
  }, [isFocused, search, box, placeholder, isFiltered]);

  return { search, filter };
}

const wholeWidth = {
  headerLeftContainerStyle: { display: 'none' },
  headerRightContainerStyle: { display: 'none' },
  headerTitleContainerStyle: { flex: 1, maxWidth: '100%', marginHorizontal: 16, paddingHorizontal: besidePage },
};
