import { CloudError } from '@/api/CloudError';
import apiRequest from '@/api/httpClient';
import { poll } from '@/core/fetch/poll';
import { createLog } from '@/platform/log';
import { timeUuid } from '@/platform/random';
import { dataNodes } from '../protocol/dataNodes';
import { registerAddressMap } from '../protocol/registerAddressMap';
import { type DataNode, getRegistersByFieldNames, parseProtocol } from '../protocol/registerModel';
import { type FieldValues, namesIn } from '../protocol/registerRuns';
import { hexText, type RelayBody } from '../settings/relayBody';
import type { WriteOutcomes } from '../settings/source';
import type { StoredPlan } from '../settings/timePlan';
import { unlessLost } from './unlessLost';
import { writeInTurn, writesSettled } from './writeQueue';

const log = createLog('relay');

interface RelayParam {
  registerStart: number;
  registerEnd: number;
  value: string;
}

/** Registers that the cloud only takes together. */
const blocks = [
  ...[53007, 53014, 53021, 53028, 53035, 53042].map((start) => ({ start, end: start + 6 })),
  ...[21072, 21076, 21080].map((start) => ({ start, end: start + 3 })),
  ...[63251, 63255].map((start) => ({ start, end: start + 2 })),
];

/** Switching on or off, restarting, clearing battery faults: the device cannot tell how it went. */
const unanswered = [25008, 25009, 52604];

// ---- the requests ----

export const send03Cmd = (sn: string, addresses: readonly string[], signal?: AbortSignal) =>
  apiRequest<RelayBody | null>({
    url: `/pc/remote/query/params?sn=${encodeURIComponent(sn)}`,
    method: 'post',
    data: addresses,
    signal,
  });

export const send16Cmd = (data: { cmdId: string; paramList: RelayParam[]; sn: string }) =>
  apiRequest({ url: '/iot/direct/sendCmd', method: 'post', data, retry: 0 });

export const monitorResult = (cmdId: string, sn: string, notShowError: boolean, signal?: AbortSignal) =>
  apiRequest<string | Record<string, number | string>>({
    url: `/iot/direct/recvCmdResult?cmdId=${cmdId}&sn=${encodeURIComponent(sn)}`,
    params: { notShowError },
    signal,
  });

export const sendtoU03Cmd = (sn: string, signal?: AbortSignal) =>
  apiRequest<Partial<StoredPlan> | null>({ url: `/tou/cmd/${encodeURIComponent(sn)}`, signal });

export const sendtoU16Cmd = (data: Record<string, unknown>) =>
  apiRequest({ url: '/tou/cmd', method: 'post', data, retry: 0 });

/** Whoever follows a plan asks again anyway: a question must not hold up the next ones. */
export const monitorToUResult = (sn: string) =>
  apiRequest<string>({ url: `/tou/cmd/status/${encodeURIComponent(sn)}`, timeout: 20_000, retry: 0 });

type Mode = 'SEND' | 'RECV';

/**
 * Repeats a request until its reply is good: one of the accepted ones or, without a list of them, anything but a text.
 * In the mode "SEND" the first reply counts. When the tries are used up, the last one does; a failure ends it at once.
 */
export async function retryRequest<Reply>(
  step: () => Promise<Reply>,
  tries = 3,
  pause = 3000,
  mode: Mode = 'RECV',
  accepted?: readonly Reply[],
  signal?: AbortSignal,
): Promise<Reply> {
  let reply: Reply | undefined;
  let count = 0;
  const until = (answer: Reply) => {
    reply = answer;
    const isGood = accepted ? accepted.includes(answer) : typeof answer !== 'string';
    if (mode === 'SEND' || isGood) return true;
    log.info(`retry ${++count}`);
    return false;
  };
  await poll(step, { every: pause, times: tries, until, signal });
  return reply as Reply;
}

// ---- reading ----

/**
 * The export limit stays in thousandths of the rated power when it comes through the cloud. Pages that talk to a device
 * expect it in percent, as the device itself tells it.
 */
export function inDeviceUnits(values: FieldValues): FieldValues {
  const { upPowerPct } = values;
  return upPowerPct ? { ...values, upPowerPct: (Number(upPowerPct) / 10).toFixed(1) } : values;
}

/**
 * Reads through the cloud, which may tell more than was asked for, or nothing when the device is silent. What is being
 * written to the device is waited for: until then it tells the former values.
 */
export async function readThroughCloud(
  sn: string,
  names: readonly string[],
  signal?: AbortSignal,
): Promise<RelayBody | null> {
  await writesSettled(sn, signal);
  return (await send03Cmd(sn, getRegistersByFieldNames(names), signal)) || null;
}

// ---- writing ----

const blockOf = (address: number) => blocks.find(({ start, end }) => address >= start && address <= end);

/** One entry a register, but only one for each block. A block that lacks a value would put others into wrong registers. */
function relayParams(nodes: readonly DataNode[]): RelayParam[] {
  const params = new Map<number, RelayParam>();
  for (const { startAddress, endAddress, hex } of nodes) {
    const { start, end } = blockOf(startAddress) ?? { start: startAddress, end: endAddress };
    const value = (params.get(start)?.value ?? '') + hexText(hex);
    params.set(start, { registerStart: start, registerEnd: end, value });
  }
  return [...params.values()].filter(
    ({ registerStart, registerEnd, value }) => value.length === 4 * (registerEnd - registerStart + 1),
  );
}

/** What the cloud tells of a register. Other codes leave open what has become of it. */
const outcomeOf: Partial<WriteOutcomes> = { 0: 'refused', 1: 'written' };

/** The order has been taken: a cloud that refuses to tell its result leaves open what has become of it. */
function leaveOpen(failure: unknown): never {
  const isNoResult = failure instanceof CloudError && !failure.mayHaveArrived && failure.problem !== 'cancelled';
  throw isNoResult ? new CloudError('no answer', failure.message) : failure;
}

/**
 * Writes raw register values through the cloud; a block is refused unless all its values are given. What is still pending
 * at the end is missing in the result.
 */
export async function writeThroughCloud(
  sn: string,
  values: Record<string, unknown>,
  notShowError = false,
  signal?: AbortSignal,
): Promise<WriteOutcomes> {
  const paramList = relayParams(dataNodes(values).nodes);
  const names = Object.keys(values);
  const isSent = (name: string) => {
    const address = Number(parseProtocol(name));
    return paramList.some(({ registerStart, registerEnd }) => address >= registerStart && address <= registerEnd);
  };
  const outcomes: WriteOutcomes = Object.fromEntries(
    names.filter((name) => !isSent(name)).map((name) => [name, 'refused']),
  );
  if (!paramList.length) return outcomes;

  const cmdId = timeUuid();
  if (paramList.every(({ registerStart }) => unanswered.includes(registerStart))) {
    // Whoever stops an inverter must not wait until a setting has been taken.
    await send16Cmd({ cmdId, paramList, sn });
    return { ...outcomes, ...Object.fromEntries(names.filter(isSent).map((name) => [name, 'written'])) };
  }
  const codes = await writeInTurn(sn, async () => {
    if (signal?.aborted) throw new CloudError('cancelled');
    await send16Cmd({ cmdId, paramList, sn });
    const ask = () => monitorResult(cmdId, sn, notShowError, signal).catch(leaveOpen);
    return retryRequest(ask, 20, 3000, 'RECV', undefined, signal);
  });
  if (typeof codes !== 'object') return outcomes;
  const answered = Object.keys(codes ?? {}).map(Number);
  for (const [address, code] of Object.entries(codes ?? {})) {
    const start = Number(address);
    const end = paramList.find(({ registerStart }) => registerStart === start)?.registerEnd ?? start;
    // The code of a block holds for all of it when the cloud names its first address only.
    const isWhole = !answered.some((other) => other > start && other <= end);
    const run = { address: start, count: isWhole ? end - start + 1 : 1 };
    const outcome = outcomeOf[String(code)];
    if (outcome) for (const name of namesIn(run, names)) outcomes[name] = outcome;
  }
  return outcomes;
}

// ---- time-of-use plans ----

export async function readPlan(sn: string, signal?: AbortSignal): Promise<StoredPlan> {
  const plan = await sendtoU03Cmd(sn, signal);
  // Taken for an empty plan, no answer would hide the slots in force.
  if (!plan || typeof plan !== 'object') throw new Error('The cloud tells no plan.');
  return { ...plan, params: plan.params ?? [] };
}

export async function sendPlan(sn: string, params: readonly RelayBody[], interval: unknown): Promise<void> {
  const control = { [registerAddressMap.toUParamsWriteControl]: '0001' };
  await sendtoU16Cmd({ cmdId: timeUuid(), params, sn, ...control, interval });
}

/** Waits until the device has taken or refused its plan; gives the last status that was told, if any was. */
export const followPlan = (sn: string, signal?: AbortSignal): Promise<string | undefined> =>
  retryRequest(() => unlessLost(monitorToUResult(sn)), 30, 20_000, 'RECV', ['SUCCESS', 'FAILED'], signal);
