/** A Wi-Fi network that a datalogger hears. */
export interface Router {
  /** One character a byte, as the datalogger wants it back; empty when the network hides it. */
  name: string;
  /** Of the signal, from 1 to 4. */
  bars: number;
  isLocked: boolean;
}

/** The least signal for 4, 3 and 2 bars. */
const strengths = { percent: [70, 30, 10], dBm: [-50, -70, -80] };

/** Lock, name and signal, as in `1,Home,80`. The name may hold commas and numbers, the signal may be missing. */
const plain = /^(\d+),(.*?)(?:,"?(-?\d+))?[",\s\0]*$/s;
/** The same as in `1,"Home",-48`, on which more may follow. A name whose last quote is missing has been cut off. */
const quoted = /^(\d+),"(.*?)"(?:,(-?\d+)|[,\s\0-]*$)/s;

/**
 * The networks in an answer such as `WiFi:1,Home,80,WiFi:0,Guest,25`. Only where the signal is in percent does it tell
 * which networks are locked; only where it is in dBm may quotes stand around the names.
 */
export function routersIn(answer: string, unit: keyof typeof strengths = 'percent'): Router[] {
  const entry = unit === 'dBm' && answer.includes(',"') ? quoted : plain;
  const barsOf = (signal: number) => 4 - strengths[unit].filter((least) => signal < least).length;
  const routers = new Map<string, Router>();
  for (const part of answer.split(/(?<![a-z])WiFi:(?=\d+,)/i)) {
    const [, lock, name, signal = 0] = entry.exec(part) ?? [];
    if (name === undefined || (name && routers.has(name))) continue;
    const isLocked = unit === 'percent' && Number(lock) > 0;
    routers.set(name || `hidden ${routers.size}`, { name, bars: barsOf(Number(signal)), isLocked });
  }
  return [...routers.values()];
}
