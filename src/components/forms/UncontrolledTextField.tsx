import { useState } from 'react';
import type { FieldProps } from './formFieldOption';
import { TextRow } from './TextRow';
import { useDraft } from './useDraft';

/** A line of text that is reported when it is left. Only a new `key` makes the field take another text from its owner. */
export function UncontrolledTextField({ value, error, verify, onChange, fieldName = '', ...row }: FieldProps) {
  const stored = String(value ?? '');
  const [text, setText] = useState(stored);
  const [isTyped, setTyped] = useState(false);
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
      error={(draft === undefined && error) || (isTyped && verify?.(draft ?? text))}
      onChangeText={(typed) => {
        change(typed);
        setTyped(true);
      }}
      onFocusChange={(isFocused) => !isFocused && commit()}
    />
  );
}
