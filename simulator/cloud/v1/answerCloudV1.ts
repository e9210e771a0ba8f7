import { makeApi } from '../makeApi';
import { accountRoutesV1 } from './account';
import { checkRoutesV1 } from './checks';
import { controllerRoutesV1 } from './controller';
import { deviceRoutesV1 } from './devices';
import { fleetRoutesV1 } from './fleet';
import { settingRoutesV1 } from './settings';
import { stationRoutesV1 } from './stations';
import { userRoutesV1 } from './users';
import { warningRoutesV1 } from './warnings';
import { wizardRoutesV1 } from './wizard';

/** Codes that the legacy interface knows by another name. */
const codes: Record<string, string> = { 'error.10004': '3010022' };

/** The API of the legacy interface: the same plant and the same sessions in words of its own. */
export const answerCloudV1 = makeApi({
  areas: [
    accountRoutesV1,
    controllerRoutesV1,
    stationRoutesV1,
    userRoutesV1,
    settingRoutesV1,
    wizardRoutesV1,
    checkRoutesV1,
    deviceRoutesV1,
    fleetRoutesV1,
    warningRoutesV1,
  ],
  tokenHeader: 'authorization',
  allowedHeaders: 'Accept-Language, Authorization, ver, Mock-Host, Content-Type',
  success: (data) => ({ code: '200', msg: 'success', data }),
  failure: ({ code, message }) => ({ code: codes[code] ?? code, msg: message, data: null }),
});
