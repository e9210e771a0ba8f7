import { useEffect, useEffectEvent, useRef, useState } from 'react';
import { downloadList, type ExportRecord } from '@/api/exportRecordApi';

export interface ExportFilter {
  reportName: string;
  /** "YYYY-MM-DD", or empty for all days. */
  createDate: string;
}

const PAGE_SIZE = 10;

const nothing = { rows: [] as ExportRecord[], pageNo: 0, isLastPage: true };

/** A record that moved to a later page between two requests stays where it was seen first. */
const withNew = (shown: ExportRecord[], more: ExportRecord[]): ExportRecord[] => [
  ...shown,
  ...more.filter(({ _id }) => !shown.some((record) => record._id === _id)),
];

/** The user's reports, page by page. */
export function useExportRecords(filter: ExportFilter) {
  const [list, setList] = useState(nothing);
  const [isLoading, setLoading] = useState(true);
  const [hasFailed, setFailed] = useState(false);
  const latest = useRef(0);

  const load = async (pageNo: number) => {
    const mine = ++latest.current;
    setLoading(true);
    const answer = await downloadList({ ...filter, pageNo, pageSize: PAGE_SIZE }).catch(() => undefined);
    if (mine !== latest.current) return;
    setLoading(false);
    setFailed(!answer);
    if (!answer) return;
    const { content, totalPageCount } = answer;
    setList(({ rows }) => ({
      rows: pageNo === 1 ? content : withNew(rows, content),
      pageNo,
      isLastPage: pageNo >= totalPageCount,
    }));
  };

  const reload = () => load(1);
  const loadMore = () => {
    if (!isLoading && !list.isLastPage) void load(list.pageNo + 1);
  };

  const begin = useEffectEvent(reload);
  // biome-ignore lint/correctness/useExhaustiveDependencies: another filter is another list
  useEffect(() => {
    void begin();
  }, [filter]);

  return { ...list, isLoading, hasFailed, reload, loadMore };
}
