import { useEffect } from 'react';
import type { SingleStationData } from '@/api/stationApi';
import { quietly } from '@/core/fetch/quietly';
import { simpleActions } from '@/core/store/slices/paramsControllerSlice';
import { useStoreDispatch } from '@/core/store/store';
import { initDeviceMetaInfo, initV3Data } from '@/device/cloudSettings/paramsControllerThunks';

/** Reads the settings of a station's one inverter with each new record of it: they say which work modes it has. */
export function useInverterRegisters(inverter: SingleStationData['singleEnergyInverterProps']): void {
  const dispatch = useStoreDispatch();

  useEffect(() => {
    if (!inverter || Object.keys(inverter).length === 0) return;
    // Null: the cloud was asked and tells none.
    const { sn = '', ratedPower = null } = inverter;
    dispatch(simpleActions.setDeviceSN(sn));
    if (!sn) return;
    void dispatch(initDeviceMetaInfo({ sn }));
    // Nobody has pressed for it, and it comes with every renewal of the page.
    void quietly(() => dispatch(initV3Data({ sn, ratedPower })));
  }, [inverter, dispatch]);
}
