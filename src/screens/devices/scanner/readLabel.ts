/** What a label's code holds: a serial number, or one with a check code after it and any sign in between. */
export function readLabel(text: string): { sn: string; code?: string } {
  if (text.length <= 16) return { sn: text };
  const [sn, code = ''] = text.split(/[^\dA-Za-z]/);
  return { sn, code };
}
