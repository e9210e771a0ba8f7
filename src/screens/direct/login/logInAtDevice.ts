import { StorageUtils } from '@/core/session/StorageUtils';
import { directConnect } from '@/core/session/sessionGlobals';
import { simpleActions } from '@/core/store/slices/paramsControllerSlice';
import { store } from '@/core/store/store';
import { hasCommunicationFunc, hasCustomSwitchFunc } from '@/device/capabilities/deviceFeatures';
import { getArmAndDspVer } from '@/device/capabilities/firmwareVersion';
import { isQ7ZD } from '@/device/identity/isQ7ZD';
import { SNParseUtil } from '@/device/identity/SNParseUtil';
import { LinkError } from '@/device/link/DeviceLink';
import { directSession } from '@/device/link/directSession';
import { readFields } from '@/device/link/fields';
import type { FieldValues } from '@/device/protocol/registerRuns';
import { type DirectLogin, mayEnter } from './mayEnter';

const identity = [
  'SN',
  'antiRefluxState',
  'deviceRole',
  'firmwareVersion',
  'internalFirmwareVersion',
  'CommunicationMode',
];

/** Makes the device that has told of itself the one in session. */
function meet(values: FieldValues, userRole: DirectLogin['loginType']): void {
  const sn = String(values.SN);
  const { arm: armVer, dsp: dspVer } = getArmAndDspVer(values);
  Object.assign(directConnect, {
    sn,
    SNInfo: new SNParseUtil().parse(sn),
    antiRefluxState: values.antiRefluxState,
    deviceRole: values.deviceRole,
    firmwareVersion: values.firmwareVersion ?? 0,
    internalFirmwareVersion: values.internalFirmwareVersion ?? 0,
    armVer,
    dspVer,
    userRole,
  });
  store.dispatch(simpleActions.setShowCustomSwitch(hasCustomSwitchFunc(values, sn)));
  store.dispatch(simpleActions.setShowCommunication(hasCommunicationFunc(values, sn)));
  store.dispatch(simpleActions.setIsQ7ZDCaptureRodsForDirect(isQ7ZD(sn)));
}

/**
 * Begins the session with the device at the other end of the link. False when the password is wrong.
 * @throws LinkError when the device does not answer
 */
export async function logInAtDevice(login: DirectLogin, isBluetooth: boolean, signal: AbortSignal): Promise<boolean> {
  const { loginType } = login;
  void StorageUtils.add('loginUserType', loginType);
  directSession.start(isBluetooth ? 'bluetooth' : 'tcp');
  const secret = loginType === 'DISTRIBUTOR' ? ['distributorPassword'] : [];
  const { distributorPassword, ...values } = await readFields([...secret, ...identity], { signal });
  if (!values.SN) throw new LinkError('no answer');
  meet(values, loginType);
  return mayEnter(login, isBluetooth, distributorPassword);
}
