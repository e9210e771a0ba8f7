import { dayFrom, periodOf } from '../plant/calendar';
import type { Moment } from '../plant/EnergyModel';
import type { Account, DeviceFacts } from '../plant/facts';
import type { Plant } from '../plant/Plant';
import { countryName, currencyName, currencySign, timeZoneName } from '../plant/regions';
import type { Station } from '../plant/Station';
import { energy, energyUnit, grouped, kilo, power, split } from './figures';

/** Kilograms for each kWh, and kilograms that a tree takes in. */
const saved = { co2: 0.76, coal: 0.31, perTree: 18.3 };

export function stationCard(station: Station, account: Account) {
  const { form } = station.facts;
  const { seenUntil } = station;
  return {
    stationName: form.name,
    address: form.address,
    imgUrl: form.imgUrl ?? '',
    isFollowed: account.followed.has(station.id),
    status: station.status,
    ...power('currentPower', station.isHeard ? station.energy.pvAt(station.minute) : null),
    capacity: form.installedCapacity.toFixed(2),
    capacityUnit: 'kWp',
    ...(seenUntil === null
      ? { todayGe: '', todayGeUnit: 'kWh' }
      : energy('todayGe', station.energy.producedOn(station.today, seenUntil))),
    lastModifiedTime: station.lastSeen,
  };
}

export function stationDetail(station: Station, plant: Plant, account: Account) {
  const { form, ownerEmail, organisationId, createdBy } = station.facts;
  const organisation = plant.organisations.find(({ id }) => id === organisationId);
  return {
    ...form,
    _id: station.id,
    ownerEmail,
    orgId: organisationId,
    orgName: organisation?.name ?? '',
    orgCode: organisation?.code ?? '',
    countryName: countryName(form.country),
    timeZoneIdName: timeZoneName(form.timeZoneId),
    currencyIdName: currencyName(form.currencyUnitId),
    createType: createdBy,
    isShared: plant.isSharedWith(station, account),
  };
}

export function stationHeader(station: Station, account: Account) {
  const { form } = station.facts;
  const { clearness, isNight, temperature } = station.weather;
  const produced = station.energies(station.lifetime).production / 1000;
  const sky = clearness > 0.85 ? 0 : clearness > 0.6 ? 3 : 1;
  const today = energy('today', station.energies({ from: station.today, to: station.today }).production);
  return {
    status: station.status,
    joinGridDate: form.joinGridDate,
    installedCapacityStr: `${form.installedCapacity.toFixed(2)} kWp`,
    batteryCapacityStr: `${(form.batteryCapacity ?? 0).toFixed(2)} kWh`,
    powerGenerationTodayStr: `${today.today} ${today.todayUnit}`,
    ...power('currentPower', station.now?.pv ?? null),
    address: form.address,
    weatherInfoPCList: [
      { weatherIcon: String((isNight ? 150 : 100) + sky), weather: String(temperature), weatherUnit: '°C' },
    ],
    stationDate: station.date,
    country: form.country,
    isFollowed: account.followed.has(station.id),
    ...savings(produced),
  };
}

/** What so much production has spared: kilograms, and trees. */
export const spared = (kiloWattHours: number) => ({
  co2: kiloWattHours * saved.co2,
  trees: Math.round((kiloWattHours * saved.co2) / saved.perTree),
  coal: kiloWattHours * saved.coal,
});

function savings(kiloWattHours: number) {
  const { co2, trees, coal } = spared(kiloWattHours);
  return {
    co2Reduction: (co2 / 1000).toFixed(2),
    co2ReductionUnit: 't',
    treeEquals: String(trees),
    coalReduction: (coal / 1000).toFixed(2),
    coalReductionUnit: 't',
  };
}

/** Powers of the energy flow; a node that the station lacks is null. */
export function energyFlow(station: Station) {
  const now = station.now;
  const has = (kind: DeviceFacts['kind']) => station.devices.some((device) => device.kind === kind);
  const hasGenerator = has('DIESEL_GENERATOR');
  const hasOther = station.facts.otherProducer > 0;
  const node = (name: string, isThere: boolean, value: (moment: Moment) => number) => {
    const watts = now && isThere ? value(now) : null;
    return {
      [name]: watts === null ? null : watts / 1000,
      [`${name}Str`]: watts === null ? null : kilo(watts),
      [`${name}Unit`]: 'kW',
    };
  };
  const storage = station.inverters.filter(({ kind }) => kind === 'STORAGE_INVERTER');
  const single = storage.length === 1 ? storage[0] : undefined;
  return {
    status: station.status,
    isSingleInverter: station.inverters.length === 1,
    hidePercent: false,
    singleEnergyInverterProps: single
      ? { sn: single.serial, ratedPower: single.ratedPower / 1000, status: station.deviceStatus(single) }
      : {},
    soc: now?.soc ?? null,
    showSOC: now?.soc != null,
    ...node('pvPower', true, ({ pv }) => pv),
    ...node('meterPower', true, ({ grid }) => grid),
    ...node('batteryPower', now?.soc != null, ({ battery }) => battery),
    ...node('totalLoadPower', true, ({ use }) => use),
    ...node('loadPower', true, ({ general }) => general),
    ...node('chargingStationPower', has('CHARGING_STATION'), ({ charger }) => charger),
    ...node('totalThirdPowerGeneration', hasGenerator || hasOther, (moment) => moment.generator + moment.otherProducer),
    ...node('dgPower', hasGenerator, ({ generator }) => generator),
    ...node('threeWayPowerGeneration', hasOther, ({ otherProducer }) => otherProducer),
  };
}

export function productionTotals(station: Station) {
  const date = station.date;
  const produced = (text: string) => station.energies(periodOf(text)!).production;
  return {
    ...energy('powerGenerationToday', produced(date)),
    ...energy('powerGenerationMonth', produced(date.slice(0, 7))),
    ...energy('powerGenerationYear', produced(date.slice(0, 4))),
    ...energy('cumulativePowerGeneration', station.energies(station.lifetime).production),
  };
}

/** How production and use of a day, month, year or ("") the whole lifetime divide, and what they are worth. */
export function energyBalance(station: Station, date: string) {
  const { form } = station.facts;
  const sum = station.energies(periodOf(date) ?? station.lifetime);
  const produced = energyUnit(sum.production);
  const used = energyUnit(sum.use);
  const production = split(sum.production, sum.exported, produced);
  const use = split(sum.use, sum.imported, used);
  const sign = currencySign(form.currencyUnitId);
  return {
    income: ((sum.exported / 1000) * (form.eleValence ?? 0)).toFixed(2),
    incomeUnit: sign,
    eleSave: (((sum.use - sum.imported) / 1000) * (form.elePrice ?? 0)).toFixed(2),
    eleSaveUnit: sign,
    elecGeStr: production.whole,
    elecGeUnit: produced.unit,
    selfConsumedPre: production.rest.percent,
    selfConsumedStr: production.rest.amount,
    exportEnergyPre: production.part.percent,
    exportEnergyStr: production.part.amount,
    elecUseStr: use.whole,
    elecUseUnit: used.unit,
    importEnergyPre: use.part.percent,
    importEnergyStr: use.part.amount,
    selfConsumptionPre: use.rest.percent,
    selfConsumptionStr: use.rest.amount,
  };
}

export function deviceRow(station: Station, device: DeviceFacts) {
  const { power: watts, today } = station.figuresOf(device);
  const soc = device.kind === 'STORAGE_INVERTER' ? (station.now?.soc ?? null) : null;
  return {
    deviceId: device.id,
    deviceName: device.name,
    sn: device.serial,
    deviceType: device.kind,
    deviceRole: device.role && `DEVICE_ROLE_P_${device.role}`,
    status: station.deviceStatus(device),
    currentP: watts === null ? null : kilo(watts),
    currentPUnit: 'kW',
    todayGe: today === null ? null : kilo(today),
    todayGeUnit: 'kWh',
    soc: soc === null ? null : `${soc}%`,
    showSOC: soc !== null,
    ratedPower: device.ratedPower > 0 ? device.ratedPower / 1000 : null,
    firmVersion: device.firmware && `V${device.firmware.arm.join('.')}`,
    machineType: device.model || null,
    meterType: device.kind === 'SMART_DEVICE_METER' ? (device.meterType ?? 'onlineMeter') : null,
    uploadFlag: true,
    cpCommFault: false,
    unkow18012: false,
  };
}

export function generatorRow(station: Station, device: DeviceFacts) {
  const { power: watts, today } = station.figuresOf(device);
  const master = station.inverters.find(({ role }) => role === 'MASTER') ?? station.inverters[0];
  return {
    deviceId: device.id,
    deviceName: device.name,
    status: station.deviceStatus(device),
    dieselMasterSn: master?.serial ?? '',
    realtimePower: watts === null ? null : watts / 1000,
    geToday: today === null ? null : today / 1000,
    accessMethod: 'GEN',
    ratedPower: device.ratedPower / 1000,
  };
}

/** All stations of an account in one sum. */
export function overview(stations: Station[]) {
  const sum = (value: (station: Station) => number) => stations.reduce((total, each) => total + value(each), 0);
  const produced = (period: (station: Station) => { from: number; to: number }) =>
    sum((station) => station.energies(period(station)).production) / 1000;
  const month = (station: Station) => {
    const [year, number] = station.date.split('-').map(Number);
    return { from: dayFrom(year, number), to: station.today };
  };
  const total = produced((station) => station.lifetime);
  const saving = savings(total);
  const count = (...states: string[]) => stations.filter(({ status }) => states.includes(status)).length;
  return {
    baseRespVO: {
      currentPowerStr: kilo(sum((station) => station.now?.pv ?? 0)),
      currentPowerUnit: 'kW',
      todayGeCapacityStr: grouped(produced((station) => ({ from: station.today, to: station.today }))),
      todayGeCapacityUnit: 'kWh',
      monthGeCapacityStr: grouped(produced(month)),
      monthGeCapacityUnit: 'kWh',
      totalGeCapacityStr: grouped(total),
      totalGeCapacityUnit: 'kWh',
      systemCapacityStr: sum(({ facts }) => facts.form.installedCapacity).toFixed(2),
      systemCapacityUnit: 'kWp',
      batteryCapacityStr: sum(({ facts }) => facts.form.batteryCapacity ?? 0).toFixed(2),
      batteryCapacityUnit: 'kWh',
      stationCnt: stations.length,
      stationCountUnit: '',
      co2ReductionStr: saving.co2Reduction,
      co2Unit: saving.co2ReductionUnit,
      treeEqualsStr: saving.treeEquals,
      coalReductionStr: saving.coalReduction,
      coalReductionUnit: saving.coalReductionUnit,
    },
    alarms: {
      onlineStations: count('ONLINE'),
      offlineStations: count('OFFLINE', 'PARTIALLY_OFFLINE'),
      faultStations: count('FAULT'),
    },
  };
}
