/** What is true of the plant and its people, apart from what the sun and the house do. Times are in ms since 1970. */

import type { AdvancedDynamicSetting, DynamicPriceUserSetting } from '@/api/types';
import type { AlarmCode } from './alarmKinds';

export type UserType = 'OWNER' | 'DISTRIBUTOR' | 'PLANT';
export type UserRole = 'OWNER' | 'SUPER_ADMIN' | 'ADMIN' | 'ORDINARY' | 'VISITOR' | 'DEMO';

export interface Account {
  id: string;
  email: string;
  /** As the client sends it; the clear text is never kept. */
  password: string;
  name: string;
  /** The legacy interface knows the two apart from the name by which the account goes. */
  firstName: string;
  lastName: string;
  userType: UserType;
  roleType: UserRole;
  organisationId?: string;
  /** What a plant user may see; everybody else sees what belongs to them or their organisation. */
  stationIds?: string[];
  /** The same by organisation, those below them included. */
  organisationIds?: string[];
  image: string;
  settings: { region: string; timeZone: string; dateFormat: string; language: string };
  /** What a kWh earns, which only the legacy interface knows of people. */
  revenue: { income: string; currencyId: string };
  stepsDone: { systemSettings: boolean; password: boolean };
  policyAgreeTime: string;
  statementDeny: boolean;
  /** The legacy interface asks for the password before device parameters. */
  asksPassword: boolean;
  followed: Set<string>;
  partnerTopic?: string;
  /** Ids of messages. */
  read: Set<string>;
  deleted: Set<string>;
  /** How alarms are pushed, as the client sent it last. */
  pushing?: object;
}

export interface Organisation {
  id: string;
  parentId: string | null;
  name: string;
  code: string;
  email: string;
  contact: string;
  address: string;
  countryId: string;
  createdAt: number;
}

export type DeviceKind =
  | 'GRID_INVERTER'
  | 'STORAGE_INVERTER'
  | 'SMART_DEVICE_METER'
  | 'CAPTURE_RODS'
  | 'SMART_DEVICE_COLLECTOR'
  | 'CHARGING_STATION'
  | 'DIESEL_GENERATOR';

/** The time-of-use periods of a storage inverter: hex by register address, as the cloud keeps them. */
export interface TimePlan {
  params: Record<string, string>[];
  interval: number;
  since: number;
}

/** Something went wrong with a device, and perhaps ended again. A notice stops nothing. */
export interface Incident {
  id: string;
  kind: 'fault' | 'offline' | 'notice';
  code: AlarmCode;
  from: number;
  to: number | null;
}

/** The device that stood in the place of another one, until somebody changed them. */
export interface ReplacedDevice {
  serial: string;
  model: string;
  time: number;
  operator: string;
  remark: string;
}

/** Main and sub version of each processor. */
export interface Firmware {
  arm: [number, number];
  dsp: [number, number];
}

export interface ChargerState {
  isPlugged: boolean;
  control: 'FAST_CHARGE' | 'GREEN_CHARGE' | 'SCHEDULE_CHARGE' | 'STOP_CHARGE';
  isCharging: boolean;
  since: number;
  /** The order that it carries out after so many more questions. */
  next?: ChargerState['control'];
  pollsLeft: number;
}

export interface DeviceFacts {
  id: string;
  name: string;
  serial: string;
  kind: DeviceKind;
  model: string;
  /** W; 0 where it means nothing. */
  ratedPower: number;
  role: 'MASTER' | 'FOLLOWER' | null;
  firmware: Firmware | null;
  incidents: Incident[];
  /** Codes that the cloud keeps to itself. */
  hiddenAlarms?: AlarmCode[];
  /** What a meter measures: the grid when not told. */
  meterType?: string;
  plan?: TimePlan;
  /** When the battery is filled to know its charge again; times on the station's clock. */
  calibration?: { option: string; initTime: string; recentRunTime?: string };
  /** How often the arc-fault self-test is still told to run. */
  arcFaultTest?: number;
  /** How often the check of the meter is still told to run. */
  meterCheck?: number;
  charger?: ChargerState;
  replaced?: ReplacedDevice;
  /** Follows the prices of the hour: whether that is set up, whether it runs, and the settings as the client sent them. */
  priceMode?: { hasCfg: boolean; using: boolean; basic?: DynamicPriceUserSetting; rule?: AdvancedDynamicSetting };
}

/** The form that people fill in for a station, under the names that the client sends. */
export interface StationForm {
  name: string;
  country: string;
  address: string;
  detailedAddress?: string;
  lon: number;
  lat: number;
  timeZoneId: string;
  currencyUnitId: string;
  stationTypeId: string;
  joinGridDate: string;
  /** kWp and kWh. */
  installedCapacity: number;
  batteryCapacity?: number;
  /** Profit per exported and cost per imported kWh. */
  eleValence?: number;
  elePrice?: number;
  imgUrl?: string;
}

export interface Share {
  accountId: string;
  since: number;
}

export interface StationFacts {
  id: string;
  form: StationForm;
  ownerEmail: string;
  organisationId: string;
  createdBy: 'BY_OWNER' | 'BY_DISTRIBUTOR';
  /** How many PV modules there are; only the legacy interface asks. */
  modules?: string | number;
  /** Mean use of the house and what other producers give, in W. */
  use: number;
  otherProducer: number;
  devices: DeviceFacts[];
  shares: Share[];
}

/** A history that somebody ordered as a file. */
export interface Report {
  id: string;
  accountId: string;
  name: string;
  deviceId: string;
  /** Values of every five minutes; without them the file tells what each day gave. */
  fields?: string[];
  from: string;
  to: string;
  orderedAt: number;
  hasFailed: boolean;
}

/** Somebody changed a device through the cloud. */
export interface Operation {
  id: string;
  time: number;
  serial: string;
  operator: string;
  /** Hex by first register address. */
  values?: Record<string, string>;
  /** The groups of a time-of-use plan, in the same form. */
  plan?: Record<string, string>[];
}

/** New firmware that was ordered for a device. */
export interface Upgrade {
  id: string;
  serial: string;
  orderedAt: number;
  before: string;
  after: string;
  hasFailed: boolean;
}

export interface Message {
  id: string;
  /** Whom it tells that an order is done; without it everybody is meant. */
  accountId?: string;
  title: string;
  content: string;
  time: number;
}
