import type { FormRecord } from '@/components/forms/formFieldOption';

export const numberOf = (text = ''): string => text.replace(/\s/g, '');

/** What a form holds, without the blanks that come along when a serial number or a check code is pasted. */
export const withoutBlanks = ({ sn, code, ...others }: FormRecord): FormRecord => ({
  ...others,
  ...(sn !== undefined && { sn: numberOf(sn) }),
  ...(code !== undefined && { code: numberOf(code) }),
});
