/** Codes on devices read "serial", "serial-check code" or "serial,check code". */
export function splitCode(text: string): { sn: string; code: string } {
  const [sn, code = ''] = text.replace('-', ',').split(',');
  return { sn, code };
}
