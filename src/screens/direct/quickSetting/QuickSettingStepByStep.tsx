import { useState } from 'react';
import { usePressGuard } from '@/components/kit/usePressGuard';
import { navigate } from '@/core/navigation/rootNavigation';
import { directConnect } from '@/core/session/sessionGlobals';
import type { SettingEdits } from '@/device/settings/commandTypes';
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
  const [unwritten, setUnwritten] = useState<Readonly<Record<number, SettingEdits>>>({});
  const leaveFor = (next: number, edits: SettingEdits = {}) => {
    setUnwritten({ ...unwritten, [index]: edits });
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
      onBack={(edits) => leaveFor(index - 1, edits)}
      onNext={(edits) => (isLast ? navigate('directConnection/setting') : leaveFor(index + 1, edits))}
    />
  );
}
