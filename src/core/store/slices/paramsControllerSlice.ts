import { createReducer } from '../createReducer';

// biome-ignore lint/suspicious/noExplicitAny: field names and values come from the device
type Values = Record<string, any>;

/** The remote parameter pages of one device, and the direct-link pages that share their state. */
export const { pageIdentify, reducer, simpleActions, caseReducer } = createReducer({
  pageIdentify: 'paramsController',
  initialState: {
    deviceSN: '',
    deviceMetaData: {} as Values,
    /** The last full read of the device, by field name, with what the pages derive from it. */
    v3DataOrigin: {} as Values,
    /** The serial that `v3DataOrigin` was read from. */
    v3DataSN: '',
    registerV3DataRaw: {} as Values,
    v3DataLoading: false,
    chargeTimeGroupData: [] as Values[],
    parseSycleEnableFlag: [] as string[],
    parseLoadManageTimeGroupEnableFlag: [] as string[],
    loadManageTimeControllData: [] as Values[],
    pullRefresh: false,
    isOldMachine: false,
    armAndDspVer: { arm: 0, dsp: 0 },
    curNetInfo: {} as { isConnected?: boolean },
    intervalMinutes: 30,
    seletedWorkModeArr: [] as Values[],
    isQ7ZDCaptureRods: false,
    isQ7ZDCaptureRodsForDirect: false,
    showCommunication: { APNRule: false, Q7ZDPlus: false },
    showCustomSwitch: false,
    seletedWorkModeId: null as number | string | null,
  },
});
