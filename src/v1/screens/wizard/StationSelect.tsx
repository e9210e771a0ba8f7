import { useState } from 'react';
import { View } from 'react-native';
import { OptionRow } from '@/components/pickers/OptionRow';
import { PagedView } from '@/components/state/PagedView';
import { usePagedList } from '@/core/fetch/usePagedList';
import { useResult } from '@/core/navigation/answers';
import { usePageParams } from '@/core/navigation/usePageParams';
import { myStyleSheet } from '@/core/style/myStyleSheet';
import { getBaseStationList } from '@/v1/api/station';
import { themeV1 } from '@/v1/brand/themeV1';
import { SearchV1 } from '@/v1/kit/SearchV1';

/** Chooses a station; the server searches. */
export default function StationSelect() {
  const { stationId } = usePageParams('/pages/siteWizard/stationSelect');
  const give = useResult('/pages/siteWizard/stationSelect');
  const [name, setName] = useState('');
  const stations = usePagedList(
    name,
    async (pageNum) => {
      const { content, totalPageCount } = await getBaseStationList({ pageNum, pageSize: 50, name });
      return { rows: content, isLast: pageNum >= totalPageCount };
    },
    ({ id }) => String(id),
  );

  return (
    <View style={styles.page}>
      <SearchV1 value={name} onChange={setName} />
      <PagedView
        of={stations}
        contentContainerStyle={styles.list}
        renderItem={({ item }) => (
          <View style={styles.row}>
            <OptionRow
              text={item.name || '--'}
              isChosen={String(item.id) === String(stationId)}
              onPress={() => give({ stationId: item.id, stationName: item.name })}
            />
          </View>
        )}
      />
    </View>
  );
}

const styles = myStyleSheet.create({
  page: { flex: 1 },
  list: { padding: themeV1.contentPadding },
  row: { backgroundColor: themeV1.whiteColor },
});
