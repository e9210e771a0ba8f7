import { useState } from 'react';
import { Text, View } from 'react-native';
import { getOrgRange, getStationRange } from '@/api/orgApi';
import { Button } from '@/components/kit/Button';
import { Card } from '@/components/kit/Card';
import { layoutStyles } from '@/components/kit/layoutStyles';
import { SinglePick } from '@/components/kit/pickers/SinglePick';
import { TouchRow } from '@/components/kit/TouchRow';
import { useSafeBottomHeight } from '@/components/kit/useSafeBottomHeight';
import { StateView } from '@/components/state/StateView';
import { CheckAll } from '@/components/tree/CheckAll';
import { CheckTree } from '@/components/tree/CheckTree';
import { leavesOf, type TreeNode } from '@/components/tree/treeNodes';
import { useFetched } from '@/core/fetch/useFetched';
import { useI18nFormat } from '@/core/i18n/useI18nFormat';
import { useResult } from '@/core/navigation/answers';
import type { Jurisdiction } from '@/core/navigation/params/organisation';
import { usePageParams } from '@/core/navigation/usePageParams';
import { myStyleSheet } from '@/core/style/myStyleSheet';
import { showToast } from '@/core/toast/Toast';
import appTheme from '@/theme/appTheme';
import { ink } from '@/theme/ink';

const toNode = ({ key, value }: { key: string; value: string }): TreeNode => ({ value: key, text: value });

const requests = {
  org: async (orgId: string) => (await getOrgRange({ orgId })).map(toNode),
  station: async (orgId: string) =>
    (await getStationRange({ orgId })).map(({ orgId: value, orgName, stationList }) => ({
      value,
      text: orgName,
      children: (stationList ?? []).map(toNode),
    })),
};

const nothing: Jurisdiction = { orgRanges: [], orgStationRanges: [] };

/** Chooses what an account may see: whole organisations, or single stations. */
export default function JurisdictionSelect() {
  const { t } = useI18nFormat();
  const { orgId, jurisdiction = nothing } = usePageParams('/common/settings/jurisdiction');
  const give = useResult<Jurisdiction>();
  const marginBottom = useSafeBottomHeight();
  const given = { org: jurisdiction.orgRanges, station: jurisdiction.orgStationRanges };
  const [kind, setKind] = useState<keyof typeof given>(given.station.length ? 'station' : 'org');
  const [chosen, setChosen] = useState(given[kind]);
  const [isPicking, setPicking] = useState(false);
  const offered = useFetched(`${orgId} ${kind}`, () => requests[kind](orgId));
  const nodes: TreeNode[] = offered.value ?? [];
  // What the account may see beyond this list stays with it.
  const known = new Set([...leavesOf(nodes), ...given[kind]]);
  // An organisation without stations can be marked, but is none itself.
  if (kind === 'station') for (const { value } of nodes) known.delete(value);
  const keys = chosen.filter((key) => known.has(key));

  const kinds = [
    { key: 'org', header: t('orgDetail.org') },
    { key: 'station', header: t('station.title') },
  ] as const;

  const choose = ({ key }: (typeof kinds)[number]) => {
    setPicking(false);
    if (key === kind) return;
    setKind(key);
    setChosen(given[key]);
  };

  /** Gives `all` as well, or takes everything away. */
  const chooseAll = (all: string[]) => setChosen(all.length ? [...new Set([...chosen, ...all])] : []);

  const confirm = () => {
    if (keys.length) give({ ...nothing, [kind === 'org' ? 'orgRanges' : 'orgStationRanges']: keys });
    else showToast(t('org.notice.selectRange'));
  };

  return (
    <View style={styles.page}>
      <Card containerStyle={layoutStyles.container} contentStyle={layoutStyles.content}>
        <TouchRow
          title={t('newOrg.jurisdiction')}
          value={kinds.find(({ key }) => key === kind)?.header}
          onPress={() => setPicking(true)}
        />
      </Card>
      <Card containerStyle={[layoutStyles.container, styles.list]} contentStyle={styles.tree}>
        <StateView of={offered}>
          {() => (
            <CheckTree
              key={kind}
              nodes={nodes}
              chosen={chosen}
              onChange={setChosen}
              onRefresh={offered.reload}
              openLevels={0}
            />
          )}
        </StateView>
      </Card>
      <View style={[styles.footer, { marginBottom }]}>
        <View style={styles.sums}>
          {offered.value && <CheckAll nodes={nodes} chosen={chosen} onChange={chooseAll} isRound />}
          {offered.value && (
            <Text style={styles.count}>
              {t('totalText')} <Text style={styles.number}>{keys.length}</Text> {t('base.item')}
            </Text>
          )}
        </View>
        <Button title={t('base.okTxt')} disabled={!offered.value} onPress={confirm} />
      </View>
      <SinglePick
        visible={isPicking}
        title={t('newOrg.jurisdiction')}
        options={kinds}
        value={{ key: kind }}
        handleSelect={choose}
        onClose={() => setPicking(false)}
      />
    </View>
  );
}

const styles = myStyleSheet.create({
  page: { flex: 1 },
  list: { flex: 1, overflow: 'hidden' },
  tree: { flex: 1, padding: 0 },
  footer: { gap: 8, paddingTop: 8, paddingHorizontal: 16 },
  sums: { flexDirection: 'row', alignItems: 'center', gap: 16, minHeight: 44 },
  count: { flexShrink: 1, marginLeft: 'auto', fontSize: 14, lineHeight: 20, color: ink.normal },
  number: { color: appTheme.buttonColor },
});
