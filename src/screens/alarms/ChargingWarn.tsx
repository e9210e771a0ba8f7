import { usePageParams } from '@/core/navigation/usePageParams';
import { AlarmRows } from './AlarmRows';
import { useAlarmPages } from './useAlarms';

/** The alarms of a charger, active and past. */
export default function ChargingWarn() {
  const { sn } = usePageParams('/charging/warn');
  return <AlarmRows of={useAlarmPages({ text: sn, alarmStatus: 'ALL', alarmCodes: [] })} />;
}
