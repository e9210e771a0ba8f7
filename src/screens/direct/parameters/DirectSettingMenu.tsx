import { useFocusEffect } from '@react-navigation/native';
import { useCallback, useState } from 'react';
import { OdmIcon } from '@/components/icons/OdmIcon';
import { MenuCards } from '@/components/kit/MenuCards';
import { RefreshView } from '@/components/kit/RefreshView';
import { useFetched } from '@/core/fetch/useFetched';
import { scriptVersion } from '@/core/format/scriptVersion';
import { useI18nFormat } from '@/core/i18n/useI18nFormat';
import { navigate } from '@/core/navigation/rootNavigation';
import { directConnect } from '@/core/session/sessionGlobals';
import { readFields } from '@/device/link/fields';
import { useSessionPage } from '../shared/useSessionPage';
import { hasGenerator, type MenuCard, menuCards } from './menuCards';

function open({ route, group, title }: MenuCard): void {
  if (group) navigate('directConnection/paramSetting/basicControll', { key: group, name: title });
  else navigate(route);
}

/** What can be set on the device in session. */
export default function DirectSettingMenu() {
  const { t } = useI18nFormat();
  // The pages above may change the role, and the end of the session empties its record before this one has gone.
  const [session, setSession] = useState(directConnect);
  useFocusEffect(useCallback(() => setSession({ ...directConnect }), []));
  useSessionPage(session.httpLogin);

  // Only a device that answers offers its generator.
  const device = useFetched(`menu ${session.sn}`, (signal) =>
    readFields(['SN', 'deviceRole', 'firmwareVersion'], { signal }),
  );
  const withGenerator = device.value?.SN === session.sn && hasGenerator(session, device.value?.deviceRole);

  const cards = menuCards(session, withGenerator).map((entries) =>
    entries.map((entry) => ({
      key: `${entry.route} ${entry.group}`,
      title: t(entry.title),
      icon: <OdmIcon name={entry.icon} size={20} />,
      open: () => open(entry),
    })),
  );
  const version = {
    key: 'version',
    title: t('ApplicationVersion'),
    icon: <OdmIcon name="icon_app_version_24" size={20} />,
    value: scriptVersion,
  };
  return (
    <RefreshView hasPullRefresh={false}>
      <MenuCards cards={session.httpLogin ? cards : [...cards, [version]]} />
    </RefreshView>
  );
}
