import type { FormFieldOption } from '@/components/forms/formFieldOption';
import type { TextKey } from '@/i18n/dictionary';

/** A required line of text; `check` names what is wrong with it. */
export const textField = (
  t: (key: TextKey) => string,
  key: string,
  title: TextKey,
  check?: (text?: string) => TextKey | undefined,
): FormFieldOption => ({
  key,
  title: t(title),
  isShown: true,
  isRequired: true,
  verify:
    check &&
    ((text) => {
      const problem = check(text);
      return problem && t(problem);
    }),
});
