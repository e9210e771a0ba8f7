import { CloudError } from '@/api/CloudError';
import { i18nFormat } from '@/core/i18n/i18nCore';
import { store } from '@/core/store/store';
import { showAlert } from '@/platform/alert';

/** Orders on their way, by who gave them and the serial numbers of their devices. They outlast the page that gave them. */
const running = new Map<string, Promise<void>>();
/** Devices whose order was taken, or may have been, by whomever it was given. */
const ordered = new Set<string>();

async function send(
  sns: readonly string[],
  order: () => Promise<unknown>,
  isUpgrading: (sn: string) => Promise<boolean>,
): Promise<void> {
  // One that got its own order earlier tells nothing of the others.
  const areUpgrading = async () => (await Promise.all(sns.map(isUpgrading))).every(Boolean);
  const others = sns.filter((sn) => !ordered.has(sn));
  try {
    if (others.length < sns.length && (await areUpgrading())) return;
    for (const sn of sns) ordered.add(sn);
    await order();
  } catch (error) {
    const { problem, mayHaveArrived = false } = error instanceof CloudError ? error : {};
    // Whoever has logged out meanwhile hears "cancelled", whatever has become of the order.
    const isOpen = mayHaveArrived || problem === 'cancelled';
    for (const sn of isOpen ? [] : others) ordered.delete(sn);
    if (!mayHaveArrived) throw error;
    const isRunning = await areUpgrading().catch((failure) => {
      if (failure instanceof CloudError && failure.problem === 'cancelled') throw failure;
      return false;
    });
    if (isRunning) return;
    void showAlert({
      title: i18nFormat('base.tip'),
      // The user may look at another device by now.
      text: `${sns.join(', ')}\n${i18nFormat('firmware.orderUnclear')}`,
      buttons: [{ text: i18nFormat('base.affirm'), answer: undefined }],
      outlivesSession: true,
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
  const { app, commonV1 } = store.getState();
  const key = [app.token, commonV1.token, ...sns].join();
  const present = running.get(key) ?? send(sns, order, isUpgrading).finally(() => running.delete(key));
  running.set(key, present);
  return present;
}
