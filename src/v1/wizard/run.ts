import { returnTo } from '@/core/navigation/answers';
import type { IdV1 } from '@/core/navigation/params/v1/records';
import { navigate } from '@/core/navigation/rootNavigation';
import { caseReducer, noDevice, type WizardEntry } from '@/core/store/slices/siteWizardSlice';
import { store, useStore } from '@/core/store/store';
import { forgetUnanswered } from './sentOnce';

type Run = ReturnType<typeof store.getState>['siteWizard'];

export const useRun = () => useStore(({ siteWizard }) => siteWizard);
export const presentRun = () => store.getState().siteWizard;
export const changeRun = (fields: Partial<Run>) => store.dispatch(caseReducer.updateState(fields));

interface Known {
  /** Where the devices go. */
  stationId?: IdV1;
  /** The smart device whose related devices are added. */
  querySn?: string;
}

/** Forgets the last run and opens the first page of a new one, which will end on the page named `from`. */
export function startWizard(entry: WizardEntry, from: string, { stationId, querySn = '' }: Known = {}): void {
  forgetUnanswered();
  changeRun({
    addType: entry,
    previousRoute: from,
    stationInfo: { stationId },
    deviceInfo: noDevice,
    smartDeviceInfo: noDevice,
    subDeviceList: [],
    deviceListAdded: [],
    isEmptyStation: false,
  });
  if (entry === 'addStation') navigate('/pages/siteWizard/addStation');
  else if (entry === 'addSubDevice') navigate('/pages/siteWizard/batchAddDevices', { querySn });
  else navigate('/pages/siteWizard/addDevice');
}

/** Goes back to where the run began, which then asks anew. */
export const endWizard = (): void => returnTo(presentRun().previousRoute, { isRefresh: true });
