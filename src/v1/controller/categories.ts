import type { DeviceRecordV1 } from '@/core/navigation/params/v1/records';
import type { TextKey } from '@/i18n/dictionary';
import { has } from '@/theme/has';
import type { useRoleType } from '../core/session';
import type { ParameterSettingMap, RawValues } from './types';

export interface ControllerCategory {
  /** By this the server's catalogue lists the settings of the page (`navMap`): another name finds none. */
  key: string;
  name: TextKey;
}

type Cards = readonly (readonly ControllerCategory[])[];

const inverterPages: readonly ControllerCategory[] = [
  { key: 'GridParameters', name: 'gridParameters' },
  { key: 'PowerControl', name: 'powerControl' },
  { key: 'GridConnectionParameters', name: 'GridConnectionParameters' },
];
const maintenance: ControllerCategory = { key: 'Maintenance', name: 'switchSetting' };
const log: ControllerCategory = { key: 'DeviceLog', name: 'deviceLog' };

const gridInverter: Cards = [inverterPages, [maintenance], [log]];
const storageInverter: Cards = [
  [{ key: 'ConfigurationWizard', name: 'configurationWizard' }],
  [
    ...inverterPages,
    { key: 'SpecificationsParameters', name: 'characteristicParams' },
    { key: 'BatteryParameters', name: 'batteryParameters' },
    { key: 'LoadManagement', name: 'loadManagement' },
  ],
  [{ key: 'meterDetection', name: 'ctDetection' }, maintenance],
  [log],
];
const smartDevice: Cards = [[{ key: 'ParameterSetting', name: 'paramsSetting' }], [log]];

/** By device type. */
const cardsOf: Readonly<Record<number, Cards | undefined>> = {
  1: gridInverter,
  2: storageInverter,
  3: smartDevice,
  4: smartDevice,
  5: smartDevice,
  6: smartDevice,
};

const PARALLEL_SLAVE = 1;

/** Old machines manage loads only while their output DO1 serves that. */
const managesLoads = ({ isOldMachine, do1Value }: RawValues) =>
  String(isOldMachine) === '0' || String(do1Value) === '2';

interface Facts {
  deviceInfo: Pick<DeviceRecordV1, 'deviceType' | 'masterOrSlave'>;
  isEditable: boolean;
  role: Pick<ReturnType<typeof useRoleType>, 'isOwner' | 'isDemoUser'>;
  catalogue: ParameterSettingMap;
  values: RawValues;
}

/** What the device, the user and the catalogue allow to open. */
export function categoriesOf({ deviceInfo, isEditable, role, catalogue, values }: Facts): Cards {
  const { deviceType = 0, masterOrSlave } = deviceInfo;
  const { isOwner, isDemoUser } = role;
  const isShown = ({ key }: ControllerCategory) => {
    switch (key) {
      case 'ConfigurationWizard':
        return isEditable && !isOwner && !isDemoUser;
      case 'LoadManagement':
        return has('loadManagement') && !isOwner && managesLoads(values);
      case 'meterDetection':
        return (
          isEditable && !isOwner && masterOrSlave !== PARALLEL_SLAVE && catalogue.deviceCommonProps?.phaseNum !== 1
        );
      case 'DeviceLog':
        return !isOwner;
      case 'Maintenance':
        return true;
      default:
        return !isOwner || !!catalogue.navMap?.[key]?.length;
    }
  };
  return (cardsOf[deviceType] ?? []).map((card) => card.filter(isShown)).filter(({ length }) => length);
}
