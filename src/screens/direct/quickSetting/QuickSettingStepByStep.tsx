import { useState } from 'react';
import { usePressGuard } from '@/components/kit/usePressGuard';
import { navigate } from '@/core/navigation/rootNavigation';
import { directConnect } from '@/core/session/sessionGlobals';
import type { SettingChanges } from '@/device/settings/settingsWork';
import { QuickSettingStep } from './QuickSettingStep';
import { wizardSteps } from './wizardSteps';

/** Sets up a new inverter: what one step shows is written before the next one opens. */
export default function QuickSettingStepByStep() {
  // The end of the session empties its record before the page has gone.
  const [steps] = useState(() => wizardSteps(directConnect.sn));
  const [index, setIndex] = useState(0);
  // The second tap of a double tap would act on the next step.
  const guard = usePressGuard(true, 400);
  const isLast = index === steps.length - 1;
  const [unwritten, setUnwritten] = useState<Readonly<Record<number, SettingChanges | undefined>>>({});
  const leaveFor = (next: number, changes?: SettingChanges) => {
    setUnwritten({ ...unwritten, [index]: changes });
    setIndex(next);
  };

  return (
    <QuickSettingStep
      key={index}
      step={steps[index]}
      number={index + 1}
      count={steps.length}
      guard={guard}
      kept={unwritten[index]}
      onBack={(changes) => leaveFor(index - 1, changes)}
      onNext={(changes) => (isLast ? navigate('directConnection/setting') : leaveFor(index + 1, changes))}
    />
  );
}
