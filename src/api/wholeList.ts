import { createLog } from '@/platform/log';
import { CloudError } from './CloudError';

const log = createLog('cloud');

/** The rows of a list. One that lacks a row, or is no list, is no answer. */
export function wholeList<Row>(reply: Row[] | null | undefined): Row[] {
  const rows = reply ?? [];
  if (Array.isArray(rows) && rows.every((row) => row !== null)) return rows;
  log.warn('a list came without its rows');
  throw new CloudError('unreadable');
}
