import { getCaptureRodsInfo } from '@/api/deviceApi';
import { FactRows } from '@/components/cards/FactRows';
import { ValueRows } from '@/components/cards/ValueRows';
import { usePageTitle } from '@/components/header/usePageTitle';
import { Card } from '@/components/kit/Card';
import { layoutStyles } from '@/components/kit/layoutStyles';
import { RefreshView } from '@/components/kit/RefreshView';
import { StateView } from '@/components/state/StateView';
import { useFetched } from '@/core/fetch/useFetched';
import { usePageParams } from '@/core/navigation/usePageParams';
import { serverTime } from '@/core/session/serverTime';
import { StatusWord } from './StatusWord';

const CONNECTED = 'connectionDate';
const copied = ['deviceName', 'SN'];
const fields = [
  ...copied,
  'checkCode',
  'deviceType',
  'deviceModel',
  'commMode',
  'addressIP',
  'addressMAC',
  'firmwareVersion',
  CONNECTED,
];

/** What is known of a datalogger that stands on its inverter. */
export default function CaptureRodsBase() {
  const { sn, deviceName } = usePageParams('/station/device/captureRodsBase');
  usePageTitle(deviceName || sn);
  const facts = useFetched(sn, () => getCaptureRodsInfo({ sn }));

  return (
    <RefreshView hasPullRefresh={false}>
      <StateView of={facts}>
        {(entries) => {
          const labelOf = (field: string) => entries.find((entry) => entry.field === field)?.label ?? '';
          const told = (field: string) => entries.find((entry) => entry.field === field)?.value;
          const textOf = (field: string) => String(told(field) ?? '');
          const status = textOf('deviceStatus');
          return (
            <>
              {!!status && (
                <Card containerStyle={layoutStyles.container} contentStyle={layoutStyles.rows}>
                  <ValueRows rows={[{ label: labelOf('deviceStatus'), value: <StatusWord status={status} /> }]} />
                </Card>
              )}
              <Card containerStyle={layoutStyles.container} contentStyle={layoutStyles.rows}>
                <FactRows
                  facts={fields.map((field) => ({
                    label: labelOf(field),
                    value: field === CONNECTED ? serverTime(told(field), textOf('STATION_UTC')) : textOf(field),
                    canCopy: copied.includes(field),
                  }))}
                />
              </Card>
            </>
          );
        }}
      </StateView>
    </RefreshView>
  );
}
