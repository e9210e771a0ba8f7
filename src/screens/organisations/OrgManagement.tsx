import { useState } from 'react';
import { getOrgSingle, orgListSearch } from '@/api/orgApi';
import { Empty } from '@/components/kit/Empty';
import { StateView } from '@/components/state/StateView';
import { useFetched } from '@/core/fetch/useFetched';
import { useSubmit } from '@/core/fetch/useSubmit';
import { useI18nFormat } from '@/core/i18n/useI18nFormat';
import { navigate } from '@/core/navigation/rootNavigation';
import { myStyleSheet } from '@/core/style/myStyleSheet';
import { showToast } from '@/core/toast/Toast';
import { OrgResults } from './OrgResults';
import { OrgSearch } from './OrgSearch';
import { SearchPicture } from './orgPictures';

/** The detail page covers this one by then. */
const COVERED_MS = 1000;

/** Finds the organisation to manage, or opens the user's own. */
export default function OrgManagement() {
  const { t } = useI18nFormat();
  const [search, setSearch] = useState('');
  const found = useFetched(search || null, () => orgListSearch({ searchValue: search }));
  const [, run] = useSubmit();

  const open = (orgId: string) => {
    navigate('org/detail', { orgId });
    setTimeout(() => setSearch((now) => (now === search ? '' : now)), COVERED_MS);
  };

  const openOwn = async () => {
    let id: string | undefined;
    const isDone = await run(async () => {
      id = (await getOrgSingle())?.id;
    });
    if (isDone && id) open(id);
    else if (isDone) showToast(t('base.loadFailed'));
  };

  return (
    <OrgSearch value={search} onChange={setSearch}>
      {search ? (
        <StateView of={found}>{(rows) => <OrgResults rows={rows} onChoose={({ id }) => open(id)} />}</StateView>
      ) : (
        <Empty text={t('org.search.des')} buttonText={t('org.viewcurrent')} onPress={openOwn} style={styles.hint}>
          <SearchPicture />
        </Empty>
      )}
    </OrgSearch>
  );
}

const styles = myStyleSheet.create({ hint: { paddingHorizontal: 24 } });
