import type { TextKey } from '@/i18n/dictionary';
import type { PageParams } from './PageParams';

interface CategoryParams {
  sn: string;
  /** The device's state; what is "OFFLINE" cannot be changed. */
  status?: string;
  /** In kW, as the server tells it of this device. */
  ratedPower?: number | string | null;
  /** A page of the layout, or the way to one. */
  categoryKey: string | readonly string[];
  /** The page's title. */
  routeName?: TextKey;
  /** The device through which a charger is reached. */
  dataLoggerFlag?: string;
}

export interface ParametersParams {
  '/screens/paramsController/index': PageParams;
  '/screens/paramsController/paramsCategories': CategoryParams;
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
