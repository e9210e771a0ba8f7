import { useEffect, useEffectEvent, useState } from 'react';
import { SettingsList } from '@/components/settings/SettingsList';
import { useSettingsPage } from '@/components/settings/useSettingsPage';
import { directSource } from '@/device/directSettings/directSource';
import { groupConfig } from '@/device/directSettings/groupConfig';
import { tellTcpLost } from '@/device/link/linkLost';

/** So long a datalogger takes to join a network. */
const joinTime = 5000;

/** The Wi-Fi network that the datalogger in session joins. */
export default function DirectWifiSetting() {
  const page = useSettingsPage({ source: directSource(), sections: groupConfig.wifiControll });

  // A datalogger that changes its network may fall silent without ending the connection: that is a lost link as well.
  useEffect(() => {
    if (page.hasFailed) tellTcpLost();
  }, [page.hasFailed]);

  const [sendings, setSendings] = useState(0);
  const readState = useEffectEvent(() => void page.reload());
  useEffect(() => {
    if (!sendings) return;
    const timer = setTimeout(readState, joinTime);
    return () => clearTimeout(timer);
  }, [sendings]);

  const confirm = async () => {
    await page.confirm();
    setSendings((count) => count + 1);
  };
  return <SettingsList page={{ ...page, confirm }} />;
}
