import { makeApi } from '../makeApi';
import { accountRoutesV1 } from './account';
import { controllerRoutesV1 } from './controller';
import { stationRoutesV1 } from './stations';

/** Codes that the legacy interface knows by another name. */
const codes: Record<string, string> = { 'error.10004': '3010022' };

/** The API of the legacy interface: the same plant and the same sessions in words of its own. */
export const answerCloudV1 = makeApi({
  areas: [accountRoutesV1, controllerRoutesV1, stationRoutesV1],
  tokenHeader: 'authorization',
  allowedHeaders: 'Accept-Language, Authorization, ver, Mock-Host, Content-Type',
  success: (data) => ({ code: '200', msg: 'success', data }),
  failure: ({ code, message }) => ({ code: codes[code] ?? code, msg: message, data: null }),
});
