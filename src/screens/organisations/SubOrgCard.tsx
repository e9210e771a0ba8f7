import { StackActions, useNavigation } from '@react-navigation/native';
import { useState } from 'react';
import { Text } from 'react-native';
import type { OrgRecord, SubOrgNode } from '@/api/orgApi';
import { OdmIcon } from '@/components/icons/OdmIcon';
import { Empty } from '@/components/kit/Empty';
import { getColorWithOpacity } from '@/components/kit/getColorWithOpacity';
import { PressArea } from '@/components/kit/PressArea';
import { StateView } from '@/components/state/StateView';
import type { Fetched } from '@/core/fetch/useFetched';
import { useI18nFormat } from '@/core/i18n/useI18nFormat';
import { navigate } from '@/core/navigation/rootNavigation';
import { myStyleSheet } from '@/core/style/myStyleSheet';
import appTheme from '@/theme/appTheme';
import { AddIcon, OrgCard } from './OrgCard';
import { OrgRow } from './OrgRow';
import { NoSubOrgPicture } from './orgPictures';

interface SubOrgCardProps {
  org: OrgRecord;
  subOrgs: Fetched<SubOrgNode[]>;
}

/** The organisations right below one. */
export function SubOrgCard({ org, subOrgs }: SubOrgCardProps) {
  const { t } = useI18nFormat();
  const navigation = useNavigation();
  const [isOpen, setOpen] = useState(true);
  const count = subOrgs.value?.length ?? 0;

  const toggle = count > 0 && (
    <PressArea
      aria-label={t('org.subOrg')}
      aria-expanded={isOpen}
      hitSlop={12}
      shade="icon"
      onPress={() => setOpen(!isOpen)}
      style={styles.toggle}
    >
      {!isOpen && <Text style={styles.count}>{count}</Text>}
      <OdmIcon name={isOpen ? 'arrow-up-bold' : 'arrow-down-bold'} size={14} />
    </PressArea>
  );
  const add = () => navigate('org/new', { parentOrgId: org.id, parentOrgCode: org.orgCode });
  return (
    <OrgCard
      title={t('org.subOrg')}
      beside={toggle}
      end={!org.isEndLevel && <AddIcon action="org_now_add" label={t('newOrg.name')} onPress={add} />}
    >
      {isOpen && (
        <StateView
          of={subOrgs}
          isCard
          empty={
            <Empty text={t('org.noSubOrg')}>
              <NoSubOrgPicture />
            </Empty>
          }
        >
          {(nodes) =>
            nodes.map(({ orgId, orgName, orgCode, children }) => (
              <OrgRow
                key={orgId}
                name={orgName}
                code={orgCode}
                hasArrow={!!children?.length}
                onPress={() => navigation.dispatch(StackActions.push('org/detail', { orgId }))}
              />
            ))
          }
        </StateView>
      )}
    </OrgCard>
  );
}

const styles = myStyleSheet.create({
  toggle: { flexDirection: 'row', alignItems: 'center', gap: 4 },
  count: {
    minWidth: 22,
    paddingHorizontal: 6,
    borderRadius: 11,
    overflow: 'hidden',
    fontSize: 12,
    lineHeight: 20,
    textAlign: 'center',
    color: appTheme.buttonColor,
    backgroundColor: getColorWithOpacity(appTheme.buttonColor, 0.15),
  },
});
