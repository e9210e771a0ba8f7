import type { FormRecord } from '@/components/forms/formFieldOption';
import { readLabel } from '../scanner/readLabel';

/** What a form holds after a label was scanned. The check code of another device doesn't stay beside its number. */
export function withLabel(typed: FormRecord, text: string): FormRecord {
  const label = readLabel(text);
  const isOther = !!typed.sn && typed.sn !== label.sn;
  return { ...typed, ...(isOther && { code: '' }), ...label };
}
