import account from './account';
import afci from './afci';
import AIMode from './AIMode';
import alarm from './alarm';
import base from './base';
import battery from './battery';
import captureRods from './captureRods';
import charging from './charging';
import deleteComponyTip from './deleteComponyTip';
import device from './device';
import diesel from './diesel';
import direct from './direct';
import directConnection from './directConnection';
import exports from './export';
import intelligent from './intelligent';
import inverter from './inverter';
import legacy from './legacy';
import login from './login';
import manage from './manage';
import newOrg from './newOrg';
import notice from './notice';
import orgDetail from './orgDetail';
import overView from './overView';
import overviewFigures from './overviewFigures';
import owner from './owner';
import ownerHistory from './ownerHistory';
import pages from './pages';
import paramsControll from './paramsControll';
import paramsSelect from './paramsSelect';
import past from './past';
import picture from './picture';
import setting from './setting';
import start from './start';
import state from './state';
import station from './station';
import statistics from './statistics';
import strategy from './strategy';
import toU from './toU';
import unit from './unit';
import update from './update';
import upgrade from './upgrade';
import warn from './warn';

export const groups = [
  account,
  afci,
  AIMode,
  alarm,
  base,
  battery,
  captureRods,
  charging,
  deleteComponyTip,
  device,
  diesel,
  direct,
  directConnection,
  exports,
  intelligent,
  inverter,
  legacy,
  login,
  manage,
  newOrg,
  notice,
  orgDetail,
  overView,
  overviewFigures,
  owner,
  ownerHistory,
  pages,
  paramsControll,
  paramsSelect,
  past,
  picture,
  setting,
  start,
  state,
  station,
  statistics,
  strategy,
  toU,
  unit,
  update,
  upgrade,
  warn,
] as const;
