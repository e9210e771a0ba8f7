import type { CustomIconName } from '@/components/icons/CustomIcon';
import type { DirectParams } from '@/core/navigation/params/direct';
import type { directConnect } from '@/core/session/sessionGlobals';
import {
  hasCommunicationFunc,
  hasCustomSwitchFunc,
  hasFeatrueParamsOfGridInverter,
} from '@/device/capabilities/deviceFeatures';
import { isStorageInverter } from '@/device/identity/deviceSnRules';
import { hasSince } from '@/device/identity/familyOf';
import { isQ7ZD } from '@/device/identity/isQ7ZD';
import type { TextKey } from '@/i18n/dictionary';
import { has } from '@/theme/has';

type Session = Pick<
  typeof directConnect,
  | 'isTcp'
  | 'httpLogin'
  | 'sn'
  | 'deviceRole'
  | 'userRole'
  | 'firmwareVersion'
  | 'internalFirmwareVersion'
  | 'armVer'
  | 'dspVer'
>;
type Group = NonNullable<DirectParams['directConnection/paramSetting/basicControll']>['key'];

export interface MenuCard {
  title: TextKey;
  icon: CustomIconName;
  route: keyof DirectParams;
  /** The settings to show, on the page that serves several groups. */
  group?: Group;
}

const group = (title: TextKey, icon: CustomIconName, key: Group): MenuCard => ({
  title,
  icon,
  route: 'directConnection/paramSetting/basicControll',
  group: key,
});
const page = (title: TextKey, icon: CustomIconName, route: MenuCard['route']): MenuCard => ({ title, icon, route });

const base = 'icon_app_station-setting-base_24';
const powerIcon = 'icon_app_station-setting-power_24';
const featureIcon = 'icon_app_station-setting-feature_24';
const powerTitle = 'directConnection.settingPage.powerControl';
const featureTitle = 'directConnection.settingPage.featureParameter';

const quickSetting = page(
  'directConnection.settingPage.quickSetting',
  'icon_app_quick-setting_24',
  'directConnection/quickSetting/stepByStep',
);
const ownerPage = page('directConnection.params.basicParams', base, 'directConnection/paramSetting/ownerControll');
const wifi = page('directConnection.settingPage.WiFiSetting', 'icon_app_wifi_24', 'directConnection/wifiSetting');
const network = page('captureRods.internetConfiguration', 'icon_app_LAN_24', 'directConnection/netSetting');
const basic = group('directConnection.params.basicParams', base, 'basicControll');
const communication = group('directConnection.communication.params', 'icon_app_communication_24', 'communication');
const smallPower = group(powerTitle, powerIcon, 'powerControllQ7ZDPlus');
const power = page(powerTitle, powerIcon, 'directConnection/paramSetting/powerControll');
const grid = page(
  'directConnection.settingPage.gridParameter',
  'icon_app_station-setting-connection_24',
  'directConnection/paramSetting/gridControll',
);
const smallFeature = group(featureTitle, featureIcon, 'featureControllQ7ZDPlus');
const emergencyStop = group(featureTitle, featureIcon, 'featureControllGrid');
const feature = page(featureTitle, featureIcon, 'directConnection/paramSetting/featureControll');
const maintenance = page(
  'directConnection.settingPage.maintenance',
  'icon_app_Inverter-maintenance_24',
  'directConnection/paramSetting/deviceControll',
);
const customSwitch = group('directConnection.customSwitch', 'a-icon_app_customswitch_24', 'customSwitch');
const generator = page(
  'directConnection.settingPage.dgControl',
  'a-icon_app_Dieselgenerator_74',
  'directConnection/dgRealTimeInfo',
);

/** Whether a generator can be controlled through the device; no slave does that. */
export function hasGenerator({ sn, armVer, dspVer }: Session, deviceRole: unknown): boolean {
  if (!has('dieselGenerator') || !isStorageInverter(sn) || ![0, 2].includes(Number(deviceRole ?? Number.NaN)))
    return false;
  return hasSince(sn, 'generator', { arm: armVer, dsp: dspVer });
}

/** What can be opened for the device in session, card by card. */
export function menuCards(session: Session, withGenerator: boolean): MenuCard[][] {
  const { isTcp, httpLogin, sn, deviceRole, userRole } = session;
  const isInstaller = userRole === 'DISTRIBUTOR';
  const isSmall = isQ7ZD(sn);
  const isPlus = hasCommunicationFunc(session, sn).Q7ZDPlus;
  const hasStop = !isPlus && hasFeatrueParamsOfGridInverter(session, sn);

  const cards: (MenuCard | false)[][] = [
    [isInstaller && deviceRole !== 1 && !httpLogin && (isPlus || !isSmall) && quickSetting],
    [!isInstaller && ownerPage],
    [!httpLogin && (isTcp ? wifi : network)],
    isInstaller
      ? [
          basic,
          isPlus && communication,
          isPlus && smallPower,
          !isSmall && power,
          grid,
          isPlus && smallFeature,
          hasStop && emergencyStop,
          isStorageInverter(sn) && feature,
          maintenance,
        ]
      : [],
    [isInstaller && hasCustomSwitchFunc(session, sn) && customSwitch],
    [withGenerator && generator],
  ];
  return cards.map((card) => card.filter((entry) => entry !== false)).filter(({ length }) => length);
}
