import { StackActions, useNavigation } from '@react-navigation/native';
import { useState } from 'react';
import { saveDynamicElecPriceUserSetting } from '@/api/deviceOpsApi';
import type { DynamicPriceUserSetting } from '@/api/types';
import { useSubmit } from '@/core/fetch/useSubmit';
import { i18nFormat } from '@/core/i18n/i18nCore';
import { navigate } from '@/core/navigation/rootNavigation';
import { usePageParams } from '@/core/navigation/usePageParams';
import { session } from '@/core/session/sessionGlobals';
import { showToast } from '@/core/toast/Toast';
import { followPlan } from '@/device/link/cloudRelay';
import { hideNotices } from '@/platform/notices';
import { isOtherMarket, type PriceForm } from './priceMarket';
import type { useGridLimits } from './useGridLimits';
import { sentCharges } from './verifyFee';

/**
 * Saves the limits in the inverter, then the prices in the cloud, and waits for the new plan where the inverter follows
 * another market from now on. It goes on, and tells how it went, when the page is left, until the user is logged out.
 */
export function useSavePrices(
  setting: DynamicPriceUserSetting,
  { source, region, timeZone, ...form }: PriceForm,
  limits: ReturnType<typeof useGridLimits>,
) {
  const navigation = useNavigation();
  const { showAllStep = true, ...params } = usePageParams('/screens/paramsController/IntelligentMode/BasicSetting');
  const { sn } = params;
  const [isBusy, submit] = useSubmit();
  const [isFollowing, setFollowing] = useState(false);
  const prices = '/screens/paramsController/dynamicTime';

  // The user may look at another device by now.
  const tell = (text: string, type: 'success' | 'error') =>
    showToast({ title: `${sn}\n${text}`, type, duration: 4000 });
  const fail = (text: string): never => {
    tell(text, 'error');
    throw new Error(text);
  };

  const follow = async (signal: AbortSignal) => {
    setFollowing(true);
    try {
      const status = await followPlan(sn, signal);
      if (status !== 'SUCCESS') fail(i18nFormat(status === 'FAILED' ? 'operate.fail' : 'cloud.noAnswer'));
    } finally {
      setFollowing(false);
    }
  };
  const save = async () => {
    const isNew = setting.using && isOtherMarket({ source, region, timeZone, ...form }, setting);
    const { signal } = session.end;
    const isDone = await submit(async () => {
      const hasLimits = limits.page.commands().length > 0;
      const refused = await limits.write(signal);
      if (refused.length) {
        fail(i18nFormat('directConnection.quickSetting.notConfirmed', { names: refused.join(', ') }));
      }
      await saveDynamicElecPriceUserSetting(sn, {
        ...limits.record,
        source,
        countryId: region?.value,
        biddingZone: timeZone?.value,
        ...sentCharges(form),
      }).catch((failure) => {
        if (hasLimits && !signal.aborted) {
          // The client has told of the failure alone.
          hideNotices();
          tell(`${failure.message}\n${i18nFormat('AIMode.limitsAreSet')}`, 'error');
        }
        throw failure;
      });
      if (isNew) await follow(signal);
      tell(i18nFormat('operate.success'), 'success');
    });
    if (!isDone) return;
    if (showAllStep) navigate(prices, params);
    else navigation.dispatch(StackActions.replace(prices, params));
  };

  return { state: isFollowing ? 'following' : isBusy ? 'writing' : 'idle', save } as const;
}
