type Level = 'info' | 'warn' | 'error';

let keep: (line: string) => void = () => {};

/** Gives each further line also to `keeper`. */
export function keepLines(keeper: (line: string) => void): void {
  keep = keeper;
}

/** A log whose lines carry `name`. */
export function createLog(name: string): Record<Level, (text: string) => void> {
  const write = (level: Level) => (text: string) => {
    console[level](`${name}: ${text}`);
    keep(`${new Date().toISOString()} ${level} ${name}: ${text}\n`);
  };
  return { info: write('info'), warn: write('warn'), error: write('error') };
}
