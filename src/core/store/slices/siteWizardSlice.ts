import type { IdV1 } from '@/core/navigation/params/v1/records';
import { createReducer } from '../createReducer';

/** From where a device or station is added: a list of all stations, of all devices, of one station, of a smart device. */
export type WizardEntry = 'addStation' | 'addDevice' | 'addDeviceInStation' | 'addSubDevice';

/** A device as its form holds it. */
export interface DeviceBindingV1 {
  deviceSn: string;
  deviceCheckCode: string;
  deviceName: string;
  /** Smart meters only: 1 beside the generators, 2 at the grid. */
  installPosition: number | '';
}

/** A device that belongs to a smart device. */
export interface RelatedDeviceV1 {
  deviceSn: string;
  checkCode: string;
  deviceName: string;
  /** It is in a station already. */
  install: boolean;
}

export type SmartDeviceV1 = DeviceBindingV1 & Pick<RelatedDeviceV1, 'install'>;

/** A device that joined a station in this run; what the station's list tells may be missing. */
export interface AddedDeviceV1 extends Pick<DeviceBindingV1, 'deviceSn' | 'deviceName'> {
  stationId?: IdV1;
  stationName?: string;
  masterOrSlave?: number | null;
  deviceType?: number;
}

/** The legacy wizard that adds a station and its devices. */
export const { pageIdentify, reducer, simpleActions, caseReducer } = createReducer({
  pageIdentify: 'siteWizard',
  initialState: {
    isLoading: false,
    isSaving: false,
    stationInfo: {} as { stationId?: IdV1 },
    deviceInfo: {} as Partial<DeviceBindingV1>,
    smartDeviceInfo: {} as Partial<SmartDeviceV1>,
    subDeviceList: [] as readonly RelatedDeviceV1[],
    deviceListAdded: [] as readonly AddedDeviceV1[],
    isProcessEnd: false,
    addType: '' as WizardEntry | '',
    isEmptyStation: false,
    previousRoute: '',
    isAddSuccess: false,
  },
});
