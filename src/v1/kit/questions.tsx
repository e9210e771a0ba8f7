import type { ReactNode } from 'react';
import { Accent } from '@/components/kit/accent';
import { BottomSheetPlus, type MenuItem } from '@/components/kit/BottomSheetPlus';
import { DateTimePicker } from '@/components/kit/pickers/DateTimePicker';
import { showLayer } from '@/platform/layers';
import { accentV1 } from '../brand/accentV1';
import { kitLookV1 } from './kitLookV1';
import { PrivacyQuestion } from './PrivacyQuestion';
import { type Question, QuestionV1 } from './QuestionV1';
import { WheelChoice, type WheelOption } from './WheelChoice';
import { wheelLookV1 } from './wheelLookV1';

/** A window of the legacy pages. */
export const showLayerV1 = <Answer,>(draw: (answer: (value?: Answer) => void, isOpen: boolean) => ReactNode) =>
  showLayer<Answer>((answer, isOpen) => <Accent value={accentV1}>{draw(answer, isOpen)}</Accent>);

/** Tells something that the user takes note of. With `yes`, which names what follows, only that button closes it. */
export async function tell(title: string, text: string, yes?: string): Promise<void> {
  await showLayerV1((answer, isOpen) => (
    <QuestionV1 title={title} text={text} yes={yes} isNotice isOpen={isOpen} answer={() => answer()} />
  ));
}

/** Whether the user said yes and, with `work`, whether that has succeeded. */
export const ask = async (question: Question): Promise<boolean> =>
  !!(await showLayerV1<boolean>((answer, isOpen) => <QuestionV1 {...question} isOpen={isOpen} answer={answer} />));

/** When the user has accepted the privacy policy, "YYYY-MM-DD HH:mm:ss"; `record` sends that while the dialog stays open. */
export const askConsent = (record?: (agreeTime: string) => Promise<unknown>): Promise<string | undefined> =>
  showLayerV1<string>((answer, isOpen) => <PrivacyQuestion isOpen={isOpen} record={record} answer={answer} />);

/** One of a few on a wheel, which begins at the chosen one; undefined when it is left without a choice. */
export const choose = <Option extends WheelOption>(
  options: readonly Option[],
  isChosen: (option: Option) => boolean = () => false,
): Promise<Option | undefined> => {
  const start = Math.max(0, options.findIndex(isChosen));
  return showLayerV1<Option>((answer, isOpen) => (
    <WheelChoice options={options} start={start} isOpen={isOpen} answer={answer} />
  ));
};

/** One entry of a menu at the lower edge of the screen; undefined when it is left without a choice. */
export const chooseEntry = <Entry extends MenuItem>(entries: readonly Entry[]): Promise<Entry | undefined> =>
  showLayerV1<Entry>((answer, isOpen) => (
    <BottomSheetPlus
      visible={isOpen}
      menuList={entries}
      menuOnClick={answer}
      onBackdropPress={() => answer()}
      look={kitLookV1}
    />
  ));

interface TimeLimits {
  /** Where the wheels begin; without it at the present time. */
  now?: string;
  /** Days, "YYYY-MM-DD". */
  earliest?: string;
  latest?: string;
}

/** A date or time as the format writes it: "HH:mm", "YYYY-MM-DD" and their like, the larger units first. */
export const chooseTime = (format: string, { now, earliest, latest }: TimeLimits = {}): Promise<string | undefined> =>
  showLayerV1<string>((answer, isOpen) => (
    <DateTimePicker
      visible={isOpen}
      format={format}
      defaultTime={now}
      minDate={earliest}
      maxDate={latest}
      confirm={({ value }) => {
        const texts = value.values();
        answer(format.replace(/[YMDHms]+/g, () => texts.next().value ?? ''));
      }}
      onBackdropPress={() => answer()}
      look={wheelLookV1}
    />
  ));
