import { useCallback } from 'react';
import type { Command } from '@/device/settings/commandTypes';
import { sendCommands } from '@/device/settings/sendCommands';
import type { RegisterAccess } from '@/device/settings/source';
import { useSendSheet } from './useSendSheet';

/** Writes registers of a device and shows how it goes. `send` ends as that of `useSendSheet`. */
export function useCommandSheet(to: RegisterAccess) {
  const { send: sendLines, sheet } = useSendSheet();
  const send = useCallback(
    (commands: readonly Command[], onLate?: (failed: readonly string[]) => void) =>
      sendLines(
        commands.flatMap(({ lines = [] }) => lines),
        (signal) => sendCommands(to, commands, signal),
        { isHeld: to.isDirect, onLate },
      ),
    [to, sendLines],
  );
  return { send, sheet };
}
