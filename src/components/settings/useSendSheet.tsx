import { useCallback, useEffect, useRef, useState } from 'react';
import { CloudError } from '@/api/CloudError';
import type { SendLine } from '@/device/settings/commandTypes';
import { SendSheet } from './SendSheet';

interface Sending {
  lines: readonly SendLine[];
  /** The codes of the lines that have not succeeded, once that is known. */
  failed?: readonly string[];
  /** What the cloud told of a failure. */
  problem?: string;
  isOpen: boolean;
  /** Can't be closed before the end. */
  isHeld: boolean;
  close: () => void;
}

/**
 * Shows line by line how sending goes. `send` ends when the user closes the sheet, with the codes of the lines that have
 * not succeeded: all of them when there is no result yet. A held sheet can't be closed before.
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
    (lines: readonly SendLine[], work: (signal: AbortSignal) => Promise<readonly string[]>, isHeld = false) =>
      new Promise<readonly string[]>((resolve) => {
        const codes = lines.map(({ code }) => code);
        let failed: readonly string[] = codes;
        const close = () => {
          setSending((shown) => shown && { ...shown, isOpen: false });
          resolve(failed);
        };
        const tell = (result: readonly string[], problem?: string) => {
          failed = result;
          // By now the sheet may show another send.
          setSending((shown) => (shown?.close === close ? { ...shown, failed: result, problem } : shown));
        };

        setSending({ lines, isOpen: true, isHeld, close });
        work(page.current.signal).then(
          (result) => tell(result),
          (error) => tell(codes, error instanceof CloudError ? error.message : undefined),
        );
      }),
    [],
  );

  return { send, sheet: sending && <SendSheet {...sending} /> };
}
