import { AppUpdateModal } from '@/components/update/AppUpdateModal';
import { store } from '@/core/store/store';
import { showLayerV1 } from '../kit/questions';

/** Tells of the newer version that the start has found; ends when the user wants to update later. */
export async function offerUpdate(): Promise<void> {
  const { lastVersion, downloadUrl } = store.getState().commonV1;
  await showLayerV1((answer, isOpen) => (
    <AppUpdateModal visible={isOpen} version={lastVersion} downloadUrl={downloadUrl} onClose={() => answer()} />
  ));
}
