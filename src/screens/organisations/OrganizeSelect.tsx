import { useState } from 'react';
import { getOrgList, type OrgNode } from '@/api/orgApi';
import { HeaderButton } from '@/components/header/HeaderButton';
import { useHeader } from '@/components/header/useHeader';
import { usePicker } from '@/components/pickers/usePicker';
import { StateView } from '@/components/state/StateView';
import { CheckTree } from '@/components/tree/CheckTree';
import type { TreeNode } from '@/components/tree/treeNodes';
import { useFetched } from '@/core/fetch/useFetched';
import { useI18nFormat } from '@/core/i18n/useI18nFormat';
import { OrgResults } from './OrgResults';
import { OrgSearch } from './OrgSearch';
import { searchOrgs } from './searchOrgs';

const toTree = ({ id, name, children }: OrgNode): TreeNode => ({
  value: id,
  text: name,
  children: children?.map(toTree),
});

/** Chooses one of the user's organisations. */
export default function OrganizeSelect() {
  const { t } = useI18nFormat();
  const { present, give } = usePicker('orgId');
  const root = useFetched('organisations', getOrgList, { isEmpty: (org) => !org?.id });
  const [search, setSearch] = useState('');
  const [chosenId, setChosenId] = useState(present?.value ?? '');
  const known = root.value?.id ? searchOrgs([root.value], '') : [];
  const name = known.find(({ id }) => id === chosenId)?.name ?? present?.text ?? '';

  const confirm = () => give({ value: chosenId, text: name });
  useHeader({
    right: chosenId && !search && (
      <HeaderButton icon="icon_app_checked-symbol_24" label={t('confirm')} onPress={confirm} />
    ),
  });

  return (
    <OrgSearch value={search} onChange={setSearch}>
      <StateView of={root}>
        {(org) =>
          search ? (
            <OrgResults rows={searchOrgs([org], search)} onChoose={({ id, name }) => give({ value: id, text: name })} />
          ) : (
            <CheckTree
              nodes={[toTree(org)]}
              chosen={[chosenId]}
              onChange={([id = '']) => setChosenId(id)}
              onRefresh={root.reload}
              openLevels={2}
              isSingle
            />
          )
        }
      </StateView>
    </OrgSearch>
  );
}
