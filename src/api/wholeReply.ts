import { showNotice } from '@/platform/notices';
import { CloudError } from './CloudError';

/** A reply that holds nothing is no answer. The user is told, for pages that have no place to do so. */
export function wholeReply<Body>(reply: Body | null | undefined): Body {
  if (reply !== null && reply !== undefined) return reply;
  const failure = new CloudError('unreadable');
  showNotice(failure.message);
  throw failure;
}
