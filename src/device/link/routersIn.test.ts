import { routersIn } from './routersIn';

const told = (answer: string) =>
  routersIn(answer).map(({ name, bars, isLocked }) => `${name}|${bars}${isLocked ? 1 : 0}`);

test.each([
  ['WiFi:1,Home,80,WiFi:0,Guest,25', ['Home|41', 'Guest|20']],
  [
    'Info WiFi:1,a,70WiFi:1,b,69WiFi:1,c,30WiFi:1,d,10WiFi:1,e,9WiFi:1,f,-3',
    ['a|41', 'b|31', 'c|31', 'd|21', 'e|11', 'f|11'],
  ],
  ['WiFi:1,Home, upstairs,80"', ['Home, upstairs|41']],
  ['WiFi:1,Home,80,WiFi:0,Home,20,WiFi:0,,50,WiFi:0,,20', ['Home|41', '|30', '|20']],
  ['WiFi:1,MyWiFi:5,80', ['MyWiFi:5|41']],
  ['WiFi:1,Home,"80",WiFi:0,Guest,25\0', ['Home|41', 'Guest|20']],
  ['WiFi:1,No signal', ['No signal|11']],
  ['WiFi:1,Flat 3,4,80,WiFi:0,Flat 5, 6, left,25', ['Flat 3,4|41', 'Flat 5, 6, left|20']],
  ['WiFi:1,Our WIFI: guests, upstairs,80', ['Our WIFI: guests, upstairs|41']],
  ['WiFi:1,My WIFI:5G,80,WiFi:0,My WIFI:guests,25', ['My WIFI:5G|41', 'My WIFI:guests|20']],
  ['', []],
])('%s', (answer, routers) => expect(told(answer)).toEqual(routers));

test('a scan by Bluetooth tells the signal in dBm', () => {
  const scan = 'WIFI:1,a,-50WIFI:1,b, left,-70WIFI:0,c,-80WIFI:1,d,-81WIFI:1,e';
  const bars = routersIn(scan, 'dBm').map(({ name, bars }) => `${name}|${bars}`);
  expect(bars).toEqual(['a|4', 'b, left|3', 'c|2', 'd|1', 'e|4']);
});

test('the quotes around a name go, those in it stay, and a name that is cut off is left out', () => {
  const scan =
    'WIFI:1,"Home"WIFI:1,"Flat 3,4",-60,"a0:b1",6WIFI:1,""Bob" 5", left",-60WIFI:1,"",-70WIFI:1,"7"",-80WIFI:1,"cut o';
  expect(routersIn(scan, 'dBm').map(({ name }) => name)).toEqual(['Home', 'Flat 3,4', '"Bob" 5", left', '', '7"']);
  expect(routersIn('WIFI:1,"cut behind its name",-', 'dBm')).toHaveLength(1);
});
