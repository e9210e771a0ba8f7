import { type ReactNode, useState } from 'react';
import { View } from 'react-native';
import { Empty } from '@/components/kit/Empty';
import { ListView } from '@/components/kit/ListView';
import { Search } from '@/components/kit/Search';
import { useI18nFormat } from '@/core/i18n/useI18nFormat';
import type { OptionItem } from '@/core/store/types';
import { myStyleSheet } from '@/core/style/myStyleSheet';
import appTheme from '@/theme/appTheme';
import { hasUsualHeight, OPTION_HEIGHT, OptionRow } from './OptionRow';

interface OptionPageProps<Item extends OptionItem> {
  items: readonly Item[];
  isChosen: (item: Item) => boolean;
  onChoose: (item: Item) => void;
  /** Asks anew for the items when the list is pulled. */
  onRefresh?: () => unknown;
  /** At the end of a row, in place of the mark of the chosen one. */
  endOf?: (item: Item) => ReactNode;
}

/** A long list with a search box, from which one entry is chosen. */
export function OptionPage<Item extends OptionItem>({
  items,
  isChosen,
  onChoose,
  onRefresh,
  endOf,
}: OptionPageProps<Item>) {
  const { t } = useI18nFormat();
  const [search, setSearch] = useState('');
  const wanted = search.toLowerCase();
  const found = wanted ? items.filter(({ text }) => text.toLowerCase().includes(wanted)) : items;

  return (
    <View style={styles.page}>
      <View style={styles.search}>
        <Search value={search} onChange={setSearch} />
      </View>
      <ListView
        data={found}
        onRefresh={onRefresh}
        keyExtractor={({ value }) => value}
        itemHeight={items.every(({ text }) => hasUsualHeight(text)) ? OPTION_HEIGHT : undefined}
        defaultIndex={items.findIndex(isChosen)}
        containerStyle={styles.list}
        ListEmptyComponent={<Empty text={wanted && t('base.nothingFound')} />}
        renderItem={({ item }) => (
          <OptionRow text={item.text} isChosen={isChosen(item)} end={endOf?.(item)} onPress={() => onChoose(item)} />
        )}
      />
    </View>
  );
}

const styles = myStyleSheet.create({
  page: { flex: 1, gap: 12, padding: 16, paddingBottom: 0 },
  search: { height: 56, padding: 8, borderRadius: 8, backgroundColor: appTheme.whiteColor },
  list: { borderTopLeftRadius: 8, borderTopRightRadius: 8, overflow: 'hidden', backgroundColor: appTheme.whiteColor },
});
