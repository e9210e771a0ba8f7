import { useState } from 'react';
import { getIntelligentModeCountryList } from '@/api/commonApi';
import { getDynamicElecPriceUserSetting } from '@/api/deviceOpsApi';
import { useOnBackPress } from '@/components/header/useOnBackPress';
import { usePageTitle } from '@/components/header/usePageTitle';
import { StateView } from '@/components/state/StateView';
import { useFetched } from '@/core/fetch/useFetched';
import { useI18nFormat } from '@/core/i18n/useI18nFormat';
import { usePageParams } from '@/core/navigation/usePageParams';
import { PriceSettingForm } from './PriceSettingForm';
import type { PriceCountries } from './priceMarket';
import { usePriceHelp } from './usePriceHelp';

const titles = ['AIMode.dataSource', 'AIMode.extraCharge', 'AIMode.powerLimit'] as const;

async function fetchSetting(sn: string) {
  const [setting, countries] = await Promise.all([
    getDynamicElecPriceUserSetting(sn),
    // The page on which a country is chosen asks again.
    getIntelligentModeCountryList({ isAllSource: true }).catch((): PriceCountries => ({})),
  ]);
  return { setting: setting ?? {}, countries: countries ?? {} };
}

/** Which prices an inverter follows, and what it may take from the grid and give to it: on one page, or step by step. */
export default function IntelligentModeSetting() {
  const { t } = useI18nFormat();
  const { sn, showAllStep = true } = usePageParams('/screens/paramsController/IntelligentMode/BasicSetting');
  const fetched = useFetched(sn, () => fetchSetting(sn), { asksOnce: true });
  const [step, setStep] = useState(0);

  usePageTitle(t(showAllStep ? 'basic.configuration' : titles[step]));
  usePriceHelp(!showAllStep && step === 1);
  useOnBackPress(step > 0 ? () => setStep(step - 1) : undefined);

  return (
    <StateView of={fetched}>
      {({ setting, countries }) => (
        <PriceSettingForm
          key={sn}
          setting={setting}
          countries={countries}
          step={showAllStep ? undefined : step}
          onNext={() => setStep(step + 1)}
        />
      )}
    </StateView>
  );
}
