import { CloudError } from './CloudError';
import type { Page } from './types';
import { wholeList } from './wholeList';

/** A page of a list, with all its rows. */
export function wholePage<Reply extends Page<unknown>>(reply: Reply | null): Reply {
  if (!reply?.content) throw new CloudError('unreadable');
  wholeList(reply.content);
  return reply;
}
