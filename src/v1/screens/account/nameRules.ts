import type { FieldRule } from '@/v1/core/checkFormValue';

/** A user must have a name to go by and a first name. */
export const nameRules = {
  username: [
    { required: true, message: 'usernameNotEmpty' },
    { pattern: /^.{0,100}$/s, message: 'usernameLength' },
  ],
  firstName: [{ required: true, message: 'inputFirstName' }],
} satisfies Record<string, FieldRule[]>;
