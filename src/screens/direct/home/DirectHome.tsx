import { useState } from 'react';
import { FlowCard } from '@/components/energyFlow/FlowCard';
import { RefreshView } from '@/components/kit/RefreshView';
import { StateView } from '@/components/state/StateView';
import { useFetched } from '@/core/fetch/useFetched';
import { useI18nFormat } from '@/core/i18n/useI18nFormat';
import { usePageParams } from '@/core/navigation/usePageParams';
import { directConnect } from '@/core/session/sessionGlobals';
import { isQ7ZD } from '@/device/identity/isQ7ZD';
import { readFields } from '@/device/link/fields';
import { useSessionPage } from '../shared/useSessionPage';
import { dataloggerFields, dataloggerRows } from './dataloggerRows';
import { flowDataOf, flowFields } from './flowData';
import { InfoList } from './InfoList';
import { inverterFields, inverterRows } from './inverterRows';

/** What flows where at the inverter in session, read first, and what the inverter tells of itself. */
export default function DirectHome() {
  const { t } = useI18nFormat();
  const { from } = usePageParams('directConnection/home');
  useSessionPage();
  // The end of the session empties its record before the page has gone.
  const [sn] = useState(directConnect.sn);
  const hasDatalogger = from === 'bluetooth' && !isQ7ZD(sn);

  // The other pages of the session may change the role and the export limit.
  const flow = useFetched(`flow ${sn}`, async (signal) => {
    const device = { ...directConnect };
    const fields = flowFields(device);
    return fields.length ? flowDataOf(device, await readFields(fields, { signal })) : null;
  });
  const hasAnswered = flow.value !== undefined;
  const info = useFetched(hasAnswered ? `info ${sn}` : null, async (signal) => {
    const device = { ...directConnect };
    const fields = [...inverterFields(device), ...(hasDatalogger ? dataloggerFields : [])];
    return { device, values: await readFields(fields, { signal }) };
  });
  const reload = async () => {
    await Promise.all([flow.reload(), info.reload()]);
  };

  const facts = (
    <StateView of={flow.hasFailed ? { ...info, hasFailed: false } : info}>
      {({ device, values }) => (
        <>
          <InfoList title={t('device.inverter')} options={inverterRows(device, values, t)} />
          {hasDatalogger && <InfoList title={t('device.collector')} options={dataloggerRows(values, t)} />}
        </>
      )}
    </StateView>
  );
  return (
    <RefreshView onRefresh={reload}>
      <StateView of={{ ...flow, reload }} empty={facts}>
        {(data) => (
          <>
            <FlowCard powerData={data} />
            {facts}
          </>
        )}
      </StateView>
    </RefreshView>
  );
}
