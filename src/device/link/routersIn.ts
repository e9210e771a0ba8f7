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

/** Names may hold "WiFi:", too: a lock that is no number counts only where another network's signal has ended. */
const begins = /(?<![a-z])WiFi:(?=\d*,)|(?<=^[^,]*|,"?-?\d+[",\s]*)WiFi:(?=\w*,)/i;

/**
 * Lock, name and signal, on which more may follow. In percent the signal is the last number, unless what ends the entry
 * is none. What is in dBm is below zero or comes behind the quote that ends the name, unlike a number in a name.
 */
const entries = {
  percent: /^(\w*),(.*?)(?:,\s*"?(-?\d+)"?\s*(?:,.*[a-z][^,]*)?)?[",\s]*$/is,
  dBm: /^(\w*),(.*?)(?:,\s*"?(-\d+|(?<=",\s*"?)\d+)"?\s*(?:,.*)?)?[",\s]*$/s,
};

/**
 * The networks in an answer such as "WiFi:1,Home,80,WiFi:0,Guest,25". A name may hold commas. Only where the signal is
 * in percent does it tell which networks are locked; only where it is in dBm do quotes stand around the names.
 */
export function routersIn(answer: string, unit: keyof typeof strengths = 'percent'): Router[] {
  const barsOf = (signal: number) => 4 - strengths[unit].filter((least) => !(signal >= least)).length;
  const routers = new Map<string, Router>();
  for (const part of answer.split(begins)) {
    const [, lock, told, signal = 0] = entries[unit].exec(part) ?? [];
    const name = unit === 'dBm' ? told?.replace(/^"|"$/g, '') : told;
    if (name === undefined || (name && routers.has(name))) continue;
    const isLocked = unit === 'percent' && Number(lock) > 0;
    routers.set(name || `hidden ${routers.size}`, { name, bars: barsOf(Number(signal)), isLocked });
  }
  return [...routers.values()];
}
