import { useIsFocused } from '@react-navigation/native';
import { useEffect, useState } from 'react';
import { useSubmit } from '@/core/fetch/useSubmit';
import { navigate } from '@/core/navigation/rootNavigation';
import { addDevice, bulkAddDevice, getDeviceListByStationId } from '../api/device';
import { changeRun, endWizard, presentRun } from './run';
import { sendDevices } from './sentOnce';

/** Binds the devices of the run to its station, and adds them to the list of those that it has bound. */
async function bindDevices(): Promise<void> {
  const { stationInfo, deviceInfo, smartDeviceInfo: smart, subDeviceList } = presentRun();
  const { stationId = '' } = stationInfo;
  const isBatch = !!smart.deviceSn;
  const devices = isBatch ? [...subDeviceList, ...(smart.install ? [] : [smart])] : [deviceInfo];
  const serials = devices.map(({ deviceSn }) => deviceSn);

  await sendDevices(serials, stationId, () =>
    isBatch
      ? bulkAddDevice({
          deviceInstallList: subDeviceList,
          stationId,
          smartCheckCode: smart.deviceCheckCode,
          smartName: smart.deviceName,
          smartSn: smart.deviceSn,
          ...(smart.installPosition && { installPosition: smart.installPosition }),
        })
      : addDevice({ ...deviceInfo, stationId }),
  );

  // They are bound, whether or not the station's list can be had.
  const listed = await getDeviceListByStationId({ stationId }).catch(() => []);
  const added = devices.map(({ deviceSn, deviceName }) => {
    const { stationName, masterOrSlave, deviceType } = listed.find((each) => each.deviceSn === deviceSn) ?? {};
    return { deviceSn, deviceName, stationId, stationName, masterOrSlave, deviceType };
  });
  changeRun({ deviceListAdded: [...presentRun().deviceListAdded, ...added] });
}

function openNext(): void {
  const { stationInfo, isEmptyStation, addType } = presentRun();
  if (!stationInfo.stationId) navigate(`/pages/siteWizard/${isEmptyStation ? 'addStation' : 'selectStation'}`);
  else if (addType === 'addSubDevice') endWizard();
  else navigate('/pages/siteWizard/deviceListAdded');
}

/**
 * Leads the devices of the run on: into its station, or first to the page that gives them one. `prepare` runs before,
 * and its failure keeps the user on the page.
 */
export function useBinding(): [isBusy: boolean, goOn: (prepare?: () => Promise<unknown>) => Promise<unknown>] {
  const [isBusy, run] = useSubmit();
  const [isDone, setDone] = useState(false);
  const isFocused = useIsFocused();
  // Another page may lie over this one when the devices have been bound.
  useEffect(() => {
    if (!isDone || !isFocused) return;
    setDone(false);
    openNext();
  }, [isDone, isFocused]);

  const goOn = (prepare?: () => Promise<unknown>) =>
    run(async () => {
      await prepare?.();
      if (presentRun().stationInfo.stationId) await bindDevices();
      setDone(true);
    });
  return [isBusy, goOn];
}
