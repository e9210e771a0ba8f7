import { parseNumber } from '@/core/format/parseNumber';
import type { FieldValue, FormErrors, FormFieldOption, FormRecord, Verdict } from './formFieldOption';
import { pageLinkRoutes } from './pageLinkRoutes';
import type { FieldTexts } from './useFieldTexts';

/** Whether a field stores a record, of which the member `value` counts. */
const holdsRecord = ({ type = 'text' }: FormFieldOption): boolean =>
  type === 'button' ||
  type === 'customize-pick' ||
  (type in pageLinkRoutes && type !== 'wifiList' && type !== 'jurisdiction');

function isMissing(option: FormFieldOption, value: FieldValue): boolean {
  if (holdsRecord(option)) return !value?.value;
  // An option may stand for 0 or false; whoever chose it has chosen.
  const values = option.options?.map((choice) => choice.key ?? choice.value);
  const isChosen = option.type === 'pick' && value !== '' && values?.includes(value);
  const isZero = option.type === 'inputNumber' && value === 0;
  return !String(value || '').trim() && !isChosen && !isZero;
}

const isNoNumber = ({ type }: FormFieldOption, value: FieldValue): boolean =>
  type === 'inputNumber' && !!value && parseNumber(String(value)) === undefined;

/**
 * What is wrong with the shown fields of a record. With `verifyed` those that may stay empty are verified too, unless
 * the user can't change them.
 */
export function checkFields(
  options: readonly FormFieldOption[],
  record: FormRecord,
  verifyed: boolean,
  texts: FieldTexts,
): FormErrors {
  const errorOf = (option: FormFieldOption): Verdict => {
    const value = record[option.key];
    const isVerified = option.isRequired || (verifyed && !option.readOnly && (value || value === 0));
    return (
      (isNoNumber(option, value) && texts.noNumber) ||
      (isVerified && option.verify?.(value)) ||
      (option.isRequired && isMissing(option, value) && texts.required(option.title))
    );
  };
  const errors: FormErrors = {};
  for (const option of options) {
    const error = option.isShown && errorOf(option);
    if (error) errors[option.key] = error;
  }
  return errors;
}
