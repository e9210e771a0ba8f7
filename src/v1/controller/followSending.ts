import { CloudError } from '@/api/CloudError';
import { pause } from '@/core/fetch/pause';
import { deleteTimeGroup, getSendCommandResult, type SendSettingParams, sendCommand } from '../api/deviceSetting';
import { failureText } from '../core/failureText';

export interface Sending {
  params: SendSettingParams;
  /** What the device has to confirm. */
  codes: readonly string[];
  /** Deletes the time group of the params: the device confirms that by refusing nothing. */
  isDelete?: boolean;
}

interface Outcome {
  /** What the device has not confirmed. */
  failed: readonly string[];
  /** Why the server did not send it. */
  problem?: string;
  /** It may have been taken all the same: what would tell got lost. */
  isUnclear: boolean;
}

const SENDS = 3;
const POLLS = 10;
/** After the last question. */
const LONGEST_WAIT_MS = 14_000;

/**
 * Writes settings, asks each second whether the device has taken them, and writes them again when it is slow. What gets
 * no answer has failed. The signal ends it: nothing is sent any more.
 */
export async function followSending(
  { params, codes, isDelete = false }: Sending,
  signal: AbortSignal,
): Promise<Outcome> {
  const { deviceSn, timeArrayId } = params;
  let results: Record<string, boolean> = {};
  let problem: string | undefined;
  let isUnclear = false;

  const failed = () => {
    if (!isDelete) return codes.filter((code) => !results[code]);
    const told = Object.values(results);
    return told.length && told.every(Boolean) ? [] : codes;
  };

  /** Replies may be late or come in another order: each counts until a later one is there or the series ends. */
  async function follow(settingHexDataList: unknown): Promise<void> {
    let latest = 0;
    let end = () => {};
    const isDone = new Promise<void>((resolve) => {
      end = resolve;
    });
    const ask = async (count: number) => {
      const reply = await getSendCommandResult({ deviceSn, settingHexDataList, timeArrayId }).catch(() => undefined);
      if (reply && count > latest) {
        latest = count;
        results = Object.fromEntries(Object.entries(reply).map(([code, told]) => [code, told?.controlResult === true]));
        if (!failed().length) end();
      }
      return !!reply;
    };
    const asked: Promise<boolean>[] = [];
    for (let count = 1; count <= POLLS && failed().length; count++) {
      asked.unshift(ask(count));
      await Promise.race([isDone, pause(1000, signal)]);
    }
    // On a slow link the newest answer is still on its way, and where that is lost the one before.
    const lastAnswer = async () => {
      for (const isAnswered of asked) if (await isAnswered) return;
    };
    await Promise.race([isDone, lastAnswer(), pause(LONGEST_WAIT_MS, signal)]);
    // Until the device has answered, each of its settings is told as not taken, or none is mentioned.
    const isAnswered = codes.some((code) => results[code]) && codes.every((code) => code in results);
    isUnclear = latest < POLLS || !isAnswered;
    latest = Number.POSITIVE_INFINITY;
  }

  for (let send = 1; send <= SENDS && failed().length && !signal.aborted; send++) {
    problem = undefined;
    const sent = await (isDelete ? deleteTimeGroup : sendCommand)(params).catch((error) => {
      problem = failureText(error);
      isUnclear ||= error instanceof CloudError && error.mayHaveArrived;
    });
    if (sent !== undefined && sent !== null) await follow(sent);
    else isUnclear ||= sent === null;
  }
  return { failed: failed(), problem, isUnclear };
}
