import * as ownerApi from '@/api/ownerStationApi';
import * as stationApi from '@/api/stationApi';

/** Owners and installers get the same figures under a path of their own each. */
export interface StationSource {
  getHeader: typeof ownerApi.getStationCurrentInfo;
  getTotals: typeof ownerApi.getTotalGe;
  getHistory: typeof ownerApi.getStationPowerAndElectric;
}

export const ownerSource: StationSource = {
  getHeader: ownerApi.getStationCurrentInfo,
  getTotals: ownerApi.getTotalGe,
  getHistory: ownerApi.getStationPowerAndElectric,
};

export const distributorSource: StationSource = {
  getHeader: stationApi.StationDetail,
  getTotals: stationApi.getTotalGe,
  getHistory: stationApi.StationChartData,
};
