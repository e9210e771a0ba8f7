import type { PageParams } from './PageParams';

export interface ParametersParams {
  '/screens/paramsController/index': PageParams;
  '/screens/paramsController/paramsCategories': PageParams;
  '/screens/paramsController/paramsSubCategories': PageParams;
  '/screens/paramsController/pageList': PageParams;
  '/screens/paramsController/workModel': PageParams;
  '/screens/paramsController/systemStrategy': PageParams;
  '/screens/paramsController/chargeManager/list': PageParams;
  '/screens/paramsController/chargeManager/edit': PageParams;
  '/screens/paramsController/loadManageTimeControll': PageParams;
  '/screens/paramsController/loadManageTimeControll/edit': PageParams;
  '/screens/paramsController/diesel': PageParams;
  '/screens/paramsController/accessMethod': PageParams;
  'develop/developPage': PageParams;
}
