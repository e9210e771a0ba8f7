import type { SingleStationData } from '@/api/stationApi';
import { navigate } from '@/core/navigation/rootNavigation';
import { dynamicChargeCountries } from '@/core/session/sessionGlobals';
import { useStore } from '@/core/store/store';
import { getWorkModeList } from '@/device/settings/table/settingOptionLists';
import { has } from '@/theme/has';

const TIME_OF_USE = 1024;
const noVersions = { arm: 0, dsp: 0 };

interface Options {
  flow?: SingleStationData;
  country?: string;
}

/** Where the work mode of a station's one inverter is set: by the system strategy where prices change by the hour. */
export function useWorkMode({ flow, country }: Options) {
  // Null: the cloud was asked and tells none.
  const { sn = '', status, ratedPower = null } = flow?.singleEnergyInverterProps ?? {};
  const versions = useStore(({ paramsController }) =>
    paramsController.v3DataSN === sn ? paramsController.armAndDspVer : noVersions,
  );
  const hasStrategy =
    !!sn &&
    has('systemStrategy') &&
    dynamicChargeCountries.includes(country ?? '') &&
    getWorkModeList(sn, versions).some(({ value }) => value === TIME_OF_USE);

  const open = () => {
    if (!sn) return;
    if (hasStrategy) {
      navigate('/screens/paramsController/systemStrategy', { sn, status, ratedPower });
    } else {
      navigate('/screens/paramsController/paramsCategories', {
        ratedPower,
        sn,
        status,
        categoryKey: 'toUWorkModeControll',
        routeName: 'inverter.workMode',
      });
    }
  };

  return { hasStrategy, open };
}
