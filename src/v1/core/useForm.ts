import { useState } from 'react';
import { useI18nFormat } from '@/core/i18n/useI18nFormat';
import { checkFormValue, type FieldRules } from './checkFormValue';

type Texts<Field extends string> = { readonly [Name in Field]?: string };

interface Form<Field extends string> {
  values: Texts<Field>;
  change(values: Texts<Field>): void;
  /** Shows under a field why the server refused what it holds, until that changes. */
  refuse(name: Field, reason: string): void;
  /** Whatever must be filled is, and no rule is broken. */
  isReady: boolean;
  /** For a `FormInput`. */
  input(name: Field): { value: string | undefined; errMessage: string; onChange(text: string): void };
}

/** The texts of a form under rules, which may depend on them. A field shows nothing wrong before it is typed into. */
export function useForm<Field extends string>(
  fields: readonly Field[],
  rulesOf: (values: Texts<NoInfer<Field>>) => FieldRules<NoInfer<Field>>,
  first: Texts<NoInfer<Field>> = {},
): Form<Field> {
  const { t } = useI18nFormat();
  const [values, setValues] = useState<Texts<Field>>(first);
  const [refusals, setRefusals] = useState<{ [Name in Field]?: { value?: string; reason: string } }>({});
  const rules: FieldRules = rulesOf(values);
  const change = (changed: Texts<Field>) => setValues((before) => ({ ...before, ...changed }));

  return {
    values,
    change,
    refuse: (name, reason) => setRefusals((before) => ({ ...before, [name]: { value: values[name], reason } })),
    isReady: fields.every((name) => {
      const isFilled = values[name] || !rules[name]?.some(({ required }) => required);
      return isFilled && !checkFormValue(rules, name, values[name]);
    }),
    input: (name) => {
      const message = checkFormValue(rules, name, values[name]);
      const refusal = refusals[name];
      return {
        value: values[name],
        errMessage: message ? t(message) : refusal?.value === values[name] ? (refusal?.reason ?? '') : '',
        onChange: (text) => change({ [name]: text } as Texts<Field>),
      };
    },
  };
}
