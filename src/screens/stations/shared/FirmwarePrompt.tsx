import { useIsFocused } from '@react-navigation/native';
import { useEffect, useRef, useState } from 'react';
import { type FamilyUpgrade, getKXVCheck } from '@/api/stationApi';
import { ConfirmModal } from '@/components/kit/dialogs/ConfirmModal';
import { useSendGuard } from '@/components/role/useSendGuard';
import { useI18nFormat } from '@/core/i18n/useI18nFormat';
import type { RouteParams } from '@/core/navigation/RouteParams';
import { navigate } from '@/core/navigation/rootNavigation';

interface FirmwarePromptProps {
  stationId: string;
  /** The page to which the update returns. */
  routeName: RouteParams['/screens/paramsController/firmwareUpdateForKXV_25_50k']['routeName'];
  /** Asks again whenever the page comes to the front, not only for another station. */
  onEveryVisit?: boolean;
}

/** Tells of inverters that wait for new firmware and leads to their update; only those who may order it. */
export function FirmwarePrompt({ stationId, routeName, onEveryVisit = false }: FirmwarePromptProps) {
  const { t } = useI18nFormat();
  const isFocused = useIsFocused();
  const [upgrade, setUpgrade] = useState<FamilyUpgrade>();
  const { isLocked } = useSendGuard();
  const isDue = !isLocked && (isFocused || !onEveryVisit);

  /** Whoever returns from the update is not sent back to it at once: nothing else of the page could ever be reached. */
  const isBackFromUpdate = useRef(false);

  useEffect(() => {
    if (!isDue) return;
    let isWanted = !isBackFromUpdate.current;
    isBackFromUpdate.current = false;
    getKXVCheck(stationId).then(
      (reply) => isWanted && reply?.deviceList?.length && setUpgrade(reply),
      () => {},
    );
    return () => {
      isWanted = false;
      setUpgrade(undefined);
    };
  }, [stationId, isDue]);

  return (
    <ConfirmModal
      visible={isFocused && !!upgrade}
      title={t('base.tip')}
      content={t('firmware.updateKXVTip')}
      cancelBtn={false}
      confirm={() => {
        setUpgrade(undefined);
        isBackFromUpdate.current = onEveryVisit;
        navigate('/screens/paramsController/firmwareUpdateForKXV_25_50k', {
          updateKXVInfo: upgrade,
          stationId,
          routeName,
        });
      }}
    />
  );
}
