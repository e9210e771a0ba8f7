import { useIsFocused, useNavigation } from '@react-navigation/native';
import { useEffect, useLayoutEffect, useState } from 'react';
import type { FormFieldOption, FormRecord } from '@/components/forms/formFieldOption';
import { OptionsForm } from '@/components/forms/OptionsForm';
import { BackButton } from '@/components/header/BackButton';
import { Button } from '@/components/kit/Button';
import { Card } from '@/components/kit/Card';
import { KeyboardView } from '@/components/kit/KeyboardView';
import { LiveText } from '@/components/kit/LiveText';
import { settings } from '@/core/config/settings';
import { useSubmit } from '@/core/fetch/useSubmit';
import { useI18nFormat } from '@/core/i18n/useI18nFormat';
import { navigate } from '@/core/navigation/rootNavigation';
import { usePageParams } from '@/core/navigation/usePageParams';
import { directConnect } from '@/core/session/sessionGlobals';
import { myStyleSheet } from '@/core/style/myStyleSheet';
import { showToast } from '@/core/toast/Toast';
import { directSession } from '@/device/link/directSession';
import { keepBluetoothAlive } from '@/device/link/keepBluetoothAlive';
import { ink } from '@/theme/ink';
import { logInAtDevice } from './logInAtDevice';
import type { DirectLogin } from './mayEnter';

/** The login at the device that the phone has just been linked to. The password is compared here and goes nowhere. */
export default function UserLogin() {
  const { t } = useI18nFormat();
  const { from } = usePageParams('/directConnection/userLogin');
  const navigation = useNavigation();
  const isFocused = useIsFocused();
  const isBluetooth = from !== 'wifi';
  const hasInstallers = !isBluetooth || settings.BLUETOOTH_INSTALLER_CODE !== '';
  const [login, setLogin] = useState<DirectLogin>({ loginType: hasInstallers ? 'DISTRIBUTOR' : 'OWNER', password: '' });
  const [isSilent, setSilent] = useState(false);
  const [isBusy, run] = useSubmit();
  const isInstaller = login.loginType === 'DISTRIBUTOR';

  useLayoutEffect(() => {
    navigation.setOptions({ gestureEnabled: false });
    if (from !== 'barcode') return;
    navigation.setOptions({ headerLeft: () => <BackButton onPress={() => navigate('directConnection/login')} /> });
  }, [navigation, from]);
  useEffect(() => {
    if (!isFocused) return;
    directConnect.isLoginPage = true;
    return () => {
      directConnect.isLoginPage = false;
    };
  }, [isFocused]);
  // At once, not when the page has slid away: by then another device may be connected.
  useEffect(() => navigation.addListener('beforeRemove', () => void directSession.end()), [navigation]);

  const change = (changed: FormRecord) => setLogin(changed as DirectLogin);

  const enter = async () => {
    let isRight = false;
    setSilent(false);
    directConnect.btnLogin = true;
    const hasAnswered = await run(async (signal) => {
      try {
        isRight = await logInAtDevice(login, isBluetooth, signal);
      } catch (problem) {
        setSilent(true);
        throw problem;
      }
    });
    directConnect.btnLogin = false;
    if (!hasAnswered) return;
    if (!isRight) {
      showToast(t('login.passwordError'));
      return;
    }
    if (isBluetooth) keepBluetoothAlive();
    navigate('directConnection', { screen: 'directConnection/home', params: { from } });
  };

  const options: FormFieldOption[] = [
    {
      key: 'loginType',
      title: t('login.loginRole'),
      type: 'pick',
      isShown: true,
      options: [
        { value: 'OWNER', text: t('login.owner') },
        { value: 'DISTRIBUTOR', text: t('login.installer'), hidden: !hasInstallers },
      ],
    },
    {
      key: 'password',
      title: t('login.password'),
      type: 'password',
      isShown: isInstaller,
      verify: (password) => !password && t('login.pwdEmpty'),
      onSubmitEditing: () => login.password && !isBusy && void enter(),
    },
  ];

  return (
    <KeyboardView>
      <Card containerStyle={styles.card}>
        <OptionsForm pure mode="edit" showAllLines options={options} value={login} onChange={change} />
      </Card>
      {isSilent && (
        <LiveText role="alert" style={styles.problem}>
          {t('direct.silentDevice')}
        </LiveText>
      )}
      <Button
        title={t('login.login')}
        preQuickClick={false}
        loading={isBusy}
        disabled={isInstaller && !login.password}
        onPress={enter}
        containerStyle={styles.button}
      />
    </KeyboardView>
  );
}

const styles = myStyleSheet.create({
  card: { margin: 16 },
  problem: { marginHorizontal: 32, fontSize: 14, lineHeight: 20, color: ink.error },
  button: { margin: 16 },
});
