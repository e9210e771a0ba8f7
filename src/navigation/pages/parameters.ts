import type { PageTable } from './PageTable';

export const parametersPages = {
  '/screens/paramsController/index': () => require('@/screens/parameters/ParameterIndex').default,
  '/screens/paramsController/paramsSubCategories': () => require('@/screens/parameters/ParamsSubCategories').default,
  '/screens/paramsController/pageList': () => require('@/screens/parameters/PageList').default,
  '/screens/paramsController/workModel': () => require('@/screens/parameters/WorkModel').default,
  '/screens/paramsController/systemStrategy': () => require('@/screens/parameters/strategy/SystemStrategy').default,
  '/screens/paramsController/chargeManager/list': () => require('@/screens/parameters/ChargeManagerList').default,
  '/screens/paramsController/chargeManager/edit': () => require('@/screens/parameters/ChargeManagerEdit').default,
  '/screens/paramsController/loadManageTimeControll': () => require('@/screens/parameters/LoadManageTimeList').default,
  '/screens/paramsController/loadManageTimeControll/edit': () =>
    require('@/screens/parameters/LoadManageTimeEdit').default,
  '/screens/paramsController/diesel': () => require('@/screens/parameters/DieselParamsSetting').default,
  '/screens/paramsController/accessMethod': () => require('@/screens/parameters/AccessMethod').default,
  '/screens/paramsController/paramsCategories': () => require('@/screens/parameters/ParamsCategories').default,
} satisfies PageTable;
