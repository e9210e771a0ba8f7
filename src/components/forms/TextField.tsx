import { useState } from 'react';
import type { FieldProps } from './formFieldOption';
import { TextRow } from './TextRow';
import { useFieldTexts } from './useFieldTexts';

export interface TextFieldProps extends Omit<FieldProps, 'type'> {
  type?: 'text' | 'password' | 'account';
  /** The look of the login pages. */
  isLoginStyle?: boolean;
  /** Tells of "account" fields whether they have the focus. */
  focusStateChange?: (isFocused: boolean) => void;
}

/** A line of text, which is reported with every key. */
export function TextField({ type = 'text', value, error, verify, onChange, focusStateChange, ...row }: TextFieldProps) {
  const texts = useFieldTexts();
  const text = String(value ?? '');
  /** An empty field is left in peace until the user has been there. */
  const [isEntered, setEntered] = useState(false);
  const check = () => {
    if (row.readOnly || row.mode === 'view' || !(text || isEntered)) return '';
    if (verify) return verify(text);
    return row.isRequired && !text.trim() ? texts.required(row.title) : '';
  };

  return (
    <TextRow
      {...row}
      text={text}
      readText={type === 'password' && text ? '••••••••' : text}
      copyText={text}
      isPassword={type === 'password'}
      error={error || check()}
      onChangeText={(typed) => {
        setEntered(true);
        onChange?.(typed, verify?.(typed));
      }}
      onFocusChange={(isFocused) => {
        if (!isFocused) setEntered(true);
        if (type === 'account') focusStateChange?.(isFocused);
      }}
    />
  );
}
