import { useEffect, useState } from 'react';
import { SendSheet } from '@/components/settings/SendSheet';
import { decimalFormatter } from '@/core/format/formatHelpers';
import { i18nFormat } from '@/core/i18n/i18nCore';
import type { DeviceRecordV1 } from '@/core/navigation/params/v1/records';
import { navigationRef } from '@/core/navigation/rootNavigation';
import { store } from '@/core/store/store';
import type { SendLine } from '@/device/settings/commandTypes';
import type { SendSettingParams } from '../api/deviceSetting';
import { showLayerV1 } from '../kit/questions';
import { isNumber } from './commands';
import { followSending } from './followSending';
import type { SendItem } from './types';

type More = Omit<SendSettingParams, 'deviceSn' | 'sendSettingItemList'>;

export function getConfigParams(
  { deviceName, deviceSn, stationId, stationName, modelTypeCode }: DeviceRecordV1,
  sendSettingItemList: readonly SendItem[],
  more: More = {},
): SendSettingParams {
  const { email: operatorEmail, username: operatorName } = store.getState().commonV1.userInfo;
  return {
    deviceName,
    deviceSn,
    stationId,
    stationName,
    modelTypeCode,
    operatorEmail,
    operatorName,
    sendSettingItemList,
    ...more,
  };
}

function lineOf(item: SendItem) {
  const { settingCode, settingName = '--', settingValueType, settingValueUnit, value, valueName } = item;
  const isSwitch = settingValueType === 'boolean';
  const shown = isNumber(item) ? decimalFormatter(value) : String(value);
  const text = isSwitch ? i18nFormat(value ? 'turnOn' : 'close') : valueName || shown;
  return { code: settingCode, title: settingName, value: [text, settingValueUnit].filter(Boolean).join(' ') };
}

export interface PollingOutcome {
  isAllSuccess: boolean;
  /** What the device has not confirmed. */
  failedKeyList: readonly string[];
}

/**
 * Writes settings to the device and shows for each whether the device has confirmed it; ends when the user closes that.
 * A time group is saved or deleted together with its switch.
 */
export async function sendSettings(
  device: DeviceRecordV1,
  items: readonly SendItem[],
  more?: More,
  group?: 'save' | 'delete',
): Promise<PollingOutcome> {
  const isDelete = group === 'delete';
  const enabling: SendLine = {
    code: more?.timeArrayParam ? 'CycleEnableFlag' : 'TimeGroupEnableSwitch',
    title: i18nFormat('onStatus'),
    value: i18nFormat(isDelete ? 'off' : 'on'),
  };
  const lines = [...(group ? [enabling] : []), ...(isDelete ? [] : items.map(lineOf))];
  const codes = lines.map(({ code }) => code);

  const end = new AbortController();
  const outcome = followSending({ params: getConfigParams(device, items, more), codes, isDelete }, end.signal);
  const failedKeyList =
    (await showLayerV1<readonly string[]>((answer, isOpen) => (
      <Progress lines={lines} outcome={outcome} isOpen={isOpen} answer={answer} />
    ))) ?? codes;
  end.abort();
  return { isAllSuccess: !failedKeyList.length, failedKeyList };
}

interface ProgressProps {
  lines: readonly SendLine[];
  outcome: ReturnType<typeof followSending>;
  isOpen: boolean;
  /** Gets nothing when the page has gone before the end. */
  answer: (failed?: readonly string[]) => void;
}

function Progress({ lines, outcome, isOpen, answer }: ProgressProps) {
  const [end, setEnd] = useState<Awaited<typeof outcome>>();

  useEffect(() => {
    outcome.then(setEnd, () => {});
    const page = navigationRef.getCurrentRoute()?.key;
    return navigationRef.addListener('state', () => {
      if (navigationRef.getCurrentRoute()?.key !== page) answer();
    });
  }, [outcome, answer]);

  return <SendSheet lines={lines} {...end} isOpen={isOpen} isHeld close={() => answer(end?.failed)} />;
}
