import { pathOf, type Query } from '@/api/requestAddress';
import { wholeList } from '@/api/wholeList';
import type { DeviceBindingV1, DeviceRecordV1, IdV1 as Id, RelatedDeviceV1 } from '@/core/navigation/params/v1/records';
import { type PageReplyV1, pageV1 } from './pageV1';
import { get, post } from './request';

export const getDeviceListByStationId = ({ stationId }: { stationId: Id }) =>
  get<DeviceRecordV1[] | null>({ url: pathOf('/sys/device/getListByStation', stationId) }).then(wholeList);

/** What the list of devices is searched by; several values of one filter are separated by commas. */
export interface DeviceSearchV1 extends Query {
  snOrName?: string;
  stationId?: Id;
  modelType?: string;
  deviceTypeName?: string;
  /** Owners ask by their e-mail, others by their organisation. */
  email?: string;
  orgId?: Id;
}

export const getBaseDeviceList = (params: DeviceSearchV1 & { pageNum: number; pageSize: number }) =>
  get<PageReplyV1<DeviceRecordV1> | null>({ url: '/sys/device/getBaseInfoPageList', params }).then(pageV1);

export const getDeviceInfoById = (params: Query) => get({ url: '/sys/device/getSingleDeviceInfo', params });

export const getDeviceListByDeviceId = (params: Query) => get({ url: '/sys/device/getListBySmart', params });

export const queryStationAndDevice = (params: Query) => get({ url: '/sys/device_v2/query', params });

/** Which devices of a station are slaves, and of which master. */
export const queryMonitorDeviceList = (params: { stationId: Id }) =>
  get<Pick<DeviceRecordV1, 'id' | 'parentId'>[] | null>({
    url: '/sys/managerv2/station/devices/query',
    params,
  }).then(wholeList);

/** A device that is attached to a smart device. */
export interface SubDeviceV1 {
  id: Id;
  deviceId?: Id;
  sn: string;
  status?: number;
  deviceName?: string;
  type?: string;
  model?: string;
}

export const getSubDeviceList = (params: { id: Id }) =>
  get<SubDeviceV1[] | null>({ url: '/sys/device/getSubDeviceList', params }).then(wholeList);

/** A group of live values; with `tableMeta` it is a table. */
export interface DeviceDataGroupV1 {
  labelId: Id;
  label?: string;
  tableMeta?: { name: string; value?: Id }[] | null;
  tableTransposition?: boolean;
  data?: Record<string, unknown>[] | null;
}

export async function getDeviceDataV3(params: { id: Id }) {
  const live = await get<{ config?: DeviceDataGroupV1[] | null; dataTime?: string } | null>({
    url: '/sys/device/getDeviceDataV3',
    params,
  });
  const groups = wholeList(live?.config).map((group) => ({ ...group, data: wholeList(group.data) }));
  return live && { ...live, config: groups };
}

/** What a smart device has counted, in kWh. */
export const getSmartIO = ({ deviceSn }: { deviceSn: string }) =>
  get<{ totalSoldElectricity?: Id | null; totalBuyElectricity?: Id | null } | null>({
    url: pathOf('/sys/realdata/smart/io', deviceSn),
  });

/** Takes the id with the fields that change. */
export const editDevice = (data: { id: Id; deviceName?: string; installPosition?: number }) =>
  post({ url: '/sys/device/update', data });

/** A master goes with its slaves: their ids belong into the list. */
export const deleteDeviceV1 = (data: Id[]) => post({ url: '/sys/device/delete', data });

/** Resolves when the code is that of the device, and the device may be bound. */
export const checkSNAndCheckCode = (params: { sn: string; checkCode: string }) =>
  get<null>({ url: '/sys/basePowerStationInfo/checkSNandCheckCode', params });

/** A smart device with the devices that belong to it. */
export interface RelateDevices {
  hasRelate?: boolean;
  smartSn: string;
  smartCheckCode: string;
  smartName: string;
  install?: boolean;
  deviceInstallList?: RelatedDeviceV1[] | null;
}

export async function getDeviceListBySN(params: { sn: string }): Promise<RelateDevices | null> {
  const related = await get<RelateDevices | null>({ url: '/sys/device/checkRelateDevices', params });
  return related && { ...related, deviceInstallList: wholeList(related.deviceInstallList) };
}

export const addDevice = (data: DeviceBindingV1 & { stationId: Id }) => post({ url: '/sys/device/insert', data });

/** Binds a smart device and the chosen ones of those that belong to it. */
export const bulkAddDevice = (
  data: Pick<RelateDevices, 'smartSn' | 'smartCheckCode' | 'smartName'> &
    Pick<DeviceBindingV1, 'installPosition'> & { deviceInstallList: readonly RelatedDeviceV1[]; stationId: Id },
) => post({ url: '/sys/device/batchInsert', data });

/** Something that a device measures, for its charts. */
export interface MeasuringPointV1 {
  curveField: string;
  curveName: string;
  curveUnit?: string | null;
  curveTypeId: Id;
  curveTypeName?: string;
}

/** Points of the curve of a day. */
export const getDeviceCurveIec = (params: { deviceSn: string }) =>
  get<MeasuringPointV1[] | null>({ url: '/sys/deviceMonitorCurve/getDeviceMonitorCurve', params }).then(wholeList);

/** Points of the bars of longer periods. */
export const getDeviceBarIec = (params: { sn: string; installPosition?: number | null }) =>
  get<MeasuringPointV1[] | null>({ url: '/sys/deviceMonitorCurve/getDeviceMYNCurve', params }).then(wholeList);

/** Points of the curve of a smart meter. */
export const getQMKDeviceCurveIecByOther = (params: Query) =>
  get({ url: '/sys/deviceMonitorCurve/getQMKMonitorCurve', params });

/** `timeZoneOffset` in minutes east of UTC. */
export const getDeviceChartData = (data: {
  deviceSn: string;
  iecPath: readonly string[];
  time: string;
  timeZoneOffset: number;
}) =>
  post<{ dataTime: number; data: Record<string, Id | null> }[] | null>({
    url: '/sys/curve/device/queryRealTimeData',
    data,
  }).then(wholeList);

interface DeviceBarQuery {
  deviceSn: string;
  deviceType?: number;
  /** A month, a year or, for all years, nothing. */
  time: string;
  timeZoneOffset: number;
}

const barsFrom = (url: string) => (data: DeviceBarQuery) =>
  post<{ curve?: (Record<string, Id | null> & { xaxis: number })[] | null } | null>({ url, data }).then((reply) =>
    wholeList(reply?.curve),
  );

/** By hour of a day. */
export const getDevicePowerHourData = barsFrom('/sys/curve/device/queryBwPowerCurve');
/** By day of a month. */
export const getDevicePowerDayData = barsFrom('/sys/curve/device/queryBwPowerDayCurve');
/** By month of a year. */
export const getDevicePowerMonthData = barsFrom('/sys/curve/device/queryBwPowerMonthCurve');
/** By year. */
export const getDevicePowerYearData = barsFrom('/sys/curve/device/queryBwPowerYearCurve');
