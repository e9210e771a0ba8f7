import { useState } from 'react';
import type { FieldProps } from './formFieldOption';
import { TextRow } from './TextRow';
import { useDraft } from './useDraft';
import { useFieldError } from './useFieldError';

/** A line of text that is reported when it is left. Only a new `key` makes the field take another text from its owner. */
export function UncontrolledTextField({ value, error, verify, onChange, fieldName = '', ...row }: FieldProps) {
  const stored = String(value ?? '');
  const [text, setText] = useState(stored);
  const [shownError, showError] = useFieldError(error);
  const { draft, change, commit } = useDraft(fieldName, (typed) => {
    setText(typed);
    onChange?.(typed, verify?.(typed));
    return typed;
  });

  return (
    <TextRow
      {...row}
      fieldName={fieldName}
      text={draft ?? text}
      readText={stored}
      copyText={stored}
      error={shownError}
      onChangeText={(typed) => {
        change(typed);
        showError(verify?.(typed));
      }}
      onFocusChange={(isFocused) => !isFocused && commit()}
    />
  );
}
