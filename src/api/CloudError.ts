import { i18nFormat } from '@/core/i18n/i18nCore';
import type { TextKey } from '@/i18n/dictionary';

/** Why a request has no result. */
export type CloudProblem =
  /** The cloud could not be reached. */
  | 'no network'
  /** It did not answer in time. */
  | 'no answer'
  /** It answered with an error status. */
  | 'disturbed'
  /** What came is no reply of the cloud, or not a whole one. */
  | 'unreadable'
  /** The cloud said no, and told the user why. */
  | 'refused'
  | 'login expired'
  /** Nobody waits for the result any more, or the session that asked has ended. */
  | 'cancelled';

const texts: Partial<Record<CloudProblem, TextKey>> = {
  'no network': 'base.nework_error',
  'no answer': 'cloud.noAnswer',
  unreadable: 'base.nework_error',
  refused: 'operate.fail',
  'login expired': 'logOutTime',
};

const answers: readonly CloudProblem[] = ['refused', 'login expired', 'cancelled'];

/** Every request to the cloud that fails rejects with this one. Its message is the text for the user. */
export class CloudError extends Error {
  constructor(
    readonly problem: CloudProblem,
    text?: string,
  ) {
    const key = texts[problem];
    super(text || (key ? i18nFormat(key) : problem));
  }

  /** What was sent may have arrived and been done all the same. */
  get mayHaveArrived(): boolean {
    return !answers.includes(this.problem);
  }
}

/** The same of any failure. The legacy client's refusals are the server's own records. */
export const mayHaveArrived = (failure: unknown): boolean =>
  failure instanceof CloudError ? failure.mayHaveArrived : failure instanceof Error;
