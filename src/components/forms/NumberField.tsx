import { useState } from 'react';
import { decimalFormatter } from '@/core/format/formatHelpers';
import { parseNumber } from '@/core/format/parseNumber';
import type { FieldProps } from './formFieldOption';
import { numberKeyboard } from './numberKeyboard';
import { TextRow } from './TextRow';
import { useDraft } from './useDraft';
import { useFieldError } from './useFieldError';
import { useFieldTexts } from './useFieldTexts';

/** With a point before the decimals, whichever separator was typed. */
const normalised = (typed: string): string => typed.trim().replaceAll(',', '.');

interface NumberFieldProps extends Omit<FieldProps, 'type'> {
  /** The look of the login pages. */
  isLoginStyle?: boolean;
}

/**
 * A number, written with the separator of the user's language and reported when the field is left, as a text with a
 * point. A text that is no number is reported as it is, together with what is wrong with it.
 */
export function NumberField({
  value,
  error,
  verify,
  onChange,
  fieldName = '',
  keyboardType = numberKeyboard,
  ...row
}: NumberFieldProps) {
  const texts = useFieldTexts();
  const check = (text: string) => verify?.(text) || (text && parseNumber(text) === undefined ? texts.noNumber : '');
  const [shownError, showError] = useFieldError(error, value, (next) => check(String(next)));

  // The number 0 counts as nothing filled in, as in the check of the form.
  const [text, setText] = useState(decimalFormatter(value || ''));
  const [owned, setOwned] = useState(value);
  if (owned !== value) {
    setOwned(value);
    setText(decimalFormatter(value || ''));
  }

  const { draft, change, commit } = useDraft(fieldName, (typed) => {
    const number = normalised(typed);
    setText(decimalFormatter(number));
    onChange?.(number, check(number));
    return number;
  });

  return (
    <TextRow
      {...row}
      fieldName={fieldName}
      keyboardType={keyboardType}
      text={draft ?? text}
      readText={decimalFormatter(value)}
      copyText={String(value ?? '')}
      error={shownError}
      onChangeText={(typed) => {
        change(typed);
        const isMissing = row.isRequired && !verify && !typed;
        showError(isMissing ? texts.required(row.title) : check(normalised(typed)));
      }}
      onFocusChange={(isFocused) => !isFocused && commit()}
      leavesWithKeyboard
    />
  );
}
