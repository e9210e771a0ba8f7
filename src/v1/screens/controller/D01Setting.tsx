import { OptionChooser } from '@/v1/controller/OptionChooser';

const descriptions = { 2: 'loadManagementDesc' } as const;

/** What the output DO1 of an inverter serves. */
export default function D01Setting() {
  return <OptionChooser route="/pages/controller/d01Setting" settingCode="do1Value" descriptions={descriptions} />;
}
