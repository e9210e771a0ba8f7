import type { TextKey } from '@/i18n/dictionary';

/** Judged by the first of its conditions. */
export interface FieldRule {
  required?: boolean;
  pattern?: RegExp;
  validator?(rules: FieldRules, value: string): boolean;
  message: TextKey;
}

export type FieldRules<Field extends string = string> = { readonly [Name in Field]?: readonly FieldRule[] };

function isKept({ required, pattern, validator }: FieldRule, rules: FieldRules, value: string): boolean {
  if (required) return value !== '';
  if (pattern) return pattern.test(value);
  return validator?.(rules, value) ?? true;
}

/** The message of the first rule that the value breaks; none for a field that was never touched. */
export function checkFormValue(rules: FieldRules, key: string, value: string | null | undefined): TextKey | '' {
  if (value === null || value === undefined) return '';
  return rules[key]?.find((rule) => !isKept(rule, rules, value))?.message ?? '';
}
