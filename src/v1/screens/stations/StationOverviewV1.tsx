import { useState } from 'react';
import { HeaderButton } from '@/components/header/HeaderButton';
import { useHeader } from '@/components/header/useHeader';
import { useOnBackPress } from '@/components/header/useOnBackPress';
import { CustomIcon } from '@/components/icons/CustomIcon';
import { RefreshView } from '@/components/kit/RefreshView';
import { StateView } from '@/components/state/StateView';
import { ContributionCard } from '@/components/stations/ContributionCard';
import { GenerationTotalsCard } from '@/components/stations/GenerationTotalsCard';
import { useRegularRefresh } from '@/core/fetch/useRegularRefresh';
import { useI18nFormat } from '@/core/i18n/useI18nFormat';
import { returnTo } from '@/core/navigation/answers';
import { navigate } from '@/core/navigation/rootNavigation';
import { usePageParams } from '@/core/navigation/usePageParams';
import { getPowerFlowData, getPowerFlowData2, getStationInfoById } from '@/v1/api/station';
import { themeV1 } from '@/v1/brand/themeV1';
import { useRoleType, useSessionV1 } from '@/v1/core/session';
import { Notify } from '@/v1/kit/Notify';
import { runTypes } from '@/v1/stations/stationCodes';
import { FlowDiagram } from './FlowDiagram';
import { generationTotals } from './generationTotals';
import { OverviewCard } from './OverviewCard';
import { StationHistory } from './StationHistory';
import { useOfStation } from './useOfStation';
import { useStationHistory } from './useStationHistory';

const REFRESH = 20_000;

/** What a station does now, what it has made and spared, and its history. */
export default function StationOverviewV1() {
  const { t } = useI18nFormat();
  const { stationInfo, previousRoute } = usePageParams('/pages/station/stationDetails/overview');
  const { stationId, stationName, share: isShared } = stationInfo;
  const { isFull } = useSessionV1();
  const { isOwner } = useRoleType();
  const mayShare = isFull && isOwner && !isShared;
  const [isNoticeClosed, closeNotice] = useState(false);

  const station = useOfStation(stationId, getStationInfoById);
  const benefit = useOfStation(stationId, getPowerFlowData);
  const now = useOfStation(stationId, getPowerFlowData2);
  const runType = now.value?.stationRunType ?? undefined;
  const history = useStationHistory(stationId, runType);
  useRegularRefresh(() => void now.reload(), true, REFRESH);

  const share = mayShare && (
    <HeaderButton
      isOnWhite
      label={t('newShare')}
      onPress={() => navigate('pages/station/stationDetails/shareForm', { stationId })}
    >
      <CustomIcon name="add-device" size={20} color={themeV1.fontPrimary} />
    </HeaderButton>
  );
  useHeader({ title: station.value?.name || stationName, right: share });
  useOnBackPress(previousRoute ? () => returnTo(previousRoute) : undefined);

  const refresh = async () => {
    closeNotice(false);
    await Promise.all([station, benefit, now, history].map(({ reload }) => reload()));
  };
  const { carbonDioxideReduction, plantTrees, saveCoal } = benefit.value ?? {};
  const lacksMaster = runType === runTypes.masterAndSlaves && now.value?.lackMaster === true;

  return (
    <>
      {lacksMaster && !isNoticeClosed && (
        <Notify text={t('missingHost')} duration={14_000} onClose={() => closeNotice(true)} />
      )}
      <RefreshView onRefresh={refresh}>
        <StateView isCard of={station}>
          {(record) => <OverviewCard station={record} now={now.value} />}
        </StateView>
        <ContributionCard
          state={benefit.state}
          onRetry={() => void benefit.reload()}
          co2Reduction={carbonDioxideReduction}
          treeEquals={plantTrees}
          coalReduction={saveCoal}
          weightUnit="kg"
        />
        <StateView of={now}>
          {(live) => (
            <>
              <FlowDiagram station={live} />
              <GenerationTotalsCard {...generationTotals(live.accumulatedData)} />
              <StationHistory of={history} runType={runType} hasOthers={'thirdNode' in (live.dataNodeMap ?? {})} />
            </>
          )}
        </StateView>
      </RefreshView>
    </>
  );
}
