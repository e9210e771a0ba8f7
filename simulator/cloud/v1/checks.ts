import type { FirmwareDeviceV1, SettingLogRecord, UpgradeRecordV1 } from '@/core/navigation/params/v1/records';
import { loggedSlots } from '@/device/settings/loggedSlots';
import type { TextKey } from '@/i18n/dictionary';
import type { SettingLogDetail } from '@/v1/api/checks';
import type { FirmwareFilesV1, UpgradeProgressV1, UpgradeQueryV1 } from '@/v1/api/firmware';
import type { Operation } from '../../plant/facts';
import { notFound } from '../CloudError';
import { changesIn, checkRoutes, slotsIn } from '../checks';
import { bySerial } from '../device';
import { detail, isOld, latest, order, parts, records, upgradable, version } from '../firmware';
import type { Call, Routes } from '../router';
import { languageOf, wordsFor } from './language';
import { pageOf } from './stations';

const kinds: Partial<Record<string, { code: number; text: TextKey }>> = {
  GRID_INVERTER: { code: 1, text: 'gridInverter' },
  STORAGE_INVERTER: { code: 2, text: 'energyStorageInverter' },
  SMART_DEVICE_COLLECTOR: { code: 3, text: 'collector' },
};
const smartDevice = { code: 6, text: 'smartDevice' } as const;
const kindOf = (kind: string) => kinds[kind] ?? smartDevice;

const statusCodes = { BURN_INIT: 1, BURNING: 2, BURN_SUCCESS: 3, BURN_FAILED: 4 };

function devicesForBurn(call: Call): FirmwareDeviceV1[] {
  const { snList, snOrStation } = call.body;
  return upgradable(call, snOrStation)
    .filter(({ sn }) => !snList || snList.includes(sn))
    .map(({ sn, deviceName, deviceType, stationName, lastestVersion }) => ({
      sn,
      deviceName,
      deviceType: wordsFor(call)(kindOf(deviceType).text),
      stationName,
      latestVersion: lastestVersion,
    }));
}

function firmwareFiles(call: Call): FirmwareFilesV1 {
  const { station, device } = bySerial(call, call.query.deviceSn);
  const note = { de: 1, zh: 2 }[languageOf(call)] ?? 0;
  return {
    stationId: station.id,
    oldVersion: device.firmware && version(device.firmware),
    newVersion: version(latest),
    latestFirmware: !isOld(call.plant, device)
      ? []
      : parts.map(({ firmwareId, firmwareType, hardwareVersionDesc }) => ({
          fileId: firmwareId,
          firmWareVersion: `${firmwareType}-${version(latest)}`,
          content: hardwareVersionDesc[note].desc,
        })),
  };
}

function upgrades(call: Call): UpgradeRecordV1[] {
  const { upgradeStatus, deviceType, createTime, endTime, snOrName }: UpgradeQueryV1 = call.body;
  return records(call, { sn: snOrName, startTime: createTime, endTime })
    .map((row) => ({ row, code: statusCodes[row.status], kind: kindOf(row.deviceType) }))
    .filter(({ code }) => !upgradeStatus.length || upgradeStatus.includes(code))
    .filter(({ kind }) => !deviceType.length || deviceType.includes(kind.code))
    .map(({ row, code, kind }) => ({
      upgradeId: row.id,
      deviceSn: row.sn,
      upgradeStatus: code,
      deviceName: row.deviceName,
      deviceTypeName: wordsFor(call)(kind.text),
      stationName: row.stationName,
      createTime: row.createTime,
      upgradeVersion: row.afterVersion,
    }));
}

function progress(call: Call): UpgradeProgressV1 {
  const { result, deviceModel, preVersion, afterVersion, burnInfos } = detail(call, call.query.upgradeId);
  return {
    upgradeStatus: statusCodes[result],
    modelType: deviceModel,
    beforeVersion: preVersion,
    afterVersion,
    progressList: burnInfos.map(({ startTime, endTime, progress: process }, index) => ({
      fileId: parts[index].firmwareId,
      startTime,
      endTime,
      process: Math.trunc(Number(process)),
    })),
  };
}

function logRecord(call: Call, { id, time, serial, operator }: Operation): SettingLogRecord {
  const { station, device } = bySerial(call, serial);
  return {
    id,
    createTime: station.timeText(time),
    operatorEmail: operator,
    operatorName: call.plant.accountOf(operator)?.name,
    deviceName: device.name,
    deviceSn: serial,
    modelTypeName: device.model,
  };
}

function logDetails(call: Call): SettingLogDetail[] {
  const operation = call.plant.operations.find(({ id }) => id === call.query.settingLogId);
  if (!operation) throw notFound('Entry');
  const { device } = bySerial(call, operation.serial);
  const words = wordsFor(call);
  const slots = loggedSlots(slotsIn(operation) as Record<string, string>[]).map(({ timeRange }, place) => ({
    settingContentCode: `slot-${place}`,
    settingName: words('time.use.mode'),
    settingContentValue: timeRange,
  }));
  const changes = changesIn(operation, words, device.ratedPower / 1000).map(({ key, address, value }) => ({
    settingContentCode: key,
    settingName: words(address as TextKey),
    settingContentValue: value,
  }));
  return [...changes, ...slots];
}

const { read, change } = checkRoutes;

/** Checks, logs, documents and firmware of devices. */
export const checkRoutesV1: Routes = {
  read: {
    'GET /sys/meterCheck/getInerterBMSMeterStatus': read['GET /meterCheck/getInerterBMSMeterStatus'],
    'GET /sys/meterCheck/getCheckResult': read['GET /meterCheck/getCheckResult'],
    'GET /sys/autoTest/preCheck': read['GET /autoTest/preCheck'],
    'GET /sys/autoTest/status': read['GET /autoTest/status'],
    'GET /img/oss/_getUrl': read['GET /oss/_getUrl'],
    'GET /img/oss/_getAutoTestUrl': read['GET /oss/_getAutoTestUrl'],
    'GET /sys/deviceSettingLog/getPageList': (call) => {
      const { serial } = bySerial(call, call.query.snOrName).device;
      const entries = call.plant.operations.filter((operation) => operation.serial === serial).reverse();
      return pageOf(
        entries.map((entry) => logRecord(call, entry)),
        call.query,
      );
    },
    'GET /sys/deviceSettingLog/getDetailList': logDetails,
    'POST /sys/burn/getDevicesForBurn': devicesForBurn,
    'GET /sys/burn/getFirmWareFilesV2': firmwareFiles,
    'POST /sys/burn/getPageListV2APP': upgrades,
    'GET /sys/burn/getBurnProgressV2': progress,
  },
  change: {
    'POST /sys/meterCheck/startCheck': change['POST /meterCheck/startCheck'],
    'POST /sys/burn/burnDeviceV2': (call) => order(call, call.body.sn),
  },
};
