import { Text } from 'react-native';
import { TitledCard } from '@/components/cards/TitledCard';
import { ValueRows } from '@/components/cards/ValueRows';
import { Card } from '@/components/kit/Card';
import { TouchRow } from '@/components/kit/TouchRow';
import { quietly } from '@/core/fetch/quietly';
import { soon } from '@/core/fetch/soon';
import { useFetched } from '@/core/fetch/useFetched';
import { useSubmit } from '@/core/fetch/useSubmit';
import { useI18nFormat } from '@/core/i18n/useI18nFormat';
import type { DeviceRecordV1 } from '@/core/navigation/params/v1/records';
import { navigate } from '@/core/navigation/rootNavigation';
import { usePageParams } from '@/core/navigation/usePageParams';
import { myStyleSheet } from '@/core/style/myStyleSheet';
import type { TextKey } from '@/i18n/dictionary';
import { getDeviceListByStationId } from '@/v1/api/device';
import { queryOwnerStationList } from '@/v1/api/station';
import { getWarnDetailV1, type WarnRecordV1 } from '@/v1/api/warning';
import { themeV1 } from '@/v1/brand/themeV1';
import { useRoleType } from '@/v1/core/session';
import { openDeviceV1 } from '@/v1/devices/openDeviceV1';
import { PageV1 } from '@/v1/kit/PageV1';
import { WarnStatus } from '@/v1/warnings/WarnStatus';

/** One warning in full, with the ways to its station and its device. */
export default function WarnDetail() {
  const { t } = useI18nFormat();
  const { id, isShow = false } = usePageParams('/pages/warn/warnDetail');
  const warning = useFetched(String(id), () => getWarnDetailV1(id));
  return (
    <PageV1 of={warning}>
      {(found) => (
        <>
          {isShow && <Places warning={found} />}
          <Facts warning={found} />
          <TitledCard title={t('warnInfo')}>
            <Text style={styles.text}>{found.reason || '--'}</Text>
          </TitledCard>
          <TitledCard title={t('suggestionRepairing')}>
            <Text style={styles.text}>{found.dealAction || '--'}</Text>
          </TitledCard>
        </>
      )}
    </PageV1>
  );
}

const METER = 6;

function Places({ warning }: { warning: WarnRecordV1 }) {
  const { stationId, stationName, deviceId, deviceName, deviceType, masterOrSlave } = warning;
  const deviceSn = warning.deviceSn ?? '';
  const { isOwner } = useRoleType();
  const [, run] = useSubmit();
  /** Only the list of an owner's stations tells which are his own. */
  const isShared = async () => {
    if (!isOwner) return false;
    const stations = await soon(quietly(queryOwnerStationList));
    return !stations?.some((each) => String(each.id) === String(stationId) && !each.share);
  };
  const openStation = async () => {
    if (!stationId) return;
    let share = false;
    const isHere = await run(async () => {
      share = await isShared();
    });
    if (isHere) navigate('/pages/station/stationDetails', { stationInfo: { stationId, stationName, share } });
  };
  const openDevice = async () => {
    if (!deviceId) return;
    let device: DeviceRecordV1 = { id: deviceId, deviceName, deviceSn, deviceType, masterOrSlave, stationId };
    let share = false;
    const isHere = await run(async () => {
      share = await isShared();
      if (deviceType !== METER || !stationId) return;
      // Where a meter measures decides about its pages, and only the station tells that.
      const listed = await soon(getDeviceListByStationId({ stationId }));
      device = { ...device, installPosition: listed?.find((each) => each.deviceSn === deviceSn)?.installPosition };
    });
    if (isHere) openDeviceV1(device, '', stationId ? { stationId, stationName, share } : undefined);
  };
  return (
    <Card contentStyle={styles.places}>
      <TouchRow title={stationName || '--'} textStyle={styles.name} onPress={openStation} borderBottom />
      <TouchRow title={deviceName || deviceSn || '--'} textStyle={styles.name} onPress={openDevice} />
    </Card>
  );
}

const typeNames: Partial<Record<number, TextKey>> = {
  1: 'inverter',
  2: 'inverter',
  3: 'collector',
  4: 'smartMeter',
  5: 'smartMeterPro',
  6: 'smartDevice',
};

function Facts({ warning }: { warning: WarnRecordV1 }) {
  const { t } = useI18nFormat();
  const { warnName, warnType, warnStatus, deviceType = 0, startTime, endTime } = warning;
  const typeName = typeNames[deviceType];
  return (
    <TitledCard title={t('baseInfo')}>
      <ValueRows
        rows={[
          { label: warnName || t('faultType'), value: t(warnType === 1 ? 'broken' : 'protect') },
          { label: t('deviceType'), value: typeName ? t(typeName) : '--' },
          { label: t('warnStatus'), value: <WarnStatus status={warnStatus} /> },
          { label: t('timeGenerated'), value: startTime || '--' },
          { label: t('repairTime'), value: endTime || '--' },
        ]}
      />
    </TitledCard>
  );
}

const styles = myStyleSheet.create({
  places: { paddingVertical: 0 },
  name: { fontWeight: 'bold' },
  text: { marginTop: 8, marginBottom: 12, fontSize: 14, lineHeight: 20, color: themeV1.fontSecondary },
});
