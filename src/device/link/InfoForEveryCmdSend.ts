import type { FieldValues } from '../protocol/registerRuns';

/** The state of the link as pages with handlers see it: one record for the life of the app. */
export const InfoForEveryCmdSend = {
  /** All values read from the present device. */
  result: {} as FieldValues,
  /** The handler is being called for the last time. Pages clear it before a request. */
  finished: false,
  /** No answer is awaited. */
  resultEnd: false,
};
