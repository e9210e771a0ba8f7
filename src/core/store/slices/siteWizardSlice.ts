import type { DeviceBindingV1, DeviceRecordV1, IdV1, RelatedDeviceV1 } from '@/core/navigation/params/v1/records';
import { createReducer } from '../createReducer';

/** From where something is added: a list of stations or of devices, the devices of one station, or a smart device. */
export type WizardEntry = 'addStation' | 'addDevice' | 'addDeviceInStation' | 'addSubDevice';

/** A device that joined a station in this run; what only the station's list tells may be missing. */
export type AddedDeviceV1 = Pick<DeviceBindingV1, 'deviceSn' | 'deviceName'> &
  Pick<DeviceRecordV1, 'stationId' | 'stationName' | 'masterOrSlave' | 'deviceType'>;

export const noDevice: DeviceBindingV1 = { deviceSn: '', deviceCheckCode: '', deviceName: '', installPosition: '' };

/** The legacy wizard that adds a station and its devices. */
export const { pageIdentify, reducer, simpleActions, caseReducer } = createReducer({
  pageIdentify: 'siteWizard',
  initialState: {
    isLoading: false,
    isSaving: false,
    stationInfo: {} as { stationId?: IdV1 },
    deviceInfo: noDevice,
    smartDeviceInfo: noDevice as DeviceBindingV1 & Pick<RelatedDeviceV1, 'install'>,
    subDeviceList: [] as readonly RelatedDeviceV1[],
    deviceListAdded: [] as readonly AddedDeviceV1[],
    isProcessEnd: false,
    addType: '' as WizardEntry | '',
    isEmptyStation: false,
    previousRoute: '',
    isAddSuccess: false,
  },
});
