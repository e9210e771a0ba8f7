import { useCallback, useEffect, useRef, useState } from 'react';
import { CloudError } from '@/api/CloudError';
import { i18nFormat } from '@/core/i18n/i18nCore';
import { session } from '@/core/session/sessionGlobals';
import { showToast } from '@/core/toast/Toast';
import type { SendLine, SendOutcome } from '@/device/settings/commandTypes';
import { SendSheet } from './SendSheet';

/** The outcome is there once it is known. */
interface Sending extends Partial<SendOutcome> {
  lines: readonly SendLine[];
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

function tellOutcome(lines: readonly SendLine[], { failed, problem, isUnclear }: SendOutcome, sn: string) {
  // By now the user may look at another device.
  const tell = (text: string, type: 'success' | 'error', duration: number) =>
    showToast({ title: `${sn}\n${text}`, type, duration });
  const missed = lines.filter(({ code }) => failed.includes(code));
  const names = (missed.length ? missed : lines).map(({ title }) => title).join(', ');
  if (!missed.length) {
    tell(`${names}: ${i18nFormat('operate.success')}`, 'success', 3000);
    return;
  }
  const doubt = isUnclear && !problem && i18nFormat('directConnection.quickSetting.notConfirmed', { names });
  tell(doubt || `${names}: ${problem ?? i18nFormat('sendFail')}`, 'error', 5000);
}

/**
 * Shows line by line how sending goes. `send` ends when the user closes the sheet, with the codes of the lines that have
 * not succeeded: all of them when there is no result yet. Sending goes on then, even without the page, and a toast tells
 * how it ended. Only what a held sheet shows ends with the page.
 */
export function useSendSheet(sn: string) {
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
      work: (signal: AbortSignal) => Promise<SendOutcome>,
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
        const tell = (outcome: SendOutcome) => {
          failed = outcome.failed;
          // By now the sheet may show another send.
          setSending((shown) => (shown?.close === close ? { ...shown, ...outcome } : shown));
          if (signal.aborted) return;
          if (isClosed || whilePageIsOpen.aborted) tellOutcome(lines, outcome, sn);
          if (isClosed && !whilePageIsOpen.aborted) onLate?.(failed);
        };

        setSending({ lines, isOpen: true, isHeld, close });
        work(signal).then(tell, (error) => {
          const told = error instanceof CloudError && { problem: error.message, isUnclear: error.mayHaveArrived };
          tell({ failed: codes, ...told });
        });
      }),
    [sn],
  );

  return { send, sheet: sending && <SendSheet {...sending} /> };
}
