import { useEffect, useEffectEvent } from 'react';
import { useMeterCheck } from '@/components/checks/useMeterCheck';
import { checkMeterStatus, checkResult, startCheck } from '@/v1/api/checks';
import { useMaySend } from './useMaySend';

const requests = { askStatus: checkMeterStatus, start: startCheck, askResult: checkResult };

/** The check of an inverter's meter. One that already runs on the device is joined when the page opens. */
export function useMeterCheckV1(sn: string) {
  const check = useMeterCheck(sn, requests);
  const maySend = useMaySend();
  const open = useEffectEvent(() => maySend() && check.join());
  useEffect(() => void open(), []);
  return { check, maySend };
}
