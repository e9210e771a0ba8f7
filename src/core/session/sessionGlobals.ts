export { StorageUtils } from './StorageUtils';

export const TOKEN = 'token';
export const userAccount = 'account';
export const userPwd = 'pwd';
export const userRemember = 'isRemember';

// Records of the running session: changed in place, shared by reference, telling nobody. A page reads them as it draws.

export const userInfo = {
  tokenVal: '',
  role: '',
  /** The user's date pattern, such as "DD.MM.YYYY". */
  dateType: '',
  language: '',
};

/** Its signal ends with the user's session: for what goes on after its page was left. */
export const session = { end: new AbortController() };

export function endWork(): void {
  session.end.abort();
  session.end = new AbortController();
}

/** `stationId` is that of its station. */
export const selectedDevice = { name: '', sn: '', stationId: '' };

/** What a kWh brings and costs from one day on. */
export interface PricePeriod {
  /** "YYYY-MM-DD". The latest period has no end. */
  beginTime: string;
  endTime: string;
  eleValence: number;
  elePrice: number;
}

/** The price periods that the profit pages edit, oldest first; they can be changed when `type` is "edit". */
export const stationInComeVOList = {
  type: '',
  /** Stands behind every amount. */
  currency: '',
  stationInComeVOList: [] as PricePeriod[],
};

export const accessMethodLocal = { accessMethod: 0 };

/** What a serial number tells of its device. */
export interface SNInvergerInfo {
  brand?: string;
  subBrand?: string;
  parentBrand?: string;
  type?: string;
  standardPower?: string;
  xiang?: number;
  lu?: number;
  region?: string;
  productType?: number | null;
  year?: string;
  month?: string;
  afterSales: string;
}

/** The session with one device: over Bluetooth, over TCP, or through the cloud relay. */
export const directConnect = {
  /** true: reads and writes go through the cloud relay instead of the link. */
  httpLogin: false,
  isTcp: true,
  isLoginPage: null as boolean | null,
  btnLogin: null as boolean | null,
  sn: 'A948273615049283',
  SNInfo: null as SNInvergerInfo | null,
  armVer: 0,
  dspVer: 0,
  firmwareVersion: 0,
  internalFirmwareVersion: 0,
  antiRefluxState: null as number | null,
  deviceRole: null as number | null,
  userRole: 'DISTRIBUTOR' as 'DISTRIBUTOR' | 'OWNER',
};

export interface FirmwareFile {
  createTime: string | number | null;
  fileName: string | null;
  mainVersion: string | number | null;
  subVersion: string | number | null;
  firmwareFileSize: number | null;
}

const noFile: FirmwareFile = {
  createTime: null,
  fileName: null,
  mainVersion: null,
  subVersion: null,
  firmwareFileSize: null,
};

/** The newest firmware file of each kind that the phone holds. */
export const firmwareUpgrade = { ARM: { ...noFile }, DSP: { ...noFile } };

export const dynamicChargeCountries = [
  127, 168, 171, 48, 49, 32, 103, 161, 172, 139, 162, 131, 121, 13, 52, 96, 101, 56, 186,
].map((country) => `config.station.country.${country}`);
