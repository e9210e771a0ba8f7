import apiRequest, { type Patience } from './httpClient';
import { pathOf } from './requestAddress';
import type { Page, PageQuery } from './types';
import { wholePage } from './wholePage';

export const API = {
  list: '/app/report/download/list',
  retry: '/app/report/download/retry',
  delete: '/app/report/download',
};

export interface ExportRecord {
  _id: string;
  reportName: string;
  exportObject?: string;
  createDate: string | null;
  reportStatus: string;
  /** The finished document; nothing until then. */
  reportUrl: string | null;
}

export const downloadList = (params: PageQuery & { reportName: string; createDate: string }, patience?: Patience) =>
  apiRequest<Page<ExportRecord>>({ url: API.list, params, ...patience }).then(wholePage);

export const downloadRetry = (id: string) => apiRequest({ url: pathOf(API.retry, id), retry: 0 });

export const deleteDownload = (id: string) => apiRequest({ url: pathOf(API.delete, id), method: 'delete', retry: 0 });
