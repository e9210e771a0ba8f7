import { useNavigation, useRoute } from '@react-navigation/native';
import { useRef, useState } from 'react';
import { ChoiceCards } from '@/components/settings/ChoiceCards';
import type { ChosenValue } from '@/components/settings/CustomCommand';
import { useCommandSheet } from '@/components/settings/useCommandSheet';
import { useSubmit } from '@/core/fetch/useSubmit';
import { textKey } from '@/core/i18n/i18nCore';
import { useI18nFormat } from '@/core/i18n/useI18nFormat';
import { useResult } from '@/core/navigation/answers';
import { usePageParams } from '@/core/navigation/usePageParams';
import { cloudSource } from '@/device/cloudSettings/cloudSource';
import { directSource } from '@/device/directSettings/directSource';
import type { RegisterAccess } from '@/device/settings/source';

/** The work mode of an inverter, through the cloud or at the device, written as soon as it is confirmed. */
export default function WorkModel() {
  const { t } = useI18nFormat();
  const { sn, title, defaultValue, options } = usePageParams('/screens/paramsController/workModel');
  const isDirect = useRoute().name.startsWith('directConnection');
  const device: RegisterAccess = isDirect ? directSource() : cloudSource(sn);
  const navigation = useNavigation();
  const { send, sheet } = useCommandSheet(device);
  const answer = useResult<ChosenValue>();

  /** What the device holds; no number while nobody knows. */
  const [held, setHeld] = useState(Number(defaultValue.value));
  const [chosen = held, setChosen] = useState<number>();
  const mode = options.find(({ value }) => value === chosen);
  const [isBusy, submit] = useSubmit();
  const lastSent = useRef<number>(undefined);
  const lastChosen = useRef<number>(undefined);

  const choose = (value: number) => {
    lastChosen.current = value;
    setChosen(value);
  };

  const confirm = async ({ value, text }: (typeof options)[number]) => {
    lastSent.current = value;
    lastChosen.current = value;
    // Whoever has chosen another one since is not done here.
    const finish = () => (lastChosen.current === value ? answer({ value }) : setHeld(value));
    const lines = [{ code: 'workMode', title, value: t(textKey(text)) }];
    const failed = await send([{ field: 'workMode', value, lines }], (missed) => {
      // By now another one may be on its way.
      if (!missed.length && value === lastSent.current && navigation.isFocused()) finish();
    });
    // Until it is known what the device has made of it, the page shows the mode that it had.
    if (failed.length) setChosen(undefined);
    let present = failed.length ? Number.NaN : value;
    const isTold = await submit(async (signal) => {
      if (!failed.length) return;
      const { values } = await device.read(['workMode'], signal);
      present = Number(values.workMode ?? Number.NaN);
    });
    if (isTold && present === value) return finish();
    setHeld(present);
  };

  return (
    <>
      <ChoiceCards
        options={options.map((option) => ({ ...option, text: textKey(option.text) }))}
        value={chosen}
        onChoose={choose}
        // At the device itself, whoever sets it up may confirm the mode that it has.
        onConfirm={mode && (isDirect || chosen !== held) && !isBusy ? () => void confirm(mode) : undefined}
      />
      {sheet}
    </>
  );
}
