import { useState } from 'react';
import type { AlertRequest, OpenAlert } from './AlertBox';
import { liveValue, useLiveValue } from './liveValue';

const waiting = liveValue<readonly OpenAlert[]>([]);

/** Asks in a dialog over everything and gives the answer of the button pressed. Several come one after the other. */
export function showAlert<Answer>(request: AlertRequest<Answer>): Promise<Answer> {
  return new Promise((resolve) => {
    const alert: OpenAlert = {
      ...request,
      answer(value) {
        // One that was closed may be pressed while it fades.
        if (!waiting.get().includes(alert)) return;
        waiting.set(waiting.get().filter((other) => other !== alert));
        resolve(value as Answer);
      },
    };
    waiting.set([...waiting.get(), alert]);
  });
}

/** Closes what belongs to a session that is over. Whoever waits for an answer gets none. */
export const closeAlerts = (): void => waiting.set(waiting.get().filter(({ outlivesSession }) => outlivesSession));

/** Draws the alerts; part of every `NoticeProvider`. */
export function AlertDialog() {
  const [alert] = useLiveValue(waiting);
  // The last one stays while it fades.
  const [last, setLast] = useState(alert);
  if (alert && alert !== last) setLast(alert);
  if (!last) return null;
  const { AlertBox } = require('./AlertBox') as typeof import('./AlertBox');
  return <AlertBox {...last} isOpen={!!alert} />;
}
