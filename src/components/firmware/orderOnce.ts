import { CloudError } from '@/api/CloudError';
import { i18nFormat } from '@/core/i18n/i18nCore';
import { showAlert } from '@/platform/alert';

/** Orders on their way, by the serial numbers of their devices. They outlast the page that gave them. */
const running = new Map<string, Promise<void>>();
/** Devices whose order was taken, or may have been. */
const ordered = new Set<string>();

async function send(
  sns: readonly string[],
  order: () => Promise<unknown>,
  isUpgrading: (sn: string) => Promise<boolean>,
): Promise<void> {
  // One that got its own order earlier tells nothing of the others.
  const areUpgrading = async () => (await Promise.all(sns.map(isUpgrading))).every(Boolean);
  const remember = () => {
    for (const sn of sns) ordered.add(sn);
  };
  try {
    if (sns.some((sn) => ordered.has(sn)) && (await areUpgrading())) return;
    await order();
    remember();
  } catch (error) {
    if (!(error instanceof CloudError && error.mayHaveArrived)) throw error;
    remember();
    if (await areUpgrading().catch(() => false)) return;
    void showAlert({
      title: i18nFormat('base.tip'),
      // The user may look at another device by now.
      text: `${sns.join(', ')}\n${i18nFormat('firmware.orderUnclear')}`,
      buttons: [{ text: i18nFormat('base.affirm'), answer: undefined }],
    });
    throw error;
  }
}

/**
 * Orders the upgrade of one device or of several together, or waits for the same order that is on its way. After an
 * earlier one, the upgrade history tells whether it still runs, so that it isn't given a second time; the same where the
 * reply is lost.
 */
export function orderOnce(...[sns, order, isUpgrading]: Parameters<typeof send>): Promise<void> {
  const key = sns.join();
  const present = running.get(key) ?? send(sns, order, isUpgrading).finally(() => running.delete(key));
  running.set(key, present);
  return present;
}
