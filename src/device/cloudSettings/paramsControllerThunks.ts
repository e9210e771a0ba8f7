import { getDeviceMetaInfo } from '@/api/deviceMetaApi';
import { stayQuiet } from '@/core/fetch/quietly';
import { caseReducer, simpleActions } from '@/core/store/slices/paramsControllerSlice';
import type { AppDispatch, StoreState } from '@/core/store/store';
import { createLog } from '@/platform/log';
import { newAndOldMachines } from '../capabilities/deviceFeatures';
import { getArmAndDspVer } from '../capabilities/firmwareVersion';
import { type DeviceMetaSeries, getCurrentDeviceInfo } from '../capabilities/getCurrentDeviceInfo';
import { readThroughCloud } from '../link/cloudRelay';
import { decodeRelayBody } from '../settings/relayBody';
import { shownValues } from './shownValues';

const log = createLog('remote parameters');

const nothingRead = {
  v3DataOrigin: {},
  registerV3DataRaw: {},
  armAndDspVer: { arm: 0, dsp: 0 },
  isOldMachine: false,
};

let running = 0;

/** Shows the sign of loading until the last of several loads has ended, well or not. */
async function load(dispatch: AppDispatch, work: () => Promise<void>): Promise<void> {
  running += 1;
  dispatch(simpleActions.setV3DataLoading(true));
  try {
    await work();
  } catch (failure) {
    log.warn((failure as Error).message);
  } finally {
    running -= 1;
    if (!running) dispatch(simpleActions.setV3DataLoading(false));
  }
}

let latestReading = 0;
/** The latest reading that has had an answer. */
let latestStored = 0;

/**
 * Reads all settings of a device through the cloud, whose rated power in kW the server tells with the device. Resolves
 * when they are stored, or could not be read.
 */
export const initV3Data =
  ({ sn, ratedPower }: { sn: string; ratedPower?: number | null }) =>
  async (dispatch: AppDispatch, getState: () => StoreState): Promise<void> => {
    const { curNetInfo, v3DataSN } = getState().paramsController;
    // Writes are waited for before the cloud is asked.
    const { signal } = new AbortController();
    stayQuiet(signal);
    latestReading += 1;
    const reading = latestReading;
    // Nobody may see, let alone send, the values of the device before.
    if (v3DataSN !== sn) dispatch(caseReducer.updateState({ ...nothingRead, v3DataSN: sn }));

    if (curNetInfo?.isConnected !== false) {
      await load(dispatch, async () => {
        const answer = await readThroughCloud(sn, ['SN'], signal);
        const isPresent = getState().paramsController.v3DataSN === sn;
        if (!answer || !isPresent || reading < latestStored) return;
        latestStored = reading;
        const values = shownValues(sn, decodeRelayBody(answer), ratedPower);
        dispatch(
          caseReducer.updateState({
            v3DataOrigin: values,
            registerV3DataRaw: answer,
            armAndDspVer: getArmAndDspVer(values),
            isOldMachine: newAndOldMachines(sn, values),
          }),
        );
      });
    }
    if (reading === latestReading) dispatch(simpleActions.setPullRefresh(false));
  };

/** Stores what is known of a device's model: at once what its serial tells, then what the service's list adds. */
export const initDeviceMetaInfo =
  ({ sn }: { sn: string }) =>
  async (dispatch: AppDispatch, getState: () => StoreState): Promise<void> => {
    const isPresent = () => getState().paramsController.deviceMetaData.sn === sn;
    if (!isPresent()) dispatch(simpleActions.setDeviceMetaData({ sn, ...getCurrentDeviceInfo(sn) }));

    await load(dispatch, async () => {
      const list = (await getDeviceMetaInfo()) as DeviceMetaSeries[];
      if (isPresent()) dispatch(simpleActions.setDeviceMetaData({ sn, ...getCurrentDeviceInfo(sn, list) }));
    });
  };
