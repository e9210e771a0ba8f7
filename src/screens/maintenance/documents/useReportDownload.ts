import { useCallback, useEffect, useRef, useState } from 'react';
import { checkStatus, getAutoTestExportLink } from '@/api/deviceTestApi';
import { openFile } from '@/components/documents/openFile';
import { i18nFormat } from '@/core/i18n/i18nCore';
import { showToast } from '@/core/toast/Toast';
import { waitForFile } from './waitForFile';

/** Opens the report of an auto test as soon as it is written. Another press begins to wait anew. */
export function useReportDownload(sn: string, locale: string): [isWaiting: boolean, download: () => void] {
  const [isWaiting, setWaiting] = useState(false);
  const running = useRef<AbortController>(undefined);
  useEffect(() => () => running.current?.abort(), []);

  const download = useCallback(() => {
    running.current?.abort();
    const mine = new AbortController();
    running.current = mine;
    const { signal } = mine;

    const fetchReport = async () => {
      const { result } = await checkStatus({ deviceSn: sn });
      if (signal.aborted) return;
      if (result === '-1') showToast(i18nFormat('directConnection.autoTest.checkWarn'));
      if (result === '1') showToast(i18nFormat('directConnection.autoTest.checking'));
      if (result !== '2') return;
      const address = await getAutoTestExportLink({ sn, local: locale });
      const hasCome = await waitForFile(() => address, signal).catch(() => false);
      if (signal.aborted) return;
      if (hasCome) openFile(address);
      else showToast(i18nFormat('base.loadFailed'));
    };
    setWaiting(true);
    // Of a failed request the user knows already.
    fetchReport()
      .catch(() => {})
      .finally(() => !signal.aborted && setWaiting(false));
  }, [sn, locale]);

  return [isWaiting, download];
}
