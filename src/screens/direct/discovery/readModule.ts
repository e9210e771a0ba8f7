export interface DiscoveredModule {
  /** Its name. */
  header: string;
  /** Its IPv4 address. */
  key: string;
  targetPort: number;
}

const modbusPort = 502;
const modulePort = 5743;
const address = /^(?:(?:\d{1,2}|1\d\d|2[0-4]\d|25[0-5])(?:\.(?!$)|$)){4}$/;

/** What follows the label of a field. */
const textOf = (field = '') => field.split(':')[1] ?? '';

/** The module that an answer such as "Module:WIFI,Name:A,Ver:1,IP:10.10.100.254" tells of; without an address none. */
export function readModule(reply: string): DiscoveredModule | undefined {
  const fields = reply.split(',');
  const key = textOf(fields[3]);
  if (!address.test(key)) return undefined;
  return {
    header: textOf(fields[1]),
    key,
    targetPort: reply.includes('Module:ESP32-LAN') ? modbusPort : modulePort,
  };
}
