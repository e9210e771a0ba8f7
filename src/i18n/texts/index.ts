import AIMode from './AIMode';
import account from './account';
import addDevice from './addDevice';
import afci from './afci';
import alarm from './alarm';
import base from './base';
import battery from './battery';
import captureRods from './captureRods';
import charging from './charging';
import clever from './clever';
import cloud from './cloud';
import common from './common';
import config from './config';
import ctCheck from './ctCheck';
import deleteComponyTip from './deleteComponyTip';
import device from './device';
import deviceSettings from './deviceSettings';
import dg from './dg';
import diesel from './diesel';
import direct from './direct';
import directConnection from './directConnection';
import directConnectionAntiReflux from './directConnection.antiReflux';
import directConnectionAutoTest from './directConnection.autoTest';
import directConnectionBasicParams from './directConnection.basicParams';
import directConnectionChargeManager from './directConnection.chargeManager';
import directConnectionCommunication from './directConnection.communication';
import directConnectionCtCheck from './directConnection.ctCheck';
import directConnectionCustomSwitch from './directConnection.customSwitch';
import directConnectionDeviceControl from './directConnection.deviceControl';
import directConnectionGridControl from './directConnection.gridControl';
import directConnectionIndex from './directConnection.index';
import directConnectionInverterRoleSetting from './directConnection.inverterRoleSetting';
import directConnectionProtectionParameters from './directConnection.ProtectionParameters';
import directConnectionParams from './directConnection.params';
import directConnectionPowerControl from './directConnection.powerControl';
import directConnectionQuickSetting from './directConnection.quickSetting';
import directConnectionReactivePowerControl from './directConnection.reactivePowerControl';
import directConnectionSettingPage from './directConnection.settingPage';
import directConnectionWiFiSetting from './directConnection.WiFiSetting';
import email from './email';
import enter from './enter';
import exporting from './export';
import firmware from './firmware';
import intelligent from './intelligent';
import inverter from './inverter';
import iot from './iot';
import legacy from './legacy';
import legacyAccount from './legacyAccount';
import legacyController from './legacyController';
import legacyCore from './legacyCore';
import legacyQuestions from './legacyQuestions';
import legacyStations from './legacyStations';
import legacyWifiHelp from './legacyWifiHelp';
import login from './login';
import maintenance from './maintenance';
import manage from './manage';
import message from './message';
import newOrg from './newOrg';
import notice from './notice';
import org from './org';
import orgDetail from './orgDetail';
import overView from './overView';
import overviewFigures from './overviewFigures';
import owner from './owner';
import ownerHistory from './ownerHistory';
import pages from './pages';
import paramsControll from './paramsControll';
import paramsSelect from './paramsSelect';
import paramsSetting from './paramsSetting';
import past from './past';
import permission from './permission';
import picture from './picture';
import realtime from './realtime';
import setting from './setting';
import site from './site';
import start from './start';
import state from './state';
import station from './station';
import stationShare from './stationShare';
import statistics from './statistics';
import strategy from './strategy';
import tip from './tip';
import toU from './toU';
import unit from './unit';
import update from './update';
import upgrade from './upgrade';
import vertify from './vertify';
import warn from './warn';
import workMode from './workMode';
import workModel from './workModel';

export const groups = [
  account,
  addDevice,
  afci,
  AIMode,
  alarm,
  base,
  battery,
  captureRods,
  charging,
  clever,
  cloud,
  common,
  config,
  deleteComponyTip,
  ctCheck,
  device,
  deviceSettings,
  dg,
  diesel,
  direct,
  directConnection,
  directConnectionAntiReflux,
  directConnectionAutoTest,
  directConnectionBasicParams,
  directConnectionChargeManager,
  directConnectionCommunication,
  directConnectionCtCheck,
  directConnectionCustomSwitch,
  directConnectionDeviceControl,
  directConnectionGridControl,
  directConnectionIndex,
  directConnectionInverterRoleSetting,
  directConnectionParams,
  directConnectionPowerControl,
  directConnectionProtectionParameters,
  directConnectionQuickSetting,
  directConnectionReactivePowerControl,
  directConnectionSettingPage,
  directConnectionWiFiSetting,
  email,
  enter,
  exporting,
  firmware,
  intelligent,
  inverter,
  iot,
  legacy,
  legacyAccount,
  legacyController,
  legacyCore,
  legacyQuestions,
  legacyStations,
  legacyWifiHelp,
  login,
  maintenance,
  manage,
  message,
  newOrg,
  notice,
  org,
  orgDetail,
  overView,
  overviewFigures,
  owner,
  ownerHistory,
  pages,
  paramsControll,
  paramsSelect,
  paramsSetting,
  past,
  permission,
  picture,
  realtime,
  setting,
  site,
  start,
  state,
  station,
  stationShare,
  statistics,
  strategy,
  tip,
  toU,
  unit,
  update,
  upgrade,
  vertify,
  warn,
  workMode,
  workModel,
] as const;
