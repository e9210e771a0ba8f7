import apiRequest from './httpClient';
import { pathOf } from './requestAddress';
import type { Figure } from './types';

export const API = {
  all: '/app/distributor/station/all/statistics',
  byPeriod: '/app/distributor/station/statistics',
};

export interface DistributorStatistics {
  baseRespVO: {
    currentPowerStr: Figure;
    currentPowerUnit: string;
    todayGeCapacityStr: Figure;
    todayGeCapacityUnit: string;
    monthGeCapacityStr: Figure;
    monthGeCapacityUnit: string;
    totalGeCapacityStr: Figure;
    totalGeCapacityUnit: string;
    systemCapacityStr: Figure;
    systemCapacityUnit: string;
    batteryCapacityStr: Figure;
    batteryCapacityUnit: string;
    stationCnt: Figure;
    stationCountUnit: string;
    co2ReductionStr: Figure;
    co2Unit: string;
    treeEqualsStr: Figure;
    coalReductionStr: Figure;
    coalReductionUnit: string;
  };
  /** Numbers of stations. */
  alarms: { onlineStations: number; offlineStations: number; faultStations: number };
}

export const getOverview = () => apiRequest<DistributorStatistics>({ url: API.all });

export const getOverviewBarData = (dateType: string, date: string) =>
  apiRequest({ url: pathOf(API.byPeriod, dateType), params: { date } });
