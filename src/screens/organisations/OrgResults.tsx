import { Empty } from '@/components/kit/Empty';
import { ListView } from '@/components/kit/ListView';
import { myStyleSheet } from '@/core/style/myStyleSheet';
import { OrgRow } from './OrgRow';

interface FoundOrg {
  id: string;
  name: string;
  orgCode: string;
}

interface OrgResultsProps {
  rows: readonly FoundOrg[];
  onChoose: (org: FoundOrg) => void;
}

/** The organisations that a search has found. */
export const OrgResults = ({ rows, onChoose }: OrgResultsProps) => (
  <ListView
    data={rows}
    keyExtractor={({ id }) => id}
    ListEmptyComponent={<Empty />}
    containerStyle={styles.list}
    renderItem={({ item }) => <OrgRow name={item.name} code={item.orgCode} onPress={() => onChoose(item)} />}
  />
);

const styles = myStyleSheet.create({ list: { paddingHorizontal: 16 } });
