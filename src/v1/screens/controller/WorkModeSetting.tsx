import { OptionChooser } from '@/v1/controller/OptionChooser';

/** The work mode of an inverter. */
export default function WorkModeSetting() {
  return <OptionChooser route="/pages/configuration/workModeSetting" settingCode="hybirdworkmode" />;
}
