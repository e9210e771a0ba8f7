import { SettingsList } from '@/components/settings/SettingsList';
import { useSettingsPage } from '@/components/settings/useSettingsPage';
import { pause } from '@/core/fetch/pause';
import { useSubmit } from '@/core/fetch/useSubmit';
import { directSource } from '@/device/directSettings/directSource';
import { groupConfig } from '@/device/directSettings/groupConfig';
import { useReloadAfterLoss } from '../shared/useReloadAfterLoss';

/** So long a datalogger takes to join a network. */
const joinTime = 5000;

/** The Wi-Fi network that the datalogger in session joins. */
export default function DirectWifiSetting() {
  const page = useSettingsPage({ source: directSource(), sections: groupConfig.wifiControll });
  const [, run] = useSubmit();
  useReloadAfterLoss(page.reload);

  const confirm = async () => {
    await page.confirm();
    void run(async (signal) => {
      await pause(joinTime, signal);
      await page.reload();
    });
  };
  return <SettingsList page={{ ...page, confirm }} />;
}
