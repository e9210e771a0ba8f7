import type { TextKey } from '@/i18n/dictionary';

interface ExportStatus {
  text: TextKey;
  color: string;
  isRetry?: boolean;
  isDownload?: boolean;
  isDelete?: boolean;
}

const atWork: ExportStatus = { text: 'export.ing', color: '#DA914E' };

/** What is shown of a report's state, and what the user may do in it. */
export const exportStatusMap: Record<string, ExportStatus | undefined> = {
  SUCCESS: { text: 'export.success', color: '#61AC62', isDownload: true, isDelete: true },
  LOADING: atWork,
  QUEUE: atWork,
  FAIL: { text: 'export.fail', color: '#DA4E51', isRetry: true, isDelete: true },
};
