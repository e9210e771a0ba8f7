import { useState } from 'react';
import { GetDynamicChargeSetting, SetDynamicFlag } from '@/api/stationApi';
import { useCommandSheet } from '@/components/settings/useCommandSheet';
import { useFetched } from '@/core/fetch/useFetched';
import { useSubmit } from '@/core/fetch/useSubmit';
import { useI18nFormat } from '@/core/i18n/useI18nFormat';
import { cloudSource } from '@/device/cloudSettings/cloudSource';
import type { CurrentValue } from '@/device/settings/settingTypes';
import { type Strategy, type StrategyKey, strategiesFor } from './strategies';

/** The strategy of an inverter, the one that is chosen instead, and the way to put it into force. */
export function useStrategy(sn: string) {
  const { t } = useI18nFormat();
  const device = cloudSource(sn);
  const fetched = useFetched(device.key, async (signal) => {
    const [mode, { values }] = await Promise.all([GetDynamicChargeSetting(sn), device.read(['workMode'], signal)]);
    const isIntelligent = !!mode?.using;
    return { ...strategiesFor(values.workMode as CurrentValue, isIntelligent), isIntelligent, hasPlan: !!mode?.hasCfg };
  });
  const [chosen, choose] = useState<StrategyKey>();
  const [isBusy, submit] = useSubmit();
  const { send, sheet } = useCommandSheet(device);

  /** Without the intelligent mode, which would go on changing the work mode. */
  const apply = async ({ key, title, workMode }: Strategy) => {
    let isOff = false;
    await submit(async () => {
      await SetDynamicFlag(sn, 0);
      isOff = true;
    });
    if (!isOff) return fetched.reload();
    // Goes on although the page may have been left.
    if (workMode !== undefined) {
      const lines = [{ code: 'workMode', title: t('station.systemStrategy'), value: t(title) }];
      const failed = await send([{ field: 'workMode', value: workMode, lines }], fetched.reload);
      if (failed.length) {
        // Nothing counts as set while the device is still being asked.
        choose(undefined);
        return fetched.reload();
      }
    }
    await fetched.reload();
    // Another one may have been chosen since.
    choose((present) => (present === key ? undefined : present));
  };

  return { fetched, chosen: chosen ?? fetched.value?.current, choose, isBusy, apply, sheet };
}
