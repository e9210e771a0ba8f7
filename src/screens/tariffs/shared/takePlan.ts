import { CloudError } from '@/api/CloudError';
import { i18nFormat } from '@/core/i18n/i18nCore';
import { followPlan } from '@/device/link/cloudRelay';

const refused = () => new CloudError('refused', i18nFormat('sendFail'));

/** Waits until an inverter has taken its new plan. Rejects when it has not, or does not tell in time. */
export async function planTaken(sn: string, signal: AbortSignal): Promise<void> {
  const status = await followPlan(sn, signal);
  if (status === 'FAILED') throw refused();
  if (status !== 'SUCCESS') throw new CloudError('no answer');
}

/** Carries out an order to the cloud that gives an inverter another plan, and waits until the inverter has taken the plan. */
export async function takePlan(sn: string, order: () => Promise<boolean>, signal: AbortSignal): Promise<void> {
  if (!(await order())) throw refused();
  await planTaken(sn, signal);
}
