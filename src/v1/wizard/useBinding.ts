import { useIsFocused } from '@react-navigation/native';
import { useEffect, useState } from 'react';
import { useSubmit } from '@/core/fetch/useSubmit';
import type { IdV1 } from '@/core/navigation/params/v1/records';
import { navigate } from '@/core/navigation/rootNavigation';
import { addDevice, bulkAddDevice, getDeviceListByStationId } from '../api/device';
import { changeRun, endWizard, presentRun } from './run';
import { type DeviceToSend, sendDevices } from './sentOnce';

/** Binds the devices of the run to a station, and adds them to the list of those that it has bound. */
async function bindDevices(stationId: IdV1): Promise<void> {
  const { deviceInfo, smartDeviceInfo: smart, subDeviceList } = presentRun();
  const isBatch = !!smart.deviceSn;
  const devices: DeviceToSend[] = isBatch ? [...subDeviceList, ...(smart.install ? [] : [smart])] : [deviceInfo];

  await sendDevices(devices, stationId, (serials) =>
    isBatch
      ? bulkAddDevice({
          deviceInstallList: subDeviceList.filter(({ deviceSn }) => serials.includes(deviceSn)),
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
  if (presentRun().addType === 'addSubDevice') endWizard();
  else navigate('/pages/siteWizard/deviceListAdded');
}

/**
 * Leads the devices of the run on: into its station or, where each device has its own, to the page that gives them one.
 * That page names or makes it by `giveStation`, whose failure keeps the user there. true: they are on their way.
 */
export function useBinding(): [isBusy: boolean, goOn: (giveStation?: () => IdV1 | Promise<IdV1>) => Promise<boolean>] {
  const [isBusy, run] = useSubmit();
  const [isDone, setDone] = useState(false);
  const isFocused = useIsFocused();
  // Another page may lie over this one when the devices have been bound.
  useEffect(() => {
    if (!isDone || !isFocused) return;
    setDone(false);
    openNext();
  }, [isDone, isFocused]);

  const goOn = async (giveStation?: () => IdV1 | Promise<IdV1>) => {
    const { addType, isEmptyStation, stationInfo } = presentRun();
    if (addType === 'addDevice' && !giveStation) {
      navigate(`/pages/siteWizard/${isEmptyStation ? 'addStation' : 'selectStation'}`);
      return true;
    }
    return run(async () => {
      const stationId = giveStation ? await giveStation() : stationInfo.stationId;
      await bindDevices(stationId ?? '');
      setDone(true);
    });
  };
  return [isBusy, goOn];
}
