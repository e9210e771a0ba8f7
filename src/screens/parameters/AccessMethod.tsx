import { useState } from 'react';
import { CustomIcon, type CustomIconName } from '@/components/icons/CustomIcon';
import { ChoiceCards } from '@/components/settings/ChoiceCards';
import type { ChosenValue } from '@/components/settings/CustomCommand';
import { textKey } from '@/core/i18n/i18nCore';
import { useResult } from '@/core/navigation/answers';
import { usePageParams } from '@/core/navigation/usePageParams';
import appTheme from '@/theme/appTheme';
import { ink } from '@/theme/ink';

const wirings: Record<number, { name: CustomIconName; size: number }> = {
  1: { name: 'a-app_GENport', size: 102 },
  2: { name: 'a-app_ATSaccess', size: 112 },
  3: { name: 'a-app_GRIDport', size: 102 },
};

/** How a generator is wired to its inverter. */
export default function AccessMethod() {
  const { defaultValue, options } = usePageParams('/screens/paramsController/accessMethod');
  const [chosen, setChosen] = useState(Number(defaultValue.value));
  const answer = useResult<ChosenValue>();

  const cards = options.map(({ value, text }) => {
    const color = value === chosen ? appTheme.buttonColor : ink.normal;
    return { value, text: textKey(text), picture: wirings[value] && <CustomIcon {...wirings[value]} color={color} /> };
  });
  return (
    <ChoiceCards options={cards} value={chosen} onChoose={setChosen} onConfirm={() => answer({ value: chosen })} />
  );
}
