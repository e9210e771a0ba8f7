import type { TextKey } from '@/i18n/dictionary';

/** As the cloud tells them: standby, generating, fault, standby, generating, offline. */
type WorkStatus = 0 | 1 | 2 | 3 | 4 | 5 | -1;

export interface NeededStatus {
  workStatusIncludes: readonly WorkStatus[];
  /** Told in any other status. */
  infoMsg: TextKey;
}

export const whenReached: NeededStatus = { workStatusIncludes: [0, 1, 2, 3, 5], infoMsg: 'deviceMaintainOffLine' };

/** What can be done to a device, and the register that does it. */
export const maintainActions = [
  {
    title: 'powerOn',
    icon: 'icon_app_power-on_24',
    write: { power: 257 },
    workStatusIncludes: [0, 1, 5],
    infoMsg: 'start.action.err.tips',
  },
  {
    title: 'powerOff',
    icon: 'icon_app_halt_24',
    write: { power: 256 },
    workStatusIncludes: [2, 5],
    infoMsg: 'stop.action.err.tips',
  },
  { title: 'restart', icon: 'icon_app_reboot_24', write: { restart: 1 }, ...whenReached },
] as const satisfies readonly (NeededStatus & { title: TextKey; icon: string; write: object })[];

export type MaintainAction = (typeof maintainActions)[number];

interface InverterWorkStatus {
  /** The device is being upgraded. */
  mantainStatus?: unknown;
  workStatus?: unknown;
}

/** Why a device can't do something now; nothing when it can. */
export function refusalOf(status: InverterWorkStatus | null, needed: NeededStatus): TextKey | undefined {
  if (status?.mantainStatus) return 'restart.action.err.tips';
  const workStatus = Number(status?.workStatus);
  return needed.workStatusIncludes.some((each) => each === workStatus) ? undefined : needed.infoMsg;
}
