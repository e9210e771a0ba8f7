import { useEffect } from 'react';
import { directConnect } from '@/core/session/sessionGlobals';
import { directSession } from '@/device/link/directSession';
import LocalFirmwareTest from '@/screens/direct/develop/LocalFirmwareTest';
import { serials } from '../../visits/serials';

/** The table of firmware files and the transfer, at the simulated inverter. */
export function Firmware() {
  useEffect(() => {
    directSession.start('tcp');
    directConnect.sn = serials.hybrid;
  }, []);
  return <LocalFirmwareTest />;
}
