import { useEffect, useState } from 'react';
import { type Fetched, useFetched } from '@/core/fetch/useFetched';
import { useLatest } from '@/core/fetch/useLatest';
import { useRegularRefresh } from '@/core/fetch/useRegularRefresh';
import { i18nFormat } from '@/core/i18n/i18nCore';
import type { DeviceRecordV1 } from '@/core/navigation/params/v1/records';
import { showToast } from '@/core/toast/Toast';
import { getSettingConfigData } from '../api/deviceSetting';
import { useRoleType } from '../core/session';
import type { CommandRules } from './commands';
import { type PollingOutcome, sendSettings } from './sendSettings';
import type { RawValues, SendItem } from './types';
import { useCatalogue } from './useCatalogue';
import { type Commands, useCommands } from './useCommands';
import { isOffline, useNotices } from './useNotices';

/** Settings of a device as it holds them, and what the user has changed. */
export interface DeviceSettings extends Commands, Fetched<RawValues | null> {
  /** Offline, or not to be changed by this user. */
  isLocked: boolean;
  /** Writes these and reads again; they are no changes any more, whatever became of them. */
  send: (items: readonly SendItem[], more?: Parameters<typeof sendSettings>[2]) => Promise<PollingOutcome>;
  /** Writes all changes, unless what the device holds by now makes one of them wrong: then it is marked. */
  confirm: (signal: AbortSignal) => Promise<void>;
  /** Drops all changes and reads again. */
  reload: () => Promise<void>;
}

const LATE_READING_MS = 10_000;
const LATEST_CHANGE_MS = 60_000;

interface Road {
  deviceInfo: DeviceRecordV1;
  isEditable?: boolean;
  /** Nothing can be changed meanwhile. */
  isBusy?: boolean;
}

export function useDeviceSettings(
  { deviceInfo, isEditable = true, isBusy = false }: Road,
  rules: CommandRules,
): DeviceSettings {
  const { deviceSn } = deviceInfo;
  const { isDemoUser } = useRoleType();
  const catalogue = useCatalogue(deviceInfo);
  const reading = useFetched(deviceSn, () => getSettingConfigData({ sn: deviceSn }));
  const latest = useLatest(() => reading.value);

  // What was sent since the last reading: nobody knows what the device holds now.
  const [sent, setSent] = useState<{ to: string; since: unknown; codes: readonly string[] }>();
  const unknown = sent?.to === deviceSn && sent.since === reading.value ? sent.codes : [];
  const values =
    reading.value && Object.fromEntries(Object.entries(reading.value).filter(([code]) => !unknown.includes(code)));

  const isLocked = !isEditable || isDemoUser || !values || isOffline(values);
  const commands = useCommands(
    {
      key: deviceSn,
      deviceInfo,
      catalogue: catalogue.value,
      values,
      isOutdated: unknown.length > 0,
      isLocked: isLocked || isBusy,
    },
    rules,
  );
  useNotices(values, rules.codes);

  // What a slow device has not confirmed it may still take.
  const [awaited, setAwaited] = useState<readonly string[]>([]);
  useRegularRefresh(() => void reading.reload(), awaited.length > 0, LATE_READING_MS);
  useEffect(() => {
    if (!awaited.length) return;
    const timer = setTimeout(() => setAwaited([]), LATEST_CHANGE_MS);
    return () => clearTimeout(timer);
  }, [awaited]);

  const read = () => Promise.all([catalogue.reload(), reading.reload()]);
  const reload = async () => {
    commands.reset();
    await read();
  };
  const send: DeviceSettings['send'] = async (items, more) => {
    const outcome = await sendSettings(deviceInfo, items, more);
    const codes = items.map(({ settingCode }) => settingCode);
    setSent({ to: deviceSn, since: latest(), codes });
    commands.reset(codes);
    setAwaited(outcome.failedKeyList);
    await read();
    return outcome;
  };
  const confirm: DeviceSettings['confirm'] = async (signal) => {
    const now = await getSettingConfigData({ sn: deviceSn });
    if (signal.aborted) return;
    const items = now && commands.changesFor(now);
    if (items?.length) await send(items);
    else {
      showToast(i18nFormat(!now ? 'valuesNotRead' : items ? 'configNotChange' : 'checkConfigValue'));
      await reading.reload();
    }
  };
  const { state, hasFailed } = catalogue.state === 'value' ? reading : catalogue;
  return { ...reading, ...commands, state, hasFailed, isLocked, reload, send, confirm };
}
