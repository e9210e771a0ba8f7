import { OptionPage } from '@/components/pickers/OptionPage';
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

/** The model of a battery. */
export default function BatterySelect() {
  const { value } = usePageParams('/directConnection/batterySelect');
  const answer = useResult<readonly OptionItem[]>();
  const { t } = useI18nFormat();
  const items = entries.map(([value, name]) => ({ value, text: name === 'No_Battery' ? t(name) : name }));
  return (
    <OptionPage items={items} isChosen={(item) => item.value === String(value)} onChoose={(item) => answer([item])} />
  );
}
