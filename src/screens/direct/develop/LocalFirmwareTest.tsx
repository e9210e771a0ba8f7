import { useEffect, useState } from 'react';
import { ScrollView } from 'react-native';
import { Button } from '@/components/kit/Button';
import { LiveText } from '@/components/kit/LiveText';
import { settings } from '@/core/config/settings';
import { useSubmit } from '@/core/fetch/useSubmit';
import { myStyleSheet } from '@/core/style/myStyleSheet';
import { getFirmwareVersion } from '@/device/capabilities/firmwareVersion';
import { progressText } from '@/device/firmware/progressText';
import { sendFirmwareFile } from '@/device/firmware/sendFirmwareFile';
import { upgradeFileStore } from '@/device/firmware/upgradeFileStore';
import { charsAt } from '@/device/identity/charsAt';
import { readFields } from '@/device/link/fields';
import { documentsDir, download } from '@/platform/files';
import { createLog } from '@/platform/log';
import { ink } from '@/theme/ink';

const log = createLog('LocalFirmwareTest');
const testPackage = 'testFirmware.bin';

const insertTestFile = () =>
  upgradeFileStore.InsertFile('ARM', 20, 4, '01_02_03_51_30', 'TEST-ARM-20', testPackage, '2023-09-09');

/** Tries the table of firmware files and the transfer with a package for tests. */
export default function LocalFirmwareTest() {
  const [file, setFile] = useState<{ path: string }>();
  const [progress, setProgress] = useState(0);
  const [, run] = useSubmit();
  useEffect(() => void upgradeFileStore.createTable(), []);

  const fetchPackage = async () => {
    await download(`${settings.DEVICE_META_HOST}/${testPackage}`, documentsDir + testPackage);
    log.info('downloaded');
  };

  const findFile = async (signal: AbortSignal) => {
    const values = await readFields(['firmwareVersion', 'internalFirmwareVersion', 'SN'], { signal });
    const { mainARM, subARM, mainDSP, subDSP } = getFirmwareVersion(values);
    const sn = String(values.SN);
    const armKey = String(charsAt(sn, 12).charCodeAt(0));
    const forARM = await upgradeFileStore.getUpgradeFile('ARM', mainARM, subARM, armKey);
    const forDSP = file && (await upgradeFileStore.getUpgradeFile('DSP', mainDSP, subDSP, charsAt(sn, 12, 13)));
    const found = forDSP ?? forARM ?? file;
    setFile(found);
    log.info(`found ${found?.path ?? 'nothing'}`);
  };

  const upgrade = async () => {
    if (file) await sendFirmwareFile(documentsDir + file.path, setProgress);
  };

  const steps: [title: string, step: (signal: AbortSignal) => Promise<void>][] = [
    ['获取升级文件', fetchPackage],
    ['升级设备', upgrade],
    ['创建文件', insertTestFile],
    ['获取数据', upgradeFileStore.listFiles],
    ['获取升级文件地址', findFile],
  ];

  return (
    <ScrollView contentContainerStyle={styles.page}>
      {steps.map(([title, step]) => (
        <Button
          key={title}
          title={title}
          onPress={() => void run((signal) => step(signal).catch((problem) => log.warn(`${title}:`, problem)))}
        />
      ))}
      <LiveText role="status" style={styles.progress}>
        {progressText(progress)}
      </LiveText>
    </ScrollView>
  );
}

const styles = myStyleSheet.create({
  page: { gap: 12, padding: 16 },
  progress: { fontSize: 16, lineHeight: 24, color: ink.strong, textAlign: 'center' },
});
