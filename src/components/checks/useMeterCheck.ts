import { useEffect, useRef, useState } from 'react';
import type { getCheckResult, getInerterBMSMeterStatus, MeterCheckStatus, startCtCheck } from '@/api/deviceTestApi';
import { pause } from '@/core/fetch/pause';
import { poll } from '@/core/fetch/poll';
import { i18nFormat } from '@/core/i18n/i18nCore';
import { showToast } from '@/core/toast/Toast';
import { findingOf, type MeterFinding, obstacleOf, partStates } from '@/device/checks/meterCheck';
import { unlessLost } from '@/device/link/unlessLost';

/** So many seconds the user waits before being asked whether to go on. */
const LONGEST_WAIT = 120;
/** Milliseconds between two questions for the result. */
const ASK_EVERY = 10_000;

const isRunning = ({ checking }: MeterCheckStatus) => Number(checking) === 1;

interface Run {
  /** "starting" until the device has taken the order: what it tells before belongs to an earlier check. */
  phase: 'idle' | 'starting' | 'testing' | 'done';
  secondsLeft: number;
  finding?: MeterFinding;
}

interface Requests {
  askStatus: typeof getInerterBMSMeterStatus;
  start: typeof startCtCheck;
  askResult: typeof getCheckResult;
}

/** The check of an inverter's meter: the inverter and the meter measure, the client waits and asks for the result. */
export function useMeterCheck(sn: string, requests: Requests) {
  const [run, setRun] = useState<Run>();
  const [parts, setParts] = useState<ReturnType<typeof partStates>>();
  const running = useRef<AbortController>(undefined);
  useEffect(() => () => running.current?.abort(), []);

  const { phase = 'idle', secondsLeft = LONGEST_WAIT, finding } = run ?? {};
  const isBusy = phase === 'starting' || phase === 'testing';

  useEffect(() => {
    if (!isBusy || secondsLeft === 0) return;
    const second = new AbortController();
    const count = () => setRun((before) => before && { ...before, secondsLeft: secondsLeft - 1 });
    pause(1000, second.signal).then(count, () => {});
    return () => second.abort();
  }, [isBusy, secondsLeft]);

  const end = (result?: MeterFinding) => {
    running.current?.abort();
    setRun({ phase: result ? 'done' : 'idle', secondsLeft: LONGEST_WAIT, finding: result });
  };

  /** Whatever was under way before is heard no more. Of a failed request the user knows already. */
  const begin = (work: (signal: AbortSignal) => Promise<void>) => {
    running.current?.abort();
    const mine = new AbortController();
    running.current = mine;
    work(mine.signal).catch(() => !mine.signal.aborted && end());
  };

  const askForResult = () =>
    begin(async (signal) => {
      const ask = async () => {
        const result = await unlessLost(requests.askResult({ sn }));
        return result ? findingOf(result) : 'running';
      };
      const found = await poll(ask, {
        every: ASK_EVERY,
        times: (LONGEST_WAIT * 1000) / ASK_EVERY,
        until: (answer) => answer !== 'running',
        signal,
      });
      if (typeof found === 'object' && !signal.aborted) end(found);
    });

  const waitAnew = () => {
    setRun({ phase: 'testing', secondsLeft: LONGEST_WAIT });
    askForResult();
  };

  /** Waits for a check that has begun, maybe just now: at first the device may still tell what an earlier one has found. */
  const follow = async (signal: AbortSignal) => {
    setRun({ phase: 'testing', secondsLeft: LONGEST_WAIT });
    await pause(ASK_EVERY, signal);
    askForResult();
  };

  const start = () => {
    setRun({ phase: 'starting', secondsLeft: LONGEST_WAIT });
    begin(async (signal) => {
      const status = await requests.askStatus({ sn });
      if (signal.aborted) return;
      setParts(partStates(status));
      const obstacle = obstacleOf(status);
      if (obstacle) return end(obstacle);
      const order = () => unlessLost(requests.start(sn, String(status.meterStatus ?? '')));
      // Somebody may have started it already, or it has started although the reply was lost.
      const isStarted = isRunning(status) || ((await order()) ?? isRunning(await requests.askStatus({ sn })));
      if (signal.aborted) return;
      if (!isStarted) {
        showToast(i18nFormat('sendFail'));
        return end();
      }
      await follow(signal);
    });
  };

  /** Goes on with a check that already runs on the device; without one nothing happens. */
  const join = () =>
    begin(async (signal) => {
      const status = await requests.askStatus({ sn }).catch(() => undefined);
      if (!status || signal.aborted || !isRunning(status)) return;
      const found = partStates(status);
      if (Object.values(found).some((state) => state !== 'normal')) return;
      setParts(found);
      await follow(signal);
    });

  return {
    isBusy,
    secondsLeft,
    finding,
    hasRun: run !== undefined,
    /** How inverter, battery and meter were right before the check. */
    parts,
    /** Nothing was found in time: the user may wait longer. */
    isLate: isBusy && secondsLeft === 0,
    start,
    join,
    keepWaiting: phase === 'testing' ? waitAnew : () => setRun({ phase, secondsLeft: LONGEST_WAIT }),
    giveUp: () => end({ kind: 'warn', name: 'timeoutInfo', rows: [] }),
  };
}
