import type { IdV1 as Id } from '@/core/navigation/params/v1/records';
import type { ParameterSettingMap, RawValues, SendItem } from '../controller/types';
import { get, post } from './request';

/** What is written to a device, and by whom. */
export interface SendSettingParams {
  deviceName?: string;
  deviceSn: string;
  stationId?: Id;
  stationName?: string;
  modelTypeCode?: string;
  operatorEmail?: string;
  operatorName?: string;
  sendSettingItemList: readonly SendItem[];
  /** They protect the grid. */
  protectParam?: boolean;
  /** The time group or load slot that is written or deleted. */
  timeArrayId?: Id;
  /** true: a time group of the battery, false: a load slot. */
  timeArrayParam?: boolean;
  loadManageTimeArray?: boolean;
  /** As the device holds it. */
  cycleenableflag?: unknown;
}

/** What the server knows a sent command by. It goes back as it came. */
type Sent = unknown;

interface ControlResultQuery {
  deviceSn: string;
  settingHexDataList: Sent;
  timeArrayId?: Id;
}

type ControlResults = Record<string, { controlResult?: boolean } | null>;

export const getSettingConfig = (data: { deviceSn: string; roleType?: number }) =>
  post<ParameterSettingMap | null>({ url: '/sys/deviceSetting/getSettingConfig', data });

export const getSettingConfigData = (params: { sn: string }) =>
  get<RawValues | null>({ url: '/sys/deviceSetting/getDeviceData', params });

// Whoever sends tells himself how it went.

export const sendCommand = (data: SendSettingParams) =>
  post<Sent>({ url: '/sys/deviceSetting/syncSendSetting', data, isShowToast: false });

export const deleteTimeGroup = (data: SendSettingParams) =>
  post<Sent>({ url: '/sys/deviceSetting/deleteChargeArray', data, isShowToast: false });

/** By setting code, whether the device has taken it. */
export const getSendCommandResult = (data: ControlResultQuery) =>
  post<ControlResults | null>({ url: '/sys/deviceSetting/checkControlResult', data, isShowToast: false });

/** Whether the device can test its grid protection now, and whether it has done so. */
export const getAutoTestPre = (params: { deviceSn: string }) =>
  get<{ deviceStatusAllow?: boolean; isChecked?: boolean } | null>({ url: '/sys/autoTest/preCheck', params });
