import type { Page } from '@/api/types';
import { wholePage } from '@/api/wholePage';

/** A page of a list as the legacy server sends it. */
export interface PageReplyV1<Row> {
  data?: Row[] | null;
  pages?: number;
}

/** The same in the words of the current interface. */
export const pageV1 = <Row>(reply: PageReplyV1<Row> | null): Page<Row> =>
  wholePage<Partial<Page<Row>>>(reply && { content: reply.data ?? undefined, totalPageCount: reply.pages });
