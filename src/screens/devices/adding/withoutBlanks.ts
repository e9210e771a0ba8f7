import type { FormRecord } from '@/components/forms/formFieldOption';
import { typedCode } from '@/core/format/typedCode';

/** What a form holds, its serial number and check code without blanks. */
export const withoutBlanks = ({ sn, code, ...others }: FormRecord): FormRecord => ({
  ...others,
  ...(sn !== undefined && { sn: typedCode(sn) }),
  ...(code !== undefined && { code: typedCode(code) }),
});
