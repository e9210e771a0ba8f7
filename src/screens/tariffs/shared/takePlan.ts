import { CloudError } from '@/api/CloudError';
import { i18nFormat } from '@/core/i18n/i18nCore';
import { followPlan } from '@/device/link/cloudRelay';

/**
 * Carries out an order to the cloud that gives an inverter another plan, and waits until the inverter has taken the
 * plan. Rejects when the cloud or the inverter has not.
 */
export async function takePlan(sn: string, order: () => Promise<boolean>, signal: AbortSignal): Promise<void> {
  const isOrdered = await order();
  if (isOrdered && (await followPlan(sn, signal)) === 'SUCCESS') return;
  throw new CloudError('refused', i18nFormat('sendFail'));
}
