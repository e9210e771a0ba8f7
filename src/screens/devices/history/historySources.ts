import {
  getDeviceOtherInfo,
  getDevicePowerAndElectric,
  getDgDevicePowerAndElectric,
  getDgDeviceRunningParams,
  getDgDeviceRunningParamsList,
  type HistFieldGroup,
  queryChargeDefaultParamsMenu,
  queryChargeParametersMenu,
  queryChargePowerGenerate,
  queryChargeRunningHistory,
  queryDefaultParamsMenu,
  queryOtherParamsMenu,
} from '@/api/deviceApi';
import type { HistoryChartData, PeriodQuery } from '@/api/types';
import type { ParameterGroup } from '@/core/navigation/params/station';

export interface Parameters {
  /** Shown until the user chooses others. */
  usual: string[];
  groups: ParameterGroup[];
}

/** What the cloud has recorded of a kind of device. */
export interface HistorySource {
  getPower: (query: { sn: string } & PeriodQuery) => Promise<HistoryChartData>;
  /** The energies that periods other than a day show at first; all when there are none of them. */
  energies?: string[];
  getParameters: (sn: string) => Promise<Parameters>;
  getDay: (sn: string, date: string, keys: readonly string[]) => Promise<HistoryChartData>;
  canExport: boolean;
}

const groupsOf = (groups: HistFieldGroup[]): ParameterGroup[] =>
  groups.map(({ fieldName, fields }, group) => ({
    group,
    name: fieldName,
    options: (fields ?? []).map(({ value, label, unit }) => ({ key: value, header: label, unit })),
  }));

const dayQuery = (date: string, keys: readonly string[]) =>
  [`date=${date}`, ...keys.map((key) => `typeIds=${encodeURIComponent(key)}`)].join('&');

const energies = ['EpvDay'];

export const inverterSource: HistorySource = {
  getPower: getDevicePowerAndElectric,
  energies,
  async getParameters(sn) {
    const [usual, groups] = await Promise.all([queryDefaultParamsMenu(sn), queryOtherParamsMenu(sn)]);
    return { usual: (usual[0]?.fields ?? []).map(({ value }) => value), groups: groupsOf(groups) };
  },
  getDay: (sn, date, keys) => getDeviceOtherInfo(sn, dayQuery(date, keys)),
  canExport: true,
};

export const chargerSource: HistorySource = {
  getPower: queryChargePowerGenerate,
  energies,
  async getParameters(sn) {
    const [usual, groups] = await Promise.all([queryChargeDefaultParamsMenu(), queryChargeParametersMenu(sn)]);
    return { usual: usual.map(({ value }) => value), groups: groupsOf(groups) };
  },
  getDay: (sn, date, keys) => queryChargeRunningHistory(sn, date, [...keys]),
  canExport: true,
};

/** A generator follows no time-of-use plan, also where that of its inverter comes along. */
const withoutPlan = (history: HistoryChartData): HistoryChartData => ({ ...history, toUModeArrayList: [] });

/** A generator is asked for by the serial of the inverter that it hangs on. */
export const generatorSource: HistorySource = {
  getPower: (query) => getDgDevicePowerAndElectric(query).then(withoutPlan),
  async getParameters() {
    const { groupName, powerShowFields, voltageShowFields, currentShowFields } = await getDgDeviceRunningParamsList();
    const options = [powerShowFields, voltageShowFields, currentShowFields].flatMap((fields) =>
      (fields?.labelList ?? []).map(({ label, value }) => ({ key: label, header: value, unit: fields?.unit ?? '' })),
    );
    return { usual: ['DGTotalActivePower'], groups: [{ group: 0, name: groupName, options }] };
  },
  getDay: (sn, date, keys) => getDgDeviceRunningParams(sn, dayQuery(date, keys)).then(withoutPlan),
  canExport: false,
};
