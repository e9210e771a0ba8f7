import { useEffect } from 'react';
import { Text } from 'react-native';
import { PressArea } from '@/components/kit/PressArea';
import { useSubmit } from '@/core/fetch/useSubmit';
import { useI18nFormat } from '@/core/i18n/useI18nFormat';
import { navigate } from '@/core/navigation/rootNavigation';
import { directConnect } from '@/core/session/sessionGlobals';
import { simpleActions } from '@/core/store/slices/paramsControllerSlice';
import { store } from '@/core/store/store';
import { myStyleSheet } from '@/core/style/myStyleSheet';
import { hasCommunicationFunc } from '@/device/capabilities/deviceFeatures';
import { SNParseUtil } from '@/device/identity/SNParseUtil';
import { readFields } from '@/device/link/fields';
import { ink } from '@/theme/ink';
import { DirectLoginBackground } from '@/theme/pictures/DirectLoginBackground';
import { testDevices } from './testDevices';

function startSession(): void {
  const sn = testDevices.storageInverter;
  Object.assign(directConnect, {
    userRole: 'DISTRIBUTOR',
    armVer: 4,
    dspVer: 5,
    sn,
    SNInfo: new SNParseUtil().parse(sn),
    httpLogin: true,
  });
  const features = hasCommunicationFunc({ firmwareVersion: 0x05050402 }, testDevices.smallGridInverter);
  store.dispatch(simpleActions.setShowCommunication(features));
  store.dispatch(simpleActions.setShowCustomSwitch(true));
}

/** Opens the pages of a direct session for a test device that the cloud reaches. */
export default function HttpLoginTest() {
  const { t } = useI18nFormat();
  const [isBusy, run] = useSubmit();
  useEffect(startSession, []);

  const logIn = async () => {
    const isDone = await run(async (signal) => {
      const { SN, antiRefluxState, deviceRole } = await readFields(['SN', 'antiRefluxState', 'deviceRole'], { signal });
      const sn = String(SN);
      Object.assign(directConnect, { sn, SNInfo: new SNParseUtil().parse(sn), antiRefluxState, deviceRole });
    });
    if (isDone) navigate('directConnection', { screen: 'directConnection/home' });
  };

  return (
    <PressArea aria-busy={isBusy} onPress={() => void logIn()} style={styles.page}>
      <DirectLoginBackground />
      <Text style={styles.text}>{t('login.login')}</Text>
    </PressArea>
  );
}

const styles = myStyleSheet.create({
  page: { flex: 1, alignItems: 'center', justifyContent: 'flex-end', paddingBottom: 120 },
  text: { fontSize: 18, lineHeight: 26, fontWeight: '600', color: ink.paper },
});
