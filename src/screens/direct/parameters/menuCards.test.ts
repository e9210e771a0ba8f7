import { hasGenerator, menuCards } from './menuCards';

type Session = Parameters<typeof menuCards>[0];

const words = { firmwareVersion: 0x06050402, internalFirmwareVersion: 0x11200500, armVer: 6.17, dspVer: 5.32 };
const atDevice: Omit<Session, 'sn'> = {
  ...words,
  isTcp: true,
  httpLogin: false,
  deviceRole: 0,
  userRole: 'DISTRIBUTOR',
};

/** The last part of each route, or the group of settings; a bar between cards. */
function menu(sn: string, session: Partial<Session> = {}): string {
  const device = { ...atDevice, sn, ...session };
  return menuCards(device, hasGenerator(device, device.deviceRole))
    .map((card) => card.map(({ route, group }) => group ?? route.split('/').at(-1)).join(' '))
    .join(' | ');
}

const storage =
  'stepByStep | wifiSetting | basicControll powerControll gridControll featureControll deviceControll | customSwitch';
const grid = 'stepByStep | wifiSetting | basicControll powerControll gridControll featureControllGrid deviceControll';

test.each([
  ['3-phase storage', 'A110240000130045', {}, storage],
  ['1-phase storage', 'A110240000231055', {}, `${storage} | dgRealTimeInfo`],
  ['1-phase storage with old firmware', 'A110240000231055', { armVer: 5.32 }, storage],
  ['big storage', 'A110240000132015', {}, `${storage} | dgRealTimeInfo`],
  ['series 40', 'A110240000140045', {}, `${storage} | dgRealTimeInfo`],
  ['series 41', 'A110240000141025', {}, `${storage} | dgRealTimeInfo`],
  ['second generation', '5110240000130045', {}, storage],
  ['3-phase grid', 'A100240000312045', {}, grid],
  ['1-phase grid', 'A100240000402045', {}, grid],
  [
    'series 20 Plus',
    'A100240200520015',
    {},
    'stepByStep | wifiSetting | basicControll communication powerControllQ7ZDPlus gridControll featureControllQ7ZDPlus deviceControll',
  ],
  ['series 20', 'A100240000520015', {}, 'wifiSetting | basicControll gridControll featureControllGrid deviceControll'],
  ['slave', 'A110240000140045', { deviceRole: 1 }, storage.replace('stepByStep | ', '')],
  ['owner', 'A110240000140045', { userRole: 'OWNER' }, 'ownerControll | wifiSetting | dgRealTimeInfo'],
  ['owner over Bluetooth', 'A100240000312045', { userRole: 'OWNER', isTcp: false }, 'ownerControll | netSetting'],
  ['through the cloud', 'A100240000312045', { httpLogin: true }, grid.replace('stepByStep | wifiSetting | ', '')],
] as [string, string, Partial<Session>, string][])('menu of %s', (_name, sn, session, cards) => {
  expect(menu(sn, session)).toBe(cards);
});
