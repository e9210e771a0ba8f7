import { useRef } from 'react';
import { CloudError } from '@/api/CloudError';
import { useI18nFormat } from '@/core/i18n/useI18nFormat';
import { showAlert } from '@/platform/alert';

/**
 * Orders the upgrade of a device. Where the reply is lost, the upgrade history tells whether the order has arrived, so
 * that it isn't given a second time.
 */
export function useOrderOnce(order: () => Promise<unknown>, isUpgrading: () => Promise<boolean>): () => Promise<void> {
  const { t } = useI18nFormat();
  const isUnclear = useRef(false);

  return async () => {
    try {
      if (isUnclear.current && (await isUpgrading())) return;
      await order();
    } catch (error) {
      if (!(error instanceof CloudError && error.mayHaveArrived)) throw error;
      isUnclear.current = true;
      if (await isUpgrading().catch(() => false)) return;
      void showAlert({
        title: t('base.tip'),
        text: t('firmware.orderUnclear'),
        buttons: [{ text: t('base.affirm'), answer: undefined }],
      });
      throw error;
    }
  };
}
