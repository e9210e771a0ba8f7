import { getDynamicElecPriceAdvancedSetting, getDynamicElecPriceUserSetting } from '@/api/deviceOpsApi';
import { StateView } from '@/components/state/StateView';
import { useFetched } from '@/core/fetch/useFetched';
import { usePageParams } from '@/core/navigation/usePageParams';
import { PriceRuleForm } from './PriceRuleForm';

async function fetchRule(sn: string) {
  const [setting, rule] = await Promise.all([
    getDynamicElecPriceUserSetting(sn),
    getDynamicElecPriceAdvancedSetting(sn),
  ]);
  return { setting: setting ?? {}, rule: rule ?? {} };
}

/** Which prices of a day are high and which are low, and what an inverter does at each of them. */
export default function AdvancedSettings() {
  const { sn } = usePageParams('/screens/paramsController/IntelligentMode/AdvancedSetting');
  const fetched = useFetched(sn, () => fetchRule(sn), { asksOnce: true });
  return (
    <StateView of={fetched}>
      {({ setting, rule }) => <PriceRuleForm key={sn} setting={setting} stored={rule} />}
    </StateView>
  );
}
