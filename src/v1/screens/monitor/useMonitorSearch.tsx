import { useIsFocused, useNavigation } from '@react-navigation/native';
import { useEffect, useEffectEvent, useState } from 'react';
import type { Query } from '@/api/requestAddress';
import type { FilterChoiceV1 } from '@/core/navigation/params/v1/records';
import { navigate } from '@/core/navigation/rootNavigation';
import { useStore } from '@/core/store/store';
import { HeaderSearch } from '@/v1/filter/HeaderSearch';

type ListType = 'station' | 'device';

const none: FilterChoiceV1 = {};

/** What is chosen, as a request takes it. Where nothing is chosen a filter narrows nothing. */
export const filterQuery = (choice: FilterChoiceV1): Query =>
  Object.fromEntries(
    Object.entries(choice).flatMap(([name, value]) => (String(value ?? '') ? [[name, String(value)]] : [])),
  );

/** What a list of the station tab is searched by: a text and a filter, both in the header that its lists share. */
export function useMonitorSearch(type: ListType, placeholder: string) {
  const choice = useStore(({ monitor }) => monitor.filterProps[type]) ?? none;
  const filter = filterQuery(choice);
  const isFiltered = Object.keys(filter).length > 0;
  const [text, setText] = useState('');
  const [search, setSearch] = useState('');
  const navigation = useNavigation();
  const isFocused = useIsFocused();

  const change = (next: string) => {
    setText(next);
    if (!next) setSearch('');
  };
  const show = useEffectEvent(() => {
    const headerTitle = () => (
      <HeaderSearch
        value={text}
        placeholder={placeholder}
        onChange={change}
        onSearch={() => setSearch(text.trim())}
        isFiltered={isFiltered}
        openFilter={() =>
          navigate('/pages/station/instanceFilter', {
            type,
            previousRoute: type === 'station' ? '/pages/station/stationMonitor' : '/pages/station/deviceMonitor',
          })
        }
      />
    );
    navigation.getParent()?.setOptions({ headerTitle, ...wholeWidth });
  });
  // biome-ignore lint/correctness/useExhaustiveDependencies: what the header shows
  useEffect(() => {
    if (isFocused) show();
  }, [isFocused, text, placeholder, isFiltered]);

  return { search, filter };
}

const wholeWidth = {
  headerLeftContainerStyle: { display: 'none' },
  headerRightContainerStyle: { display: 'none' },
  headerTitleContainerStyle: { flex: 1, maxWidth: '100%', marginHorizontal: 16 },
};
