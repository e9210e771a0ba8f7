import { useCallback } from 'react';
import { CloudError } from '@/api/CloudError';
import { i18nFormat } from '@/core/i18n/i18nCore';
import type { Command } from '@/device/settings/commandTypes';
import { sendWithOutcome } from '@/device/settings/sendCommands';
import { type RegisterAccess, serialOf } from '@/device/settings/source';
import { useSendSheet } from './useSendSheet';

/** A device that tells the cloud nothing may still do what was sent: that is no refusal. */
const throughCloud = (to: RegisterAccess): RegisterAccess => ({
  ...to,
  async write(values, signal) {
    const outcomes = await to.write(values, signal);
    if (Object.keys(outcomes).length) return outcomes;
    throw new CloudError('no answer', i18nFormat('paramsController.silentDevice'));
  },
});

/** Writes registers of a device and shows how it goes. `send` ends as that of `useSendSheet`. */
export function useCommandSheet(to: RegisterAccess) {
  const { send: sendLines, sheet } = useSendSheet(serialOf(to));
  const send = useCallback(
    (commands: readonly Command[], onLate?: (failed: readonly string[]) => void) =>
      sendLines(
        commands.flatMap(({ lines = [] }) => lines),
        (signal) => sendWithOutcome(to.isDirect ? to : throughCloud(to), commands, signal),
        { isHeld: to.isDirect, onLate },
      ),
    [to, sendLines],
  );
  return { send, sheet };
}
