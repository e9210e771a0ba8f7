import { useState } from 'react';
import { Pressable, StyleSheet, Text, TextInput, View } from 'react-native';
import { SafeAreaView } from 'react-native-safe-area-context';
import { login } from '@/api/userApi';
import { build } from '@/core/config/build';
import { useI18nFormat } from '@/core/i18n/useI18nFormat';
import { passwordFormat } from '@/core/session/passwordCodec';
import { StorageUtils, TOKEN, userInfo } from '@/core/session/sessionGlobals';
import { simpleActions } from '@/core/store/slices/appSlice';
import { store } from '@/core/store/store';
import appTheme from '@/theme/appTheme';
import { openHome } from './openHome';

async function startSession(account: string, password: string): Promise<void> {
  const [token, userType] = await login({ account, pwd: passwordFormat(password) });
  Object.assign(userInfo, { tokenVal: token, role: userType });
  store.dispatch(simpleActions.setToken(token));
  store.dispatch(simpleActions.setLoginUserType(userType));
  await Promise.all([StorageUtils.add(TOKEN, token), StorageUtils.add('loginUserType', userType)]);
  openHome(userType);
}

export default function Login() {
  const { t } = useI18nFormat();
  const [account, setAccount] = useState('');
  const [password, setPassword] = useState('');
  const [isBusy, setBusy] = useState(false);
  const isReady = account.trim() !== '' && password !== '' && !isBusy;

  const submit = async () => {
    if (!isReady) return;
    setBusy(true);
    // The client shows what the server says; the fields keep what was typed.
    await startSession(account.trim(), password).catch(() => {});
    setBusy(false);
  };

  return (
    <SafeAreaView style={styles.page}>
      <Text role="heading" style={styles.title}>
        {build.APP_NAME}
      </Text>
      <TextInput
        aria-label={t('login.account')}
        placeholder={t('login.account')}
        value={account}
        onChangeText={setAccount}
        autoCapitalize="none"
        autoComplete="email"
        inputMode="email"
        style={styles.input}
      />
      <TextInput
        aria-label={t('login.password')}
        placeholder={t('login.password')}
        value={password}
        onChangeText={setPassword}
        onSubmitEditing={submit}
        autoComplete="current-password"
        secureTextEntry
        style={styles.input}
      />
      <View style={styles.gap} />
      <Pressable
        role="button"
        disabled={!isReady}
        onPress={submit}
        style={[styles.button, !isReady && { backgroundColor: appTheme.buttonDisableColor }]}
      >
        <Text style={styles.buttonText}>{t('login.login')}</Text>
      </Pressable>
    </SafeAreaView>
  );
}

const styles = StyleSheet.create({
  page: { flex: 1, justifyContent: 'center', padding: 32, backgroundColor: appTheme.whiteColor },
  title: { marginBottom: 32, fontSize: 24, fontWeight: '600', color: appTheme.fontPrimary, textAlign: 'center' },
  input: {
    height: 48,
    marginBottom: 16,
    paddingHorizontal: 16,
    borderRadius: 8,
    fontSize: 16,
    color: appTheme.fontPrimary,
    backgroundColor: appTheme.gapColor,
  },
  gap: { height: 8 },
  button: {
    height: 48,
    alignItems: 'center',
    justifyContent: 'center',
    borderRadius: 24,
    backgroundColor: appTheme.buttonColor,
  },
  buttonText: { fontSize: 16, fontWeight: '600', color: appTheme.whiteColor },
});
