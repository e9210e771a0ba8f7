import type { MeterCheckResult, MeterCheckStatus } from '@/api/deviceTestApi';

// The check of a meter and of the current transformers (CTs) on its phases. What it finds is named like its text.

export type CheckedPart = 'inverter' | 'battery' | 'meter';
type PartState = 'normal' | 'abnormal' | 'offline' | 'other';

export interface MeterFinding {
  kind: 'success' | 'warn' | 'error';
  name:
    | 'connectedCorrect'
    | 'meterError2'
    | 'meterError3'
    | 'inverterError'
    | 'inverterOffLine'
    | 'batteryAccessError'
    | 'meterAccessError'
    | 'timeoutInfo';
  /** What the cloud says of the fault, in place of the text. */
  description?: string;
  /** The phases as they were found, one by one. */
  rows: readonly MeterRow[];
}

export type MeterRow = NonNullable<MeterCheckResult['meterCheckConfigVOS']>[number];

/** The cloud sends codes as numbers or as digits. */
const isOneOf = (value: unknown, ...codes: number[]) => codes.some((code) => String(code) === String(value));

/** Why a part isn't ready for the check; nothing when it is. Only an inverter has to say so itself. */
export function partProblem(part: CheckedPart, status: MeterCheckStatus) {
  if (part === 'inverter') return isOneOf(status.deviceStatus, 2, 5) ? undefined : 'invStatusInfo';
  if (part === 'battery') return isOneOf(status.faultArmFlag2, 1) ? 'bmsStatusInfo' : undefined;
  return isOneOf(status.meterConnected, 0) ? 'meterStatusInfo' : undefined;
}

const stateOf = (value: unknown, normal: number, abnormal: number[]): PartState =>
  isOneOf(value, normal) ? 'normal' : isOneOf(value, ...abnormal) ? 'abnormal' : 'other';

/** How the parts are right before the check, which is stricter than their own check: the inverter has to run normally. */
export const partStates = (status: MeterCheckStatus): Record<CheckedPart, PartState> => ({
  inverter: isOneOf(status.deviceStatus, -1) ? 'offline' : stateOf(status.deviceStatus, 2, [0, 1, 3, 4, 5]),
  battery: stateOf(status.faultArmFlag2, 0, [1]),
  meter: stateOf(status.meterConnected, 1, [0]),
});

const failedWith = (name: MeterFinding['name']): MeterFinding => ({ kind: 'error', name, rows: [] });

/** Why the check can't begin; nothing when it can. */
export function obstacleOf(status: MeterCheckStatus): MeterFinding | undefined {
  const { inverter, battery, meter } = partStates(status);
  if (inverter === 'abnormal') return failedWith('inverterError');
  if (inverter === 'offline') return failedWith('inverterOffLine');
  if (battery === 'abnormal') return failedWith('batteryAccessError');
  if (meter === 'abnormal') return failedWith('meterAccessError');
  return undefined;
}

/**
 * What the check has found. "running": ask again; "silent": the device contradicts itself and won't tell more. Without a
 * verdict there are no phases to show: they could look right.
 */
export function findingOf(result: MeterCheckResult): MeterFinding | 'running' | 'silent' {
  const { bit0: isReached, bit1: isRunning, bit2: isDone, bit3: isWrong } = result;
  if (!isReached) return failedWith('meterAccessError');
  if (isRunning !== 0) return isDone === 0 ? 'running' : 'silent';
  const isRight = isWrong === 0;
  if (isDone === 0 || (isRight && !isDone)) return { kind: 'warn', name: 'meterError2', rows: [] };

  const rows = result.meterCheckConfigVOS ?? [];
  if (isRight) return { kind: 'success', name: 'connectedCorrect', rows };
  return { kind: 'warn', name: 'meterError3', description: rows[0]?.resultDescri || undefined, rows };
}
