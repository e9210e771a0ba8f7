import { useIsFocused, useNavigation, useRoute } from '@react-navigation/native';
import { useState } from 'react';
import { View } from 'react-native';
import type { AlarmFilter } from '@/api/alarmApi';
import { useMayChange } from '@/components/devices/useMayChange';
import type { FilterRecord } from '@/components/filters/filterRecord';
import { HeaderButton } from '@/components/header/HeaderButton';
import { useTabHeader } from '@/components/header/useTabHeader';
import { useI18nFormat } from '@/core/i18n/useI18nFormat';
import { navigate } from '@/core/navigation/rootNavigation';
import { selectedDevice } from '@/core/session/sessionGlobals';
import { myStyleSheet } from '@/core/style/myStyleSheet';
import { Drawing } from '@/platform/Drawing';
import appTheme from '@/theme/appTheme';
import { ink } from '@/theme/ink';
import { AlarmFilterView } from './AlarmFilterView';
import { AlarmRows } from './AlarmRows';
import { type AlarmPlace, alarmQuery } from './alarmQuery';
import { TabSelect } from './TabSelect';
import { useAlarms } from './useAlarms';

const places: Record<string, AlarmPlace> = {
  '/distributor/station/warning': 'station',
  '/device/warning': 'device',
};

/** The alarms of all stations, of the station in view, or of the device in view, depending on the route. */
export default function AlarmList() {
  const { name, params } = useRoute();
  const place = places[name] ?? 'everywhere';
  // The device in view is read anew when the page comes to the front.
  useIsFocused();
  const id = place === 'device' ? selectedDevice.sn : ((params as { id?: string } | undefined)?.id ?? '');
  // Counts and filters of one device or station are not those of the next.
  return <PlaceAlarms key={place === 'everywhere' ? '' : id} place={place} id={id} />;
}

function PlaceAlarms({ place, id }: { place: AlarmPlace; id: string }) {
  const [alarmStatus, setStatus] = useState<AlarmFilter['alarmStatus']>('CURRENT');
  const [filter, setFilter] = useState<FilterRecord>({});
  const query = alarmQuery(filter, place, id, selectedDevice.stationId);
  const { list, counts } = useAlarms(query && { ...query, alarmStatus });

  return (
    <View style={styles.page}>
      {place !== 'everywhere' && <InnerHeader sn={place === 'device' ? id : undefined} />}
      <View style={styles.head}>
        <TabSelect
          statusSelected={alarmStatus}
          statusCount={counts}
          onSelectedChange={(status) => (status === alarmStatus ? void list.reload() : setStatus(status))}
        />
        <AlarmFilterView place={place} value={filter} onChange={setFilter} />
      </View>
      <AlarmRows of={list} isInside={place !== 'everywhere'} />
    </View>
  );
}

const shield = [
  { d: 'M12 3 5 6v5c0 4.5 2.9 8.3 7 10 4.1-1.7 7-5.5 7-10V6zM8.5 8.5l7 7', stroke: ink.paper, strokeWidth: 1.6 },
];

/** An arrow back, and from a device the way to the alarms that it hides, which its owner would miss as well. */
function InnerHeader({ sn }: { sn?: string }) {
  const { t } = useI18nFormat();
  const mayChange = useMayChange(selectedDevice.stationId);
  const navigation = useNavigation();
  useTabHeader({
    right: !!sn && mayChange && (
      <HeaderButton label={t('alarm.shield')} onPress={() => navigate('/alarm/shield', { sn })}>
        <Drawing width={24} height={24} paths={shield} style={styles.shield} />
      </HeaderButton>
    ),
    onBack: sn === undefined ? undefined : () => navigation.getParent()?.goBack(),
  });
  return null;
}

const styles = myStyleSheet.create({
  page: { flex: 1 },
  head: { backgroundColor: appTheme.whiteColor },
  shield: { width: 24, height: 24 },
});
