import { numberFormatter } from './formatHelpers';

/** One number with or without its unit. A number with a leading zero is a code. */
const amount = /^-?(0|[1-9]\d{0,14})(\.\d{1,5})?(\s*[^\d\s][^\d]*)?$/;

/** A value from a log as the user's language writes it. Times, dates, versions and lists stay as they are. */
export const loggedValue = (value: unknown): string => {
  const text = String(value ?? '');
  return amount.test(text) ? numberFormatter({ value: text }) : text;
};
