import { useEffect, useRef, useState } from 'react';
import { directConnect } from '@/core/session/sessionGlobals';
import { readDirect } from '@/device/link/directFields';
import { emit } from '@/platform/eventBus';
import { leaveDevice } from '../shared/leaveDevice';

export interface Attempt {
  /** Aborted when the user goes back. */
  signal: AbortSignal;
  /** Asks the device at the other end for its serial number; another one than that in session ends the session. */
  check(): void;
  /** Lets the user try again. */
  fail(): void;
}

interface ReconnectOptions {
  /** In ms. Without an answer by then the user is sent back to log in again, unless it still comes before they go. */
  timeout: number;
  connect(attempt: Attempt): void;
  /** Called once the device of the session has answered again. */
  onReconnected?(): void;
}

/** "silent": nobody has answered in time. "changed": it was not the device of the session. */
type LinkState = 'hidden' | 'lost' | 'reconnecting' | 'silent' | 'changed';

/** From the loss of the direct link until it stands again or the user gives it up. */
export function useReconnect({ timeout, connect, onReconnected }: ReconnectOptions) {
  const [state, setState] = useState<LinkState>('hidden');
  const cancel = useRef(() => {});
  useEffect(() => () => cancel.current(), []);

  const reconnect = () => {
    cancel.current();
    const control = new AbortController();
    const { signal } = control;
    const end = (next: LinkState) => {
      cancel.current();
      setState(next);
    };
    const timer = setTimeout(() => setState('silent'), timeout);
    cancel.current = () => {
      clearTimeout(timer);
      control.abort();
    };

    setState('reconnecting');
    connect({
      signal,
      fail: () => setState((present) => (present === 'reconnecting' ? 'lost' : present)),
      check() {
        readDirect(['SN'], { signal }).then(
          ({ SN }) => {
            // Nobody has met the device before the login. A datalogger advertises another number than its inverter's.
            if (directConnect.sn && SN !== directConnect.sn) return end('changed');
            end('hidden');
            onReconnected?.();
            return emit('reconnect', true);
          },
          () => {}, // The time decides: the link may still come back.
        );
      },
    });
  };

  const backToStart = () => {
    cancel.current();
    setState('hidden');
    leaveDevice();
  };

  const tellOther = () => {
    cancel.current();
    setState('changed');
  };

  const show = () => setState((present) => (present === 'hidden' ? 'lost' : present));

  return { state, show, tellOther, reconnect, backToStart };
}
