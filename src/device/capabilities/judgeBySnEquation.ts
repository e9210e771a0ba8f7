/** Positions, counted from 1, and the texts that their characters may (∈) or may not (∉) form. */
export type SerialRule = `[${number},${string}] ${'∈' | '∉'} ['${string}']`;

const grammar = /^\[([\d, ]+)\] (∈|∉) \[([\w'", ]+)\]$/;

/** Whether the characters at the listed positions (counted from 1), joined, are (∈) or are not (∉) one of the texts. */
export function judgeBySnEquation(sn: string, rule: SerialRule): boolean {
  const parts = grammar.exec(rule);
  if (!parts) throw new Error(`Not a serial rule: ${rule}`);
  const [, positions, sign, codes] = parts;
  const text = positions
    .split(',')
    .map((position) => sn.charAt(Number(position) - 1))
    .join('');
  const listed = codes.split(',').some((code) => code.trim().slice(1, -1) === text);
  return listed === (sign === '∈');
}
