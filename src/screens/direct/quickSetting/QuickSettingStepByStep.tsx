import { useState } from 'react';
import { usePressGuard } from '@/components/kit/usePressGuard';
import { navigate } from '@/core/navigation/rootNavigation';
import { directConnect } from '@/core/session/sessionGlobals';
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

  return (
    <QuickSettingStep
      key={index}
      step={steps[index]}
      number={index + 1}
      count={steps.length}
      guard={guard}
      onBack={() => setIndex(index - 1)}
      onNext={() => (isLast ? navigate('directConnection/setting') : setIndex(index + 1))}
    />
  );
}
