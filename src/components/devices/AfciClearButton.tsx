import { useState } from 'react';
import type { AlarmRecord } from '@/api/alarmApi';
import { Button } from '@/components/kit/Button';
import { ConfirmModal } from '@/components/kit/dialogs/ConfirmModal';
import { useCommandSheet } from '@/components/settings/useCommandSheet';
import { useI18nFormat } from '@/core/i18n/useI18nFormat';
import { selectedDevice } from '@/core/session/sessionGlobals';
import { myStyleSheet } from '@/core/style/myStyleSheet';
import { showToast } from '@/core/toast/Toast';
import { cloudSource } from '@/device/cloudSettings/cloudSource';
import { useSendGuard } from '../role/useSendGuard';
import { deviceLabel } from './deviceLabel';
import { useIsGuest } from './useIsGuest';

interface AfciClearButtonProps {
  item: Pick<AlarmRecord, 'deviceSN'> &
    Partial<Pick<AlarmRecord, 'alarmId' | 'alarmStatusType' | 'stationId' | 'deviceName'>>;
  /** At the foot of a page. */
  isDetail?: boolean;
  /** Among the settings of a device, whatever its alarms. */
  isParams?: boolean;
  disabled?: boolean;
  /** The device has been told, and the user knows. */
  onCleared?: () => void;
}

const ARC_FAULT = 'E30';

/** Clears the arc fault of a device; there is nothing to press without one. */
export function AfciClearButton(props: AfciClearButtonProps) {
  const { alarmId, alarmStatusType, deviceSN } = props.item;
  const isArcing = alarmId === ARC_FAULT && alarmStatusType === 'notRepaired' && !!deviceSN;
  return (isArcing || props.isParams) && <ClearButton {...props} />;
}

function ClearButton({ item, isDetail, isParams, disabled = false, onCleared }: AfciClearButtonProps) {
  const { t } = useI18nFormat();
  const { isLocked } = useSendGuard();
  const isGuest = useIsGuest(item.stationId ?? selectedDevice.stationId);
  const [isAsking, setAsking] = useState(false);
  const { send, sheet } = useCommandSheet(cloudSource(item.deviceSN));

  const clear = async () => {
    setAsking(false);
    const lines = [{ code: 'AFCIClear', title: t('afci.clear') }];
    const tell = (failed: readonly string[]) => {
      if (!failed.length) onCleared?.();
    };
    // The device may answer after the sheet has been closed.
    tell(await send([{ field: 'AFCIClear', value: 1, lines }], tell));
  };

  return (
    <>
      <Button
        title={t('base.clearTxt')}
        // Beside others of its kind it is told apart by its device.
        aria-label={isDetail || isParams ? undefined : `${t('base.clearTxt')}: ${item.deviceSN}`}
        height={isDetail ? 44 : isParams ? 24 : 28}
        containerStyle={isDetail ? styles.foot : !isParams && styles.inCard}
        buttonStyle={!isDetail && (isParams ? styles.small : styles.pill)}
        disabled={disabled || isLocked || isGuest === undefined}
        onPress={() => (isGuest ? showToast(t('permission.disable')) : setAsking(true))}
      />
      <ConfirmModal
        visible={isAsking}
        title={t('remind')}
        about={deviceLabel({ sn: item.deviceSN, name: item.deviceName })}
        content={t('afci.clearTip')}
        cancel={() => setAsking(false)}
        confirm={() => void clear()}
      />
      {sheet}
    </>
  );
}

const styles = myStyleSheet.create({
  foot: { margin: 16 },
  inCard: { alignSelf: 'flex-end', marginRight: 16, marginBottom: 16 },
  pill: { paddingHorizontal: 16, borderRadius: 15 },
  small: { paddingHorizontal: 12, borderRadius: 4 },
});
