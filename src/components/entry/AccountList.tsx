/*
 * Shows the logins it is given as a menu and reports the one pressed. It keeps no state: whoever
 * renders it decides when it is open and closes it.
 */
import { ScrollView, Text } from 'react-native';
import { keepsFocus } from '@/components/kit/keepsFocus';
import { PressArea } from '@/components/kit/PressArea';
import { myStyleSheet } from '@/core/style/myStyleSheet';
import appTheme from '@/theme/appTheme';
import { ink } from '@/theme/ink';

/**
 * Generic so that the chosen entry comes back whole, with whatever it holds besides `account`.
 */
interface AccountListProps<Login> {
  /**
   * `account` is also the React key, so no two entries may share one.
   */
  accounts: readonly Login[];
  onChoose: (login: Login) => void;
}

/** The earlier logins, hanging from the account field. */
export const AccountList = <Login extends { account: string }>({ accounts, onChoose }: AccountListProps<Login>) => (
  <ScrollView role="menu" keyboardShouldPersistTaps="always" nestedScrollEnabled style={styles.list} {...keepsFocus}>
    {accounts.map((entry) => (
      <PressArea key={entry.account} role="menuitem" tabIndex={-1} onPress={() => onChoose(entry)} style={styles.row}>
        <Text numberOfLines={1} style={styles.text}>
          {entry.account}
        </Text>
      </PressArea>
    ))}
  </ScrollView>
);

/**
 * The 52 clears LoginField's box of 48 by 4. Three rows of 44 fit into 150, and part of a fourth
 * shows that there is more.
 */
const styles = myStyleSheet.create({
  list: {
    position: 'absolute',
    top: 52,
    left: 0,
    right: 0,
    maxHeight: 150,
    borderRadius: 8,
    backgroundColor: ink.paper,
    boxShadow: '0 4px 16px rgba(0, 0, 0, 0.16)',
  },
  row: { minHeight: 44, justifyContent: 'center', paddingHorizontal: 14 },
  text: { fontSize: 14, lineHeight: 20, color: appTheme.fontPrimary },
});
