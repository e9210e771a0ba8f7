import { choice, label, labelled, options, pageLink, toggle } from '../settings/settingBuilders';
import { is } from '../settings/settingConditions';
import type { SettingMessage, SettingTable, TextSetting } from '../settings/settingTypes';

const fixedAddress = [is('DHCP', 0)];

const address = (title: string, ...message: SettingMessage): TextSetting => ({
  type: 'ipv4',
  title: label(title),
  prejudgement: fixedAddress,
  message,
});

/** The device's way into a local network. */
export const networkSettings = {
  wifiName: pageLink(label('WiFi '), 'directConnection/paramSetting/pageList', undefined, { isText: true }),
  wifiPassword: {
    type: 'string',
    title: 'login.password',
    isPassword: true,
    message: ['directConnection.WiFiSetting.passwordTooLong'],
  },
  DHCP: toggle(label('DHCP')),
  IP: address('IP Address', 'directConnection.WiFiSetting.IPaddressIllegality'),
  Gateway: address('Default Gateway', label('Gateway '), 'directConnection.WiFiSetting.illegality'),
  subnetMask: address('Subnet Mask', label('subnetMask '), 'directConnection.WiFiSetting.illegality'),
  DNS: address('DNS Server', label('DNS Server '), 'directConnection.WiFiSetting.illegality'),
  Encryption: choice(
    label('Encryption Method'),
    labelled(
      [0, 'OPEN'],
      [1, 'WEP'],
      [2, 'WPA_PSK'],
      [3, 'WPA2_PSK'],
      [4, 'WPA_WPA2_PSK'],
      [5, 'WPA2_ENTERPRISE'],
      [6, 'WPA3_PSK'],
    ),
    fixedAddress,
    { showOnly: true },
  ),
  wifiState: choice(
    'directConnection.WiFiSetting.wifiState',
    options(
      [0, 'directConnection.WiFiSetting.unstart'],
      [1, 'directConnection.WiFiSetting.inProcess'],
      [2, 'directConnection.WiFiSetting.wifiSuccess'],
      [3, 'directConnection.WiFiSetting.wifiFail'],
    ),
    undefined,
    { showOnly: true },
  ),
} satisfies SettingTable;
