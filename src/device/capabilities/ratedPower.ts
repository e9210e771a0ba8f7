import { SNParseUtil } from '../identity/SNParseUtil';

/** The kW in a text such as "10.00kW"; undefined for "--". */
export const powerOfText = (standardPower = ''): number | undefined => Number.parseFloat(standardPower) || undefined;

/** The rated power of a device in kW: what the server says, else what the model tells, else unknown. */
export const getRatedPower = (sn: string, serverKw?: number | string | null): number | undefined =>
  Number(serverKw) || powerOfText(new SNParseUtil().parse(sn).standardPower);
