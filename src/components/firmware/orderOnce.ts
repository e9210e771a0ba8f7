import { CloudError } from '@/api/CloudError';
import { i18nFormat } from '@/core/i18n/i18nCore';
import { showAlert } from '@/platform/alert';

/** Orders on their way, by the serial number of their device. They outlast the page that gave them. */
const running = new Map<string, Promise<void>>();
/** Devices whose order was taken, or may have been. */
const ordered = new Set<string>();

async function send(sn: string, order: () => Promise<unknown>, isUpgrading: () => Promise<boolean>): Promise<void> {
  try {
    if (ordered.has(sn) && (await isUpgrading())) return;
    await order();
    ordered.add(sn);
  } catch (error) {
    if (!(error instanceof CloudError && error.mayHaveArrived)) throw error;
    ordered.add(sn);
    if (await isUpgrading().catch(() => false)) return;
    void showAlert({
      title: i18nFormat('base.tip'),
      text: i18nFormat('firmware.orderUnclear'),
      buttons: [{ text: i18nFormat('base.affirm'), answer: undefined }],
    });
    throw error;
  }
}

/**
 * Orders the upgrade of a device, or waits for the order that is on its way. After an earlier one, the upgrade history
 * tells whether it still runs, so that it isn't given a second time; the same where the reply is lost.
 */
export function orderOnce(...[sn, order, isUpgrading]: Parameters<typeof send>): Promise<void> {
  const present = running.get(sn) ?? send(sn, order, isUpgrading).finally(() => running.delete(sn));
  running.set(sn, present);
  return present;
}
