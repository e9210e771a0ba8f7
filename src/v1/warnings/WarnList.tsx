import type { ReactElement } from 'react';
import { useI18nFormat } from '@/core/i18n/useI18nFormat';
import { navigate } from '@/core/navigation/rootNavigation';
import type { WarnRecordV1 } from '../api/warning';
import { ListV1 } from '../kit/ListV1';
import { RecordCard } from '../kit/RecordCard';
import type { useWarnings } from './useWarnings';
import { WarnStatus } from './WarnStatus';

interface WarnListProps {
  of: ReturnType<typeof useWarnings>;
  /** Stands above the first row and scrolls with the rows. */
  header?: ReactElement;
}

/** Warnings in the order in which they arose. A press shows one in full. */
export const WarnList = ({ of, header }: WarnListProps) => (
  <ListV1 list={of} keyOf={({ id }) => id} header={header}>
    {(warning) => <WarnRow warning={warning} />}
  </ListV1>
);

function WarnRow({ warning }: { warning: WarnRecordV1 }) {
  const { t } = useI18nFormat();
  const { id, warnName, warnType, warnStatus, deviceSn, stationName, startTime } = warning;
  return (
    <RecordCard
      title={warnName}
      mark={<WarnStatus status={warnStatus} />}
      rows={[
        { label: t('serialNumber'), value: deviceSn, isSelectable: true },
        { label: t('powerStationName'), value: stationName },
        { label: t('faultType'), value: t(warnType === 1 ? 'broken' : 'protect') },
        { label: t('timeGenerated'), value: startTime },
      ]}
      open={() => navigate('/pages/warn/warnDetail', { id, isShow: true })}
    />
  );
}
