import { pause } from '@/core/fetch/pause';
import { createLog } from '@/platform/log';
import type { FieldValues } from '../protocol/registerRuns';
import { coverterCmd, decodeRelayBody, type RelayBody } from '../settings/relayBody';
import { slotsInForce } from '../settings/timePlan';
import * as relay from './cloudRelay';
import { InfoForEveryCmdSend } from './InfoForEveryCmdSend';

const log = createLog('relay');

export interface RelayFailure {
  error: true;
  /** Set by a write of registers. */
  isSend16?: true;
  msg: string;
}

/** No page uses this; new code takes `fields.ts`. The cloud relay with handlers instead of promises. */
export class ProtocolAndRegisterHttp {
  readonly send03Cmd = relay.send03Cmd;
  readonly send16Cmd = relay.send16Cmd;
  readonly monitorResult = relay.monitorResult;
  readonly sendtoU03Cmd = relay.sendtoU03Cmd;
  readonly sendtoU16Cmd = relay.sendtoU16Cmd;
  readonly monitorToUResult = relay.monitorToUResult;
  readonly retryRequest = relay.retryRequest;
  readonly sleep = (milliseconds: number) => pause(milliseconds);
  readonly coverterCmd = coverterCmd;

  parseRtu03Resp(_unused: unknown, body: RelayBody): FieldValues {
    return decodeRelayBody(body);
  }

  /** The handler also gets the reply as it came. A failure hands nothing over: the user has been told. */
  prepare03Cmds(sn: string, names: readonly string[], handler: (values: FieldValues, body: RelayBody) => void): void {
    relay.readThroughCloud(sn, names).then((body) => {
      if (!body) return;
      InfoForEveryCmdSend.finished = true;
      handler(decodeRelayBody(body), body);
    }, logFailure);
  }

  prepare16Cmds(
    sn: string,
    values: Record<string, unknown>,
    handler: (outcomes: Record<string, number> | RelayFailure) => void,
    notShowError = false,
  ): void {
    void relay
      .writeThroughCloud(sn, values, notShowError)
      .then((outcomes) =>
        Object.fromEntries(Object.keys(values).map((name) => [name, Number(outcomes[name] === 'written')])),
      )
      .catch(({ message }: Error): RelayFailure => ({ error: true, isSend16: true, msg: message }))
      .then((outcomes) => {
        InfoForEveryCmdSend.finished = true;
        handler(outcomes);
      });
  }

  prepareToU03Cmds(
    sn: string,
    _names: readonly string[],
    handler: (plans: FieldValues[], interval: unknown, isFirst: boolean) => void,
  ): void {
    relay.readPlan(sn).then(({ params, interval }) => {
      handler(slotsInForce(params).map(decodeRelayBody), interval, params.length === 0);
    }, logFailure);
  }

  prepareToU16Cmds(
    sn: string,
    plans: readonly Record<string, unknown>[],
    interval: unknown,
    handler: (result: string | RelayFailure) => void,
  ): void {
    const send = async () => relay.sendPlan(sn, plans.map(coverterCmd), interval);
    void send()
      .then(() => relay.followPlan(sn))
      .catch(({ message }: Error): RelayFailure => ({ error: true, msg: message }))
      .then((result) => {
        if (result) handler(result);
      });
  }
}

const logFailure = ({ message }: Error) => log.warn(message);
