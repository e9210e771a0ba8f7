/*
 * Puts two fields, a list of earlier logins and a tick box together, while the parent owns every
 * value and checks it. The only state here is whether the list is open, driven by the focus and
 * the text of the account field. Submitting the account or choosing a login leads to the password,
 * and submitting the password calls `onSubmit`.
 */
import { type ReactNode, useRef, useState } from 'react';
import { Platform, Text, type TextInput, View } from 'react-native';
import { myStyleSheet } from '@/core/style/myStyleSheet';
import { ink } from '@/theme/ink';
import { PressArea } from '../kit/PressArea';
import { TickBox } from '../kit/TickBox';
import { AccountList } from './AccountList';
import { EntryLine } from './EntryLine';
import { LoginField } from './LoginField';

type Field = 'account' | 'password';

/**
 * The Record adds `account` and `password` as required strings, under the same names that
 * `onChange`, `onLeave` and `problems` use.
 */
interface LoginFormProps<Login> extends Record<Field, string> {
  labels: Record<Field | 'remember', string>;
  problems?: Partial<Record<Field, string>>;
  isRemember: boolean;
  /** Earlier logins, offered while the account is being chosen. */
  accounts: readonly Login[];
  onChange: (field: Field, text: string) => void;
  onChoose: (login: Login) => void;
  onToggleRemember: () => void;
  /**
   * Called once focus has left a field, which is a moment to check its text.
   */
  onLeave?: (field: Field) => void;
  onSubmit: () => void;
  /** Stands at the end of the last line. */
  children?: ReactNode;
}

/**
 * The part of a DOM key event that moveByArrow uses, as it runs on the web alone.
 */
interface KeyPress {
  key: string;
  currentTarget: HTMLElement;
  preventDefault: () => void;
}

const steps: Record<string, number | undefined> = { ArrowDown: 1, ArrowUp: -1 };

/** Leads from a field into its menu and back, while Tab goes on to the next field. */
function moveByArrow(event: KeyPress): void {
  const step = steps[event.key];
  // In document order the input comes first and the menu rows follow, since LoginField renders its
  // children after the input. With the list closed, the input is the only place.
  const places = [...event.currentTarget.querySelectorAll<HTMLElement>('input, [role=menuitem]')];
  // From the input at 0, ArrowDown leads to the first row at 1 and ArrowUp asks for -1, which is
  // undefined. The same happens below the last row and for other keys, which then keep their usual
  // effect.
  const next = step && places[places.indexOf(document.activeElement as HTMLElement) + step];
  if (!next) return;
  // Otherwise the arrow would also move the caret or scroll the list.
  event.preventDefault();
  next.focus();
}

/** Account and password, and whether they are remembered. */
export function LoginForm<Login extends { account: string }>({
  labels,
  account,
  password,
  problems,
  isRemember,
  accounts,
  onChange,
  onChoose,
  onToggleRemember,
  onLeave,
  onSubmit,
  children,
}: LoginFormProps<Login>) {
  const passwordInput = useRef<TextInput>(null);
  const [isListOpen, setListOpen] = useState(false);
  const toPassword = () => passwordInput.current?.focus();

  // The capturing handler sees the key before the input or a row does, and it is left out on
  // native platforms, which have no DOM to search.
  return (
    <>
      <View style={styles.account} {...(Platform.OS === 'web' && { onKeyDownCapture: moveByArrow })}>
        <LoginField
          label={labels.account}
          value={account}
          onChange={(text) => {
            // Typing closes the list and emptying the field opens it again.
            setListOpen(text === '');
            onChange('account', text);
          }}
          error={problems?.account}
          inputMode="email"
          autoComplete="username"
          returnKeyType="next"
          onSubmitEditing={toPassword}
          onFocusChange={(isFocused) => {
            // Focus opens the list even if the field already has text.
            setListOpen(isFocused);
            if (!isFocused) onLeave?.('account');
          }}
        >
          {isListOpen && accounts.length > 0 && (
            <AccountList
              accounts={accounts}
              onChoose={(login) => {
                // The login is handed over before the focus moves. Nothing here closes the list:
                // that follows from the account field losing focus.
                onChoose(login);
                toPassword();
              }}
            />
          )}
        </LoginField>
      </View>
      <LoginField
        ref={passwordInput}
        label={labels.password}
        value={password}
        onChange={(text) => onChange('password', text)}
        error={problems?.password}
        isPassword
        autoComplete="current-password"
        returnKeyType="go"
        onSubmitEditing={onSubmit}
        onFocusChange={(isFocused) => !isFocused && onLeave?.('password')}
      />
      <EntryLine>
        <PressArea role="checkbox" aria-checked={isRemember} onPress={onToggleRemember} style={styles.remember}>
          <TickBox isChecked={isRemember} />
          <Text style={styles.text}>{labels.remember}</Text>
        </PressArea>
        {children}
      </EntryLine>
    </>
  );
}

const styles = myStyleSheet.create({
  // Its list hangs over the password.
  account: { zIndex: 1 },
  remember: { minHeight: 44, flexDirection: 'row', alignItems: 'center', gap: 8 },
  text: { fontSize: 12, lineHeight: 18, color: ink.normal },
});
