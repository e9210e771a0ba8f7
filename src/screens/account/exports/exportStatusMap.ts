import type { TextKey } from '@/i18n/dictionary';
import { ink } from '@/theme/ink';

interface ExportStatus {
  text: TextKey;
  color: string;
  isRetry?: boolean;
  isDownload?: boolean;
  isDelete?: boolean;
}

const atWork: ExportStatus = { text: 'export.ing', color: ink.warning };

/** What is shown of a report's state, and what the user may do in it. */
export const exportStatusMap: Record<string, ExportStatus | undefined> = {
  SUCCESS: { text: 'export.success', color: ink.good, isDownload: true, isDelete: true },
  LOADING: atWork,
  QUEUE: atWork,
  FAIL: { text: 'export.fail', color: ink.error, isRetry: true, isDelete: true },
};
