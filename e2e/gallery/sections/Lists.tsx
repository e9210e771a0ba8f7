import { useState } from 'react';
import { StyleSheet, Text, View } from 'react-native';
import { CustomIcon } from '@/components/icons/CustomIcon';
import { Card } from '@/components/kit/Card';
import { Empty } from '@/components/kit/Empty';
import { ListView } from '@/components/kit/ListView';
import appTheme from '@/theme/appTheme';

interface Station {
  id: number;
  name: string;
}

const stations = (from: number, count: number): Station[] =>
  Array.from({ length: count }, (_, i) => ({ id: from + i, name: `Station ${from + i + 1}` }));

function StationRow({ item }: { item: Station }) {
  return (
    <Card onPress={() => {}} containerStyle={styles.card} contentStyle={styles.row}>
      <CustomIcon name="app-arrow-next" size={20} color={appTheme.buttonColor} />
      <View style={styles.texts}>
        <Text style={styles.name}>{item.name}</Text>
        <Text style={styles.value}>{item.id % 10} kW</Text>
      </View>
      <CustomIcon name="app-arrow-next" size={16} />
    </Card>
  );
}

/** Pages of ten rows, as the service sends them. */
export function Lists() {
  const [rows, setRows] = useState(() => stations(0, 10));
  const [refreshing, setRefreshing] = useState(false);
  const isLastPage = rows.length >= 40;

  const load = (next: Station[]) => {
    setRefreshing(true);
    setTimeout(() => {
      setRows(next);
      setRefreshing(false);
    }, 500);
  };

  return (
    <ListView
      data={rows}
      renderItem={StationRow}
      keyExtractor={({ id }) => String(id)}
      refreshing={refreshing}
      onRefresh={() => load(stations(0, 10))}
      onEndReached={() => {
        if (!isLastPage && !refreshing) load([...rows, ...stations(rows.length, 10)]);
      }}
      isLastPage={isLastPage}
    />
  );
}

export function EmptyList() {
  return (
    <ListView data={[]} renderItem={StationRow} ListEmptyComponent={<Empty />}>
      <Text style={styles.header}>children</Text>
    </ListView>
  );
}

const many = stations(0, 10_000);

export function LongList() {
  return <ListView data={many} renderItem={StationRow} keyExtractor={({ id }) => String(id)} itemHeight={84} />;
}

const styles = StyleSheet.create({
  card: { height: 72, marginTop: 12, marginHorizontal: 16 },
  row: { height: 72, flexDirection: 'row', alignItems: 'center', gap: 12 },
  texts: { flex: 1 },
  name: { fontSize: 16, lineHeight: 22, color: appTheme.fontPrimary },
  value: { fontSize: 12, lineHeight: 16, color: appTheme.labelColor },
  header: { padding: 16, textAlign: 'center' },
});
