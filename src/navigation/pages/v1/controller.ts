import type { PageTable } from '../PageTable';

export const v1ControllerPages = {
  '/pages/controller/index': () => require('@/v1/screens/controller/ParameterCategories').default,
  '/pages/controller/parameterSettings': () => require('@/v1/screens/controller/ParameterSettings').default,
  '/pages/controller/gridConnectionParameters': () =>
    require('@/v1/screens/controller/GridConnectionParameters').default,
  '/pages/controller/configurationWizard': () => require('@/v1/screens/controller/ConfigurationWizard').default,
  '/pages/controller/d01Setting': () => require('@/v1/screens/controller/D01Setting').default,
  '/pages/configuration/workModeSetting': () => require('@/v1/screens/controller/WorkModeSetting').default,
  '/pages/configuration/switchSetting': () => require('@/v1/screens/controller/DeviceMaintain').default,
  '/pages/configuration/timeGroup': () => require('@/v1/screens/slots/TimeGroupSetting').default,
  '/pages/controller/loadManagement': () => require('@/v1/screens/slots/LoadManagement').default,
  '/pages/controller/timingControl': () => require('@/v1/screens/slots/TimingControl').default,
} satisfies PageTable;
