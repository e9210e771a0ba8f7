import { SNParseUtil } from '../identity/SNParseUtil';

/** The kW in a text such as "10.00kW"; undefined for "--". */
export const powerOfText = (standardPower = ''): number | undefined => Number.parseFloat(standardPower) || undefined;

/**
 * The rated power of a device in kW: what the server says or, where it was asked and tells none, the model. It stays
 * unknown as long as nobody has asked the server: the model may tell another power than the one that limits are shares of.
 */
export const getRatedPower = (sn: string, serverKw?: number | string | null): number | undefined =>
  serverKw === undefined ? undefined : Number(serverKw) || powerOfText(new SNParseUtil().parse(sn).standardPower);
