import { useHeader } from '@/components/header/useHeader';
import { OdmIcon } from '@/components/icons/OdmIcon';
import { MenuCards } from '@/components/kit/MenuCards';
import { RefreshView } from '@/components/kit/RefreshView';
import { Statement } from '@/components/settings/Statement';
import { useI18nFormat } from '@/core/i18n/useI18nFormat';
import { navigate } from '@/core/navigation/rootNavigation';
import { directConnect } from '@/core/session/sessionGlobals';
import { QuitButton } from '../shared/QuitButton';

const entries = [
  {
    title: 'directConnection.params.basicParams',
    icon: 'icon_PC_jibencanshu_18',
    route: 'directConnection/paramSetting/basicControll',
  },
  {
    title: 'directConnection.settingPage.powerControl',
    icon: 'icon_PC_gongshuaikongzhi_18',
    route: 'directConnection/paramSetting/powerControll',
  },
  {
    title: 'directConnection.settingPage.gridParameter',
    icon: 'icon_PC_bingwangcanshu_18',
    route: 'directConnection/paramSetting/gridControll',
  },
  {
    title: 'directConnection.settingPage.featureParameter',
    icon: 'icon_PC_texingcanshu_18',
    route: 'directConnection/paramSetting/featureControll',
  },
  {
    title: 'directConnection.settingPage.maintenance',
    icon: 'icon_app_Inverter-maintenance_24',
    route: 'directConnection/paramSetting/deviceControll',
  },
] as const;

/** What an owner can set on the device in session. */
export default function OwnerDeviceSetting() {
  const { t } = useI18nFormat();
  const { sn, httpLogin } = directConnect;
  useHeader({ right: httpLogin ? undefined : <QuitButton /> });

  const pages = entries.map(({ title, icon, route }) => ({
    key: route,
    title: t(title),
    icon: <OdmIcon name={icon} size={20} />,
    open: () => navigate(route),
  }));
  const meterCheck = {
    key: 'ctCheck',
    title: t('ctTest'),
    icon: <OdmIcon name="icon_PC_CTjiance_18" size={20} />,
    open: () => navigate('/screens/paramsController/ctCheck', { sn }),
  };
  return (
    <RefreshView hasPullRefresh={false}>
      <MenuCards cards={[httpLogin ? [...pages, meterCheck] : pages]} />
      <Statement isAsked />
    </RefreshView>
  );
}
