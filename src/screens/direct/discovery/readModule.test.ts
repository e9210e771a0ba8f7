import { readModule } from './readModule';

test.each([
  ['Module:WIFI,Name:A,Ver:1,IP:10.10.100.254', { header: 'A', key: '10.10.100.254', targetPort: 5743 }],
  ['Module:ESP32-LAN,Name:B,Ver:1,IP:192.168.1.7', { header: 'B', key: '192.168.1.7', targetPort: 502 }],
  ['Ver:1,Name:B,x,IP:192.168.1.7:80,Module:ESP32-LAN', { header: 'B', key: '192.168.1.7', targetPort: 502 }],
  ['Module:WIFI,,Ver:1,IP:10.0.0.1', { header: '', key: '10.0.0.1', targetPort: 5743 }],
  ['Module:WIFI,Name:A,Ver:1,IP:10.10.100.256', undefined],
  ['Module:WIFI,Name:A,Ver:1,IP:10.10.100', undefined],
  ['Module:WIFI,Name:A,Ver:1,IP:10.10.100.', undefined],
  ['Module:WIFI,Name:A,Ver:1,IP:10.10.100.1.9', undefined],
  ['Module:WIFI,Name:A,Ver:1,IP:', undefined],
  ['Module:WIFI,Name:A', undefined],
  ['Query PV Inverter Module Info?', undefined],
])('%s', (reply, module) => {
  expect(readModule(reply)).toEqual(module);
});
