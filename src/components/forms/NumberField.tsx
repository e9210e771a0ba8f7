import { useState } from 'react';
import { decimalFormatter } from '@/core/format/formatHelpers';
import { parseNumber } from '@/core/format/parseNumber';
import { typedDecimal } from '@/core/format/typedDecimal';
import type { FieldProps } from './formFieldOption';
import { numberKeyboard } from './numberKeyboard';
import { TextRow } from './TextRow';
import { useDraft } from './useDraft';
import { useFieldTexts } from './useFieldTexts';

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
  const stored = String(value ?? '');
  const isNoNumber = (text: string) => text !== '' && parseNumber(text) === undefined;
  const check = (text: string) => (isNoNumber(text) ? texts.noNumber : verify?.(text) || '');
  const [text, setText] = useState(decimalFormatter(stored));
  const [owned, setOwned] = useState(stored);
  const [noNumber, setNoNumber] = useState<{ typed: string; reported: string }>();
  if (owned !== stored) {
    setOwned(stored);
    setText(noNumber?.reported === stored ? noNumber.typed : decimalFormatter(stored));
  }

  const { draft, change, commit } = useDraft(fieldName, (typed) => {
    const number = typedDecimal(typed);
    // What is no number stays to be seen as it was typed.
    setNoNumber(isNoNumber(number) ? { typed, reported: number } : undefined);
    setText(isNoNumber(number) ? typed : decimalFormatter(number));
    onChange?.(number, check(number));
    return number;
  });

  const [isTyped, setTyped] = useState(false);
  const ownError = () => {
    const number = draft === undefined ? stored : typedDecimal(draft);
    // What is only shown may have a unit, and nobody can mend it.
    if (row.readOnly || row.mode === 'view' || !(number || isTyped)) return '';
    return row.isRequired && !verify && !number ? texts.required(row.title) : check(number);
  };

  return (
    <TextRow
      {...row}
      fieldName={fieldName}
      keyboardType={keyboardType}
      text={draft ?? text}
      readText={decimalFormatter(stored)}
      copyText={stored}
      error={(draft === undefined && error) || ownError()}
      onChangeText={(typed) => {
        change(typed);
        setTyped(true);
      }}
      onFocusChange={(isFocused) => !isFocused && commit()}
      leavesWithKeyboard
    />
  );
}
