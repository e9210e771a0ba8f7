import { directConnect, StorageUtils } from '@/core/session/sessionGlobals';
import { simpleActions } from '@/core/store/slices/appSlice';
import { store } from '@/core/store/store';
import { currentDevice, stopConnect } from './bleClient';
import { InfoForEveryCmdSend } from './InfoForEveryCmdSend';
import { closeTcp } from './TcpClient';

const lastDeviceKey = 'bleConnectDeviceId';

/** The session with a device that is reached without the cloud, to use it or to set up its network. */
export const directSession = {
  /** Tells a session from the next one, also with the same device. */
  number: 0,

  /** From here on requests go to the device at the other end of this link, whichever it is until its `sn` is known. */
  start(link: 'tcp' | 'bluetooth'): void {
    directSession.number += 1;
    Object.assign(directConnect, { isTcp: link === 'tcp', httpLogin: false, sn: '' });
    store.dispatch(simpleActions.setHttpLogin(false));
    void StorageUtils.add('httpLogin', false);
    InfoForEveryCmdSend.result = {};
    // Bluetooth outlives the app: the next start finds the connection by this.
    if (link === 'bluetooth') void StorageUtils.add(lastDeviceKey, currentDevice.id);
  },

  /**
   * Ends both links without a word and forgets the device. Requests go through the cloud again. Nothing happens when the
   * given session has given way to another one.
   */
  async end(session?: number): Promise<void> {
    if (session !== undefined && session !== directSession.number) return;
    Object.assign(directConnect, {
      isTcp: true,
      httpLogin: true,
      btnLogin: false,
      sn: '',
      SNInfo: null,
      armVer: 0,
      dspVer: 0,
      firmwareVersion: 0,
      internalFirmwareVersion: 0,
      antiRefluxState: null,
      deviceRole: null,
    });
    InfoForEveryCmdSend.result = {};
    store.dispatch(simpleActions.setHttpLogin(true));
    void StorageUtils.add('httpLogin', true);
    closeTcp();
    const id = currentDevice.id ?? (await StorageUtils.get<string>(lastDeviceKey));
    if (id) await stopConnect(id);
  },
};
