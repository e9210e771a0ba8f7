import { useIsFocused } from '@react-navigation/native';
import { useEffect, useEffectEvent, useState } from 'react';
import { StateView } from '@/components/state/StateView';
import { useFetched } from '@/core/fetch/useFetched';
import { useSubmit } from '@/core/fetch/useSubmit';
import { findUpgrade } from '@/device/firmware/findUpgrade';
import { readFields } from '@/device/link/fields';
import { UpdateCheck } from './UpdateCheck';
import { UpgradeOffer } from './UpgradeOffer';
import { UpToDate } from './UpToDate';

async function checkIfUpgrade(signal: AbortSignal) {
  const values = await readFields(['firmwareVersion', 'internalFirmwareVersion'], { signal });
  const words = [values.firmwareVersion, values.internalFirmwareVersion];
  if (!words.every((word) => typeof word === 'number')) throw new Error('no version was told');
  return findUpgrade(values);
}

/** Loads newer firmware into the inverter in session, when the phone holds some. The quick setup follows. */
export default function QuickSettingUpgrade() {
  const isFocused = useIsFocused();
  const submit = useSubmit();
  const [isSending] = submit;
  const [visit, setVisit] = useState(0);
  // Nothing is asked while a file is being sent.
  const begin = useEffectEvent(() => !isSending && setVisit(visit + 1));
  useEffect(() => {
    if (isFocused) begin();
  }, [isFocused]);
  const check = useFetched(visit ? `firmware ${visit}` : null, checkIfUpgrade, { asksOnce: true });
  return (
    <StateView of={{ ...check, state: check.isAsking ? 'loading' : check.state }} waiting={<UpdateCheck />}>
      {({ currentVersion, upgrade }) =>
        upgrade ? (
          <UpgradeOffer currentVersion={currentVersion} upgrade={upgrade} submit={submit} />
        ) : (
          <UpToDate currentVersion={currentVersion} />
        )
      }
    </StateView>
  );
}
