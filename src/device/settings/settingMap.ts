import type { SettingCode, SettingDefinition, SettingTable } from './settingTypes';
import { batterySettings } from './table/batterySettings';
import { dieselSettings } from './table/dieselSettings';
import { featureSettings } from './table/featureSettings';
import { gridSupportSettings } from './table/gridSupportSettings';
import { loadSettings } from './table/loadSettings';
import { operationSettings } from './table/operationSettings';
import { powerSettings } from './table/powerSettings';
import { protectionSettings } from './table/protectionSettings';
import { reactivePowerSettings } from './table/reactivePowerSettings';
import { smartDeviceSettings } from './table/smartDeviceSettings';
import { switchSettings } from './table/switchSettings';
import { timeOfUseSettings } from './table/timeOfUseSettings';

const table = {
  ...switchSettings,
  ...operationSettings,
  ...timeOfUseSettings,
  ...dieselSettings,
  ...batterySettings,
  ...powerSettings,
  ...protectionSettings,
  ...reactivePowerSettings,
  ...gridSupportSettings,
  ...featureSettings,
  ...loadSettings,
  powerOn: { type: 'button', title: 'powerOn' },
  powerOff: { type: 'button', title: 'powerOff' },
  restart: { type: 'button', title: 'restart' },
  ...smartDeviceSettings,
} satisfies SettingTable;

export type CloudSettingCode = keyof typeof table & SettingCode;

/** Every setting that can be read and changed through the cloud. */
export const settingMap: Readonly<Record<CloudSettingCode, SettingDefinition>> = table;
