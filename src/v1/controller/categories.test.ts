import { categoriesOf } from './categories';

const owner = { isOwner: true, isDemoUser: false };
const demo = { isOwner: false, isDemoUser: true };
const installer = { isOwner: false, isDemoUser: false };
const catalogue = { navMap: { PowerControl: ['a'], BatteryParameters: [] } };
const general = 'GridParameters PowerControl GridConnectionParameters';
const battery = `${general} SpecificationsParameters BatteryParameters`;

test.each<[string, object, string[]]>([
  ['a grid inverter', { deviceInfo: { deviceType: 1 } }, [general, 'Maintenance', 'DeviceLog']],
  ['a smart device', { deviceInfo: { deviceType: 5 } }, ['ParameterSetting', 'DeviceLog']],
  ['something unknown', { deviceInfo: { deviceType: 7 } }, []],
  ['a storage inverter', {}, ['ConfigurationWizard', battery, 'meterDetection Maintenance', 'DeviceLog']],
  ['its owner', { role: owner }, ['PowerControl', 'Maintenance']],
  ['a visitor', { role: demo }, [battery, 'meterDetection Maintenance', 'DeviceLog']],
  ['nothing to be changed', { isEditable: false }, [battery, 'Maintenance', 'DeviceLog']],
  [
    'a parallel slave that manages loads',
    { deviceInfo: { deviceType: 2, masterOrSlave: 1 }, values: { isOldMachine: 1, do1Value: 2 } },
    ['ConfigurationWizard', `${battery} LoadManagement`, 'Maintenance', 'DeviceLog'],
  ],
  [
    'one phase, a new machine',
    { catalogue: { ...catalogue, deviceCommonProps: { phaseNum: 1 } }, values: { isOldMachine: 0 } },
    ['ConfigurationWizard', `${battery} LoadManagement`, 'Maintenance', 'DeviceLog'],
  ],
])('%s', (_name, facts, cards) => {
  const usual = { deviceInfo: { deviceType: 2 }, isEditable: true, role: installer, catalogue, values: {} };
  const shown = categoriesOf({ ...usual, ...facts });
  expect(shown.map((card) => card.map(({ key }) => key).join(' '))).toEqual(cards);
});
