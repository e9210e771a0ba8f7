type Level = 'info' | 'warn' | 'error';

let keep: (line: string) => void = () => {};

/** Gives each further line also to `keeper`. */
export function keepLines(keeper: (line: string) => void): void {
  keep = keeper;
}

type Write = (text: string, problem?: unknown) => void;

/** Platform services reject with errors, records or plain texts. */
const told = (problem: unknown) => (problem as Error | undefined)?.message ?? String(problem);

/** A log whose lines carry `name`, and what the problem says of itself. */
export function createLog(name: string): Record<Level, Write> {
  const write =
    (level: Level): Write =>
    (text, problem) => {
      const line = `${name}: ${text}${problem === undefined ? '' : ` ${told(problem)}`}`;
      console[level](line);
      keep(`${new Date().toISOString()} ${level} ${line}\n`);
    };
  return { info: write('info'), warn: write('warn'), error: write('error') };
}
