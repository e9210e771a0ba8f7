import { dialogsOn } from './LinkLostDialogs';

test.each([
  ['', false, false],
  ['owner/overview', false, false],
  ['directConnection/login', true, false],
  ['/directConnection/bleConnectionSearch', true, false],
  ['directConnection/home', true, true],
  ['/common/wifiList', false, true],
])('on "%s" a lost TCP link may show: %s, a lost Bluetooth link: %s', (route, tcp, bluetooth) => {
  expect(dialogsOn(route)).toEqual({ tcp, bluetooth });
});
