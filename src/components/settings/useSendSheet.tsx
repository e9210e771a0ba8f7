import { useCallback, useEffect, useRef, useState } from 'react';
import { CloudError } from '@/api/CloudError';
import { i18nFormat } from '@/core/i18n/i18nCore';
import { session } from '@/core/session/sessionGlobals';
import { showToast } from '@/core/toast/Toast';
import type { SendLine } from '@/device/settings/commandTypes';
import { SendSheet } from './SendSheet';

interface Sending {
  lines: readonly SendLine[];
  /** The codes of the lines that have not succeeded, once that is known. */
  failed?: readonly string[];
  /** What the cloud told of a failure. */
  problem?: string;
  /** The answer was lost: what has not succeeded may have been done all the same. */
  isUnclear?: boolean;
  isOpen: boolean;
  /** Can't be closed before the end. */
  isHeld: boolean;
  close: () => void;
}

interface SendOptions {
  /** The sheet can't be closed before the end. */
  isHeld?: boolean;
  /** Takes the codes of the lines that have not succeeded when they come after the sheet was closed. */
  onLate?: (failed: readonly string[]) => void;
}

function tellOutcome(lines: readonly SendLine[], failed: readonly string[], problem?: string) {
  const missed = lines.filter(({ code }) => failed.includes(code));
  const names = (missed.length ? missed : lines).map(({ title }) => title).join(', ');
  showToast(
    missed.length
      ? { title: `${names}: ${problem ?? i18nFormat('sendFail')}`, type: 'error', duration: 5000 }
      : { title: `${names}: ${i18nFormat('operate.success')}`, type: 'success', duration: 3000 },
  );
}

/**
 * Shows line by line how sending goes. `send` ends when the user closes the sheet, with the codes of the lines that have
 * not succeeded: all of them when there is no result yet. Sending goes on then, even without the page, and a toast tells
 * how it ended. Only what a held sheet shows ends with the page.
 */
export function useSendSheet() {
  const [sending, setSending] = useState<Sending>();
  const page = useRef(new AbortController());

  useEffect(() => {
    const mine = new AbortController();
    page.current = mine;
    return () => mine.abort();
  }, []);

  const send = useCallback(
    (
      lines: readonly SendLine[],
      work: (signal: AbortSignal) => Promise<readonly string[]>,
      { isHeld = false, onLate }: SendOptions = {},
    ) =>
      new Promise<readonly string[]>((resolve) => {
        const { signal: whilePageIsOpen } = page.current;
        const signal = isHeld ? whilePageIsOpen : session.end.signal;
        let isClosed = false;
        const codes = lines.map(({ code }) => code);
        let failed: readonly string[] = codes;
        const close = () => {
          isClosed = true;
          setSending((shown) => shown && { ...shown, isOpen: false });
          resolve(failed);
        };
        const tell = (result: readonly string[], problem?: string, isUnclear?: boolean) => {
          failed = result;
          // By now the sheet may show another send.
          setSending((shown) => (shown?.close === close ? { ...shown, failed: result, problem, isUnclear } : shown));
          if (signal.aborted) return;
          if (isClosed || whilePageIsOpen.aborted) tellOutcome(lines, result, problem);
          if (isClosed && !whilePageIsOpen.aborted) onLate?.(result);
        };

        setSending({ lines, isOpen: true, isHeld, close });
        work(signal).then(
          (result) => tell(result),
          (error) => (error instanceof CloudError ? tell(codes, error.message, error.mayHaveArrived) : tell(codes)),
        );
      }),
    [],
  );

  return { send, sheet: sending && <SendSheet {...sending} /> };
}
