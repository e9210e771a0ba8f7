import { getDgDetailInfo } from '@/api/deviceApi';
import { GeneratorCards } from '@/components/devices/GeneratorCards';
import { RemoteSettingsNotice } from '@/components/devices/RemoteSettingsNotice';
import { RefreshView } from '@/components/kit/RefreshView';
import { StateView } from '@/components/state/StateView';
import { useFetched } from '@/core/fetch/useFetched';
import { usePageParams } from '@/core/navigation/usePageParams';
import { serverTime } from '@/core/session/serverTime';
import type { TextKey } from '@/i18n/dictionary';
import { generatorValues } from './generatorValues';
import { valueText } from './groupCard';
import { StatusWord } from './StatusWord';
import { useLiveHeader } from './useLiveHeader';

const dgStateKeys: Record<string, TextKey> = {
  OFFLINE: 'state.offline',
  NORMAL: 'state.normal',
  STANDBY: 'diesel.notStarted',
  FAULT: 'dg.deviceState.abnormal',
};

/** What a diesel generator does now, as the cloud last heard from the inverter that controls it. */
export default function DgRealTime() {
  const device = usePageParams('/deviceDg/real-time-dg');
  const { sn } = device;
  const remote = useLiveHeader(device, 'DIESEL_GENERATOR');
  const generator = useFetched(sn, () => getDgDetailInfo({ sn }));

  return (
    <>
      <RefreshView key={sn} onRefresh={generator.reload}>
        <StateView of={generator}>
          {(detail) => {
            const { basics, ...tables } = generatorValues(detail);
            return (
              <GeneratorCards
                time={serverTime(detail.updateTime, detail.stationUTC)}
                basics={basics.map((item) => ({
                  label: item.label1Name,
                  value:
                    item.label1Code === 'dg.deviceState' ? (
                      <StatusWord status={String(item.value ?? '')} words={dgStateKeys} />
                    ) : (
                      valueText(item)
                    ),
                }))}
                {...tables}
              />
            );
          }}
        </StateView>
      </RefreshView>
      <RemoteSettingsNotice {...remote} />
    </>
  );
}
