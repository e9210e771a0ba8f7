import type { ReactNode } from 'react';
import { ScrollView, Text, View } from 'react-native';
import { useSafeAreaInsets } from 'react-native-safe-area-context';
import { type AlarmRecord, getWarnDetail } from '@/api/alarmApi';
import { getDeviceType } from '@/api/commonApi';
import { TitledCard } from '@/components/cards/TitledCard';
import { ValueRows } from '@/components/cards/ValueRows';
import { AfciClearButton } from '@/components/devices/AfciClearButton';
import { useIsGuest } from '@/components/devices/useIsGuest';
import { getAlarmTypeName, getStatusIcon, getStatusIconColor } from '@/components/icons/alarmLevel';
import { CustomIcon } from '@/components/icons/CustomIcon';
import { Card } from '@/components/kit/Card';
import { CopyButton } from '@/components/kit/CopyButton';
import { Empty } from '@/components/kit/Empty';
import { PressArea } from '@/components/kit/PressArea';
import { StateView } from '@/components/state/StateView';
import { useFetched } from '@/core/fetch/useFetched';
import { useI18nFormat } from '@/core/i18n/useI18nFormat';
import { usePageParams } from '@/core/navigation/usePageParams';
import { serverTime } from '@/core/session/serverTime';
import { myStyleSheet } from '@/core/style/myStyleSheet';
import type { TextKey } from '@/i18n/dictionary';
import { ink } from '@/theme/ink';
import { openDeviceOf, openStationOf } from './openAlarmPlace';

/** One alarm in full, with the ways to its station and its device. */
export default function AlarmDetail() {
  const { id, isInside = false } = usePageParams('distributor/warn/detail');
  const alarm = useFetched(id ?? null, () => getWarnDetail({ alarmId: id! }));
  const { bottom: paddingBottom } = useSafeAreaInsets();
  if (!id) return <Empty />;
  return (
    <StateView of={alarm}>
      {(found) => (
        <View style={[styles.page, { paddingBottom }]}>
          <ScrollView contentContainerStyle={styles.cards}>
            <PlaceCard alarm={found} isInside={isInside} />
            <Facts alarm={found} />
          </ScrollView>
          <AfciClearButton item={found} isDetail onCleared={alarm.reload} />
        </View>
      )}
    </StateView>
  );
}

/** Whoever came from inside the station or the device is not led into it again. */
function PlaceCard({ alarm, isInside }: { alarm: AlarmRecord; isInside: boolean }) {
  const { t } = useI18nFormat();
  const { stationId, stationName, deviceSN, deviceExists, deviceType } = alarm;
  const isGuest = useIsGuest(stationId);
  // Guests find no chargers among the devices either: their pages are there to charge.
  const hasPages = deviceExists && (isGuest === false || deviceType !== 'CHARGING_STATION');
  return (
    <Card contentStyle={styles.places}>
      {!isInside && (
        <Place text={stationName} label={t('owner.stationOverview')} onPress={() => openStationOf(alarm)} />
      )}
      <Place
        text={deviceSN}
        label={isInside ? undefined : t('device.deviceDetail')}
        onPress={hasPages ? () => openDeviceOf(alarm) : undefined}
      />
    </Card>
  );
}

interface PlaceProps {
  text: string;
  /** Of the way to it; without this there is no arrow. */
  label?: string;
  /** Without it the row leads nowhere. */
  onPress?: () => void;
}

const Place = ({ text, label, onPress }: PlaceProps) => (
  <View style={styles.place}>
    {label && (
      // Beneath the texts, since no button may lie within another.
      <PressArea
        aria-label={label}
        shade="row"
        disabled={!onPress}
        onPress={onPress}
        style={myStyleSheet.absoluteFillObject}
      />
    )}
    <View style={styles.still}>
      <Text style={styles.name}>{text}</Text>
    </View>
    <CopyButton text={text} />
    {label && (
      <View style={styles.arrow}>
        <CustomIcon name="icon_app_arrow-right_16" size={16} color={onPress ? ink.normal : ink.disabled} />
      </View>
    )}
  </View>
);

function Facts({ alarm }: { alarm: AlarmRecord }) {
  const { t } = useI18nFormat();
  const types = useFetched('types', getDeviceType, { asksOnce: true }).value;
  const { deviceType, status, alarmStatus, alarmStatusType, stationUTC } = alarm;
  const typeName = types?.find(({ key }) => key === deviceType)?.value ?? deviceType;
  const isActive = alarmStatusType === 'notRepaired';
  const levelIcon = getStatusIcon(status);
  const rows: { label: TextKey; value: ReactNode }[] = [
    { label: 'device.deviceType', value: types?.length ? typeName : '--' },
    { label: 'directConnection.pdf.deviceModelText', value: alarm.machineType || '--' },
    {
      label: 'warn.warnType',
      value: (
        <View style={styles.level}>
          {levelIcon !== '' && <CustomIcon name={levelIcon} size={16} color={getStatusIconColor(status)} />}
          <Text style={styles.value}>{getAlarmTypeName(status)}</Text>
        </View>
      ),
    },
    { label: 'warn.alarmId', value: alarm.alarmId || '--' },
    { label: 'warn.alarmName', value: alarm.alarmName || '--' },
    {
      label: 'warn.alarmStatus',
      value: isActive ? <Text style={[styles.value, { color: ink.error }]}>{alarmStatus}</Text> : alarmStatus,
    },
    { label: 'warn.beginAlarmTime', value: serverTime(alarm.beginAlarmTime, stationUTC) || '--' },
    { label: 'warn.endAlarmTime', value: serverTime(alarm.endAlarmTime, stationUTC) || '--' },
  ];
  return (
    <>
      <TitledCard title={t('warn.basicInfo')}>
        <ValueRows rows={rows.map(({ label, value }) => ({ label: t(label), value }))} />
      </TitledCard>
      <TitledCard title={t('warn.reasonDesc')}>
        <Text style={styles.text}>{alarm.reasonDesc}</Text>
      </TitledCard>
      <TitledCard title={t('warn.handDesc')}>
        <Text style={styles.text}>{alarm.handDesc}</Text>
      </TitledCard>
    </>
  );
}

const styles = myStyleSheet.create({
  page: { flex: 1 },
  cards: { gap: 12, padding: 16 },
  places: { paddingVertical: 4 },
  place: { flexDirection: 'row', alignItems: 'center', gap: 16, minHeight: 48 },
  still: { flex: 1, minWidth: 0, paddingVertical: 8, pointerEvents: 'none' },
  arrow: { pointerEvents: 'none' },
  name: { fontSize: 14, lineHeight: 20, color: ink.strong },
  level: { flexDirection: 'row', alignItems: 'center', gap: 6 },
  value: { fontSize: 14, lineHeight: 20, textAlign: 'right', color: ink.strong },
  text: { marginTop: 8, marginBottom: 12, fontSize: 14, lineHeight: 20, color: ink.normal },
});
