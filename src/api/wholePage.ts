import { CloudError } from './CloudError';
import type { Page } from './types';
import { wholeList } from './wholeList';

type Whole<Reply extends Partial<Page<unknown>>> = Required<Pick<Reply, keyof Page<unknown>>>;

/**
 * A page of a list, with all its rows. Only a reply that counts no pages may leave them out: it is an empty list. Rows
 * without a count are all there are.
 */
export function wholePage<Reply extends Partial<Page<unknown>>>(reply: Reply | null): Reply & Whole<Reply> {
  const totalPageCount = Number(reply?.totalPageCount) || 0;
  if (typeof reply !== 'object' || !reply || (!reply.content && totalPageCount > 0)) throw new CloudError('unreadable');
  return { ...reply, content: wholeList(reply.content), totalPageCount } as Reply & Whole<Reply>;
}
