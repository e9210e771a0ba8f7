import { OptionPage } from '@/components/pickers/OptionPage';
import { textKey } from '@/core/i18n/i18nCore';
import { useI18nFormat } from '@/core/i18n/useI18nFormat';
import { useResult } from '@/core/navigation/answers';
import { usePageParams } from '@/core/navigation/usePageParams';
import type { OptionItem } from '@/core/store/types';

/** By brand and model. */
const batteries = {
  '1_2': 'QBS-5150',
  '1_0': 'EMS_HV',
  '3_0': 'No_Battery',
  '3_1': 'Default HV_1',
  '10_0': 'KordLi_HV',
  '11_0': 'Aobo_ET',
  '12_0': 'Dyness',
  '13_0': 'Pylon_HV',
  '14_0': 'Soluna_HV',
  '15_0': 'Ravo',
  '16_0': 'WeCo_HV',
  '17_0': 'TERNIA',
  '18_0': 'Mint-JKE',
  '19_0': 'Fialto_HV',
  '20_0': 'DreamMaker_HV',
  '21_0': 'Pranwick_HV',
  '22_0': 'Boost_HV',
  '23_0': 'e-Velmix-HV',
};
const entries = Object.entries(batteries);

interface BatteryListProps {
  chosen: string;
  onChange: (battery: OptionItem) => void;
}

function BatteryList({ chosen, onChange }: BatteryListProps) {
  const { t } = useI18nFormat();
  const items = entries.map(([value, name]) => ({ value, text: t(textKey(name)) }));
  return <OptionPage items={items} isChosen={({ value }) => value === chosen} onChoose={onChange} />;
}

interface BatteryChoiceProps extends Pick<BatteryListProps, 'onChange'> {
  /** Begins with what the register `batteryMode` holds. */
  value?: readonly number[];
}

/** For a page with a layout of its own: the same list, whose choice the page keeps. */
export const BatteryChoice = ({ value: [held = 0] = [], onChange }: BatteryChoiceProps) => (
  <BatteryList chosen={`${(held >> 16) & 0xff}_${held & 0xff}`} onChange={onChange} />
);

/** The model of a battery. */
export default function BatterySelect() {
  const { value } = usePageParams('/directConnection/batterySelect');
  const answer = useResult<readonly OptionItem[]>();
  return <BatteryList chosen={String(value)} onChange={(item) => answer([item])} />;
}
