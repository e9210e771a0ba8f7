import { Platform } from 'react-native';
import { AppUpdateModal } from '@/components/update/AppUpdateModal';
import { openStore } from '@/components/update/openStore';
import { store } from '@/core/store/store';
import type { AppVersionInfo } from '@/core/store/types';
import { has } from '@/theme/has';
import { getABMCode } from '../api/loginApiV1';
import { showLayerV1 } from '../kit/questions';

async function update(downloadUrl: AppVersionInfo): Promise<void> {
  if (Platform.OS !== 'ios' || !has('partnerStore') || !downloadUrl.appStoreUrl) return openStore(downloadUrl);
  const link = await getABMCode().catch(() => null);
  if (link?.abmLink) await openStore({ appStoreUrl: link.abmLink });
}

/** Tells of the newer version that the start has found; ends when the user wants to update later or, if he asked for it, presses beside it. */
export async function offerUpdate(isAskedFor = false): Promise<void> {
  const { lastVersion, downloadUrl } = store.getState().commonV1;
  await showLayerV1((answer, isOpen) => (
    <AppUpdateModal
      visible={isOpen}
      version={lastVersion}
      downloadUrl={downloadUrl}
      onUpdate={() => void update(downloadUrl)}
      onClose={() => answer()}
      onBackdropPress={isAskedFor ? () => answer() : undefined}
    />
  ));
}
