import { pause } from '@/core/fetch/pause';
import { readFields, writeFields } from './fields';
import { type NetworkDevice, networkFields } from './networkFields';
import { type Router, routersIn } from './routersIn';

const blocks = Array.from({ length: 10 }, (_, index) => index + 1);
/** In ms, how long a device listens. */
const scanTime = 2500;

/** The networks that the device has heard when it last listened; it listens again when there are none. */
export async function readHeardNetworks(of: NetworkDevice, signal: AbortSignal): Promise<Router[]> {
  const { heard, startScan } = networkFields(of);
  const read = async () => {
    let text = '';
    for (const block of blocks) {
      const field = `${heard}${block}`;
      text += (await readFields([field], { signal }))[field] ?? '';
    }
    return routersIn(text.replace(/\0/g, ''), 'dBm');
  };
  const routers = await read();
  if (routers.length) return routers;
  await writeFields({ [startScan]: 1 }, { signal });
  await pause(scanTime, signal);
  return read();
}
