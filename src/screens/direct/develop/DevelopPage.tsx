import { useEffect } from 'react';
import { Text } from 'react-native';
import { getDeviceMetaInfo } from '@/api/deviceMetaApi';
import { usePageTitle } from '@/components/header/usePageTitle';
import { Button } from '@/components/kit/Button';
import { Card } from '@/components/kit/Card';
import { KeyboardView } from '@/components/kit/KeyboardView';
import { TouchInput } from '@/components/kit/TouchInput';
import { TouchRow } from '@/components/kit/TouchRow';
import { build } from '@/core/config/build';
import engine, { getAllLanguageList, handLanguage, setLocalLanguage } from '@/core/i18n/i18nCore';
import { navigate } from '@/core/navigation/rootNavigation';
import { directConnect } from '@/core/session/sessionGlobals';
import { myStyleSheet } from '@/core/style/myStyleSheet';
import { powerOfText } from '@/device/capabilities/ratedPower';
import { SNParseUtil } from '@/device/identity/SNParseUtil';
import { createLog } from '@/platform/log';
import appTheme from '@/theme/appTheme';
import { NetworkState } from './NetworkState';
import { StoredValues } from './StoredValues';
import { shortcuts } from './shortcuts';
import { TimerModal } from './TimerModal';
import { testDevices } from './testDevices';

const log = createLog('DevelopPage');
const parseTestDevice = () => new SNParseUtil().parse(testDevices.storageInverter);

async function reloadTexts(): Promise<void> {
  const { content } = await getAllLanguageList();
  for (const [language, texts] of Object.entries(handLanguage(content))) engine.addResourceBundle(language, texts);
  await setLocalLanguage(build.DEFAULT_LANGUAGE);
}

async function requestDeviceData(): Promise<void> {
  const { xiang, lu, standardPower } = parseTestDevice();
  log.info(JSON.stringify({ xiang, lu, watts: Number(powerOfText(standardPower)) * 1000 }));
  log.info(`${(await getDeviceMetaInfo()).length} device series`);
}

const logFailure = (problem: unknown) => log.warn('failed:', problem);

/** Short ways to pages under development, and a look at what the client holds. */
export default function DevelopPage() {
  usePageTitle('开发测试页面');
  useEffect(() => void reloadTexts().catch(logFailure), []);

  const open = (shortcut: () => void) => {
    directConnect.SNInfo = parseTestDevice();
    shortcut();
  };

  return (
    <KeyboardView extraHeight={115} contentContainerStyle={styles.page}>
      <Card contentStyle={styles.rows}>
        <TouchRow title="直连登录" onPress={() => navigate('directConnection/login_http')} />
      </Card>
      <Card contentStyle={styles.rows}>
        {shortcuts.map(([title, shortcut]) => (
          <TouchRow key={title} title={title} borderBottom containerStyle={styles.row} onPress={() => open(shortcut)} />
        ))}
      </Card>
      <Card>
        <Text style={{ color: appTheme.buttonColor }}>{appTheme.buttonColor}</Text>
      </Card>
      <NetworkState />
      <TimerModal />
      <Card>
        <TouchInput title="TouchInput" />
      </Card>
      <Card>
        <Button title="设备数据请求" onPress={() => void requestDeviceData().catch(logFailure)} />
      </Card>
      <StoredValues />
      <Card contentStyle={styles.samples}>
        <Text>111</Text>
        <Text>222</Text>
      </Card>
      <Card>
        <Button title="Gotonavigaton" onPress={() => navigate('systemBoot', { step: 1, isOwner: false })} />
      </Card>
    </KeyboardView>
  );
}

const styles = myStyleSheet.create({
  page: { gap: 12, padding: 16 },
  rows: { paddingVertical: 0 },
  row: { minHeight: 45 },
  samples: { flexDirection: 'row', gap: 12 },
});
