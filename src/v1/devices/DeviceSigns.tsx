import { View } from 'react-native';
import { StatusChip } from '@/components/firmware/StatusChip';
import { StationStatePicture } from '@/components/stations/StationStatePicture';
import { useI18nFormat } from '@/core/i18n/useI18nFormat';
import type { DeviceRecordV1 } from '@/core/navigation/params/v1/records';
import { myStyleSheet } from '@/core/style/myStyleSheet';
import { deviceStates, parallelRole } from './deviceCodes';

/** At the head of a device's card: what it is in a parallel system, and how it is. */
export function DeviceSigns({ masterOrSlave, deviceStatus }: Pick<DeviceRecordV1, 'masterOrSlave' | 'deviceStatus'>) {
  const { t } = useI18nFormat();
  const state = deviceStates[String(deviceStatus)];
  return (
    <View style={styles.signs}>
      {!!masterOrSlave && (
        <StatusChip text={t(masterOrSlave === parallelRole.master ? 'master' : 'slave')} color="#1d39c4" />
      )}
      {state && (
        <View role="img" aria-label={t(state.name)}>
          <StationStatePicture status={state.sign} />
        </View>
      )}
    </View>
  );
}

const styles = myStyleSheet.create({ signs: { flexDirection: 'row', alignItems: 'center', gap: 12 } });
