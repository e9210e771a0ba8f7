import type { OrgRecord } from '@/api/orgApi';
import { CopyableText } from '@/components/cards/CopyableText';
import { ValueRows } from '@/components/cards/ValueRows';
import { useDatePattern } from '@/components/history/useDatePattern';
import { CustomIcon } from '@/components/icons/CustomIcon';
import { useI18nFormat } from '@/core/i18n/useI18nFormat';
import { navigate } from '@/core/navigation/rootNavigation';
import appTheme from '@/theme/appTheme';
import { createTime } from './createTime';
import { OrgCard } from './OrgCard';
import type { orgRights } from './orgRights';

interface OrgInfoCardProps {
  org: OrgRecord;
  rights: ReturnType<typeof orgRights>;
}

/** What is known of an organisation. */
export function OrgInfoCard({ org, rights }: OrgInfoCardProps) {
  const { t } = useI18nFormat();
  const pattern = useDatePattern();
  const rows = [
    { label: t('orgDetail.componyName'), value: org.name },
    { label: t('orgDetail.contact'), value: org.contact },
    { label: t('orgDetail.contactEmail'), value: org.email },
    { label: t('overView.mapAddress'), value: org.address },
    { label: t('orgDetail.area'), value: org.country },
    { label: t('overView.orgCode'), value: org.orgCode && <CopyableText text={org.orgCode} /> },
    ...(rights.canShowParent ? [{ label: t('higher.level.org'), value: org.parentOrgName }] : []),
    { label: t('orgDetail.createTime'), value: createTime(org.createDate, pattern) },
  ];
  const edit = (
    <CustomIcon
      name="bianji"
      size={18}
      color={appTheme.buttonColor}
      aria-label={t('orgDetail.editInfo')}
      onPress={() => navigate('org/company/info/edit', { orgId: org.id })}
    />
  );
  return (
    <OrgCard title={t('orgDetail.componyInfo')} end={rights.canEdit && edit}>
      <ValueRows rows={rows.map(({ label, value }) => ({ label, value: value || '--' }))} />
    </OrgCard>
  );
}
