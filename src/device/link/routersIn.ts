/** A Wi-Fi network that a datalogger hears. */
export interface Router {
  /** One character a byte, as the datalogger wants it back; empty when the network hides it. */
  name: string;
  /** Of the signal, from 1 to 4. */
  bars: number;
  isLocked: boolean;
}

/** The least signal for 4, 3 and 2 bars, in percent. */
const strengths = [70, 30, 10];

const barsOf = (signal: number) => 4 - strengths.filter((least) => !(signal >= least)).length;

/** The networks in an answer such as "WiFi:1,Home,80,WiFi:0,Guest,25". A name may hold commas. */
export function routersIn(answer: string): Router[] {
  const routers = new Map<string, Router>();
  for (const part of answer.split(/(?<![a-z])WiFi:(?=-?\d+,)/i)) {
    const [, lock, name, signal = 0] = /^(-?\d+),(.*?)(?:,\s*"?(-?\d+)"?)?[,\s]*$/s.exec(part) ?? [];
    if (name === undefined || (name && routers.has(name))) continue;
    routers.set(name || `hidden ${routers.size}`, { name, bars: barsOf(Number(signal)), isLocked: Number(lock) > 0 });
  }
  return [...routers.values()];
}
