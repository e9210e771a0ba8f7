import type { FieldProps } from './formFieldOption';
import { TextRow } from './TextRow';
import { useFieldError } from './useFieldError';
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
  const check = (typed: string) => {
    if (verify) return verify(typed);
    return row.isRequired && !typed ? texts.required(row.title) : '';
  };
  const [shownError, showError] = useFieldError(error, text, check);

  return (
    <TextRow
      {...row}
      text={text}
      readText={type === 'password' && text ? '••••••••' : text}
      copyText={text}
      isPassword={type === 'password'}
      error={shownError}
      onChangeText={(typed) => {
        const verdict = verify?.(typed);
        onChange?.(typed, verdict);
        showError(check(typed));
      }}
      onFocusChange={(isFocused) => {
        if (!isFocused) showError(check(text));
        if (type === 'account') focusStateChange?.(isFocused);
      }}
    />
  );
}
