/*
 * Tells what a station does at this moment, what it has spared so far and the weather at its
 * place, in the legacy form. The powers come from the station's current moment and pass through
 * node, which splits a signed number into an amount and a direction. The kind of plant, worked out
 * from its inverters and devices, decides some of the flags.
 */
import type { PowerFlowNodeV1, StationBenefitV1, StationDataV1, WeatherV1 } from '@/v1/api/station';
import type { Moment } from '../../plant/EnergyModel';
import type { DeviceKind } from '../../plant/facts';
import type { Station } from '../../plant/Station';
import { kilo } from '../figures';
import type { Call } from '../router';
import { productionTotals, spared, stationHeader } from '../stationViews';
import { statusCodes } from './statusCodes';

const has = ({ devices }: Station, kind: DeviceKind) => devices.some((device) => device.kind === kind);

/** 0 one storage inverter, 1 grid inverters, 2 one that follows the meter, 3 several with storage, 4 master and slaves. */
function runTypeOf(station: Station): number | undefined {
  // The order of the tests matters: a role on one inverter outranks storage, and storage outranks
  // a meter. Two inverters without roles but with storage give 3, one grid inverter with a meter
  // gives 2, and two with a meter give 1.
  const { inverters } = station;
  if (!inverters.length) return undefined;
  if (inverters.some(({ role }) => role)) return 4;
  if (has(station, 'STORAGE_INVERTER')) return inverters.length > 1 ? 3 : 0;
  return inverters.length === 1 && has(station, 'SMART_DEVICE_METER') ? 2 : 1;
}

/** `watts` counts what flows into the inverter. */
const node = (watts: number | null, more: PowerFlowNodeV1 = {}): PowerFlowNodeV1 => ({
  currentData: watts === null ? null : kilo(Math.abs(watts)),
  currentDataUnit: 'kW',
  flowDirection: watts ? (watts > 0 ? 1 : 2) : 0,
  working: watts !== null,
  ...more,
});

/** What a station does now. */
export function presentOf(station: Station): StationDataV1 {
  const { now } = station;
  // Null if there is no current moment. The node then has no data and is not working, unlike one
  // at 0 W, which works but has no direction.
  const power = (into: (moment: Moment) => number) => (now ? into(now) : null);
  // Without a generator or another producer, thirdNode is left out altogether.
  const hasOthers = has(station, 'DIESEL_GENERATOR') || station.facts.otherProducer > 0;
  const totals = productionTotals(station);
  const runType = runTypeOf(station);
  // Grid and use are negated because node counts what flows into the inverter: a use of 1500 W
  // becomes -1500 and so direction 2. A battery without a state of charge is told as not working,
  // even if there is a current moment.
  return {
    stationRunType: runType,
    stationRunStatus: statusCodes[station.status],
    lackMaster: runType === 4 && !station.inverters.some(({ role }) => role === 'MASTER'),
    allIsKordametBattery: runType !== 0,
    accumulatedData: {
      todayEnergy: totals.powerGenerationToday,
      todayEnergyUnit: totals.powerGenerationTodayUnit,
      monthEneregy: totals.powerGenerationMonth,
      monthEneregyUnit: totals.powerGenerationMonthUnit,
      yearEnergy: totals.powerGenerationYear,
      yearEnergyUnit: totals.powerGenerationYearUnit,
      totalEnergy: totals.cumulativePowerGeneration,
      totalEnergyUnit: totals.cumulativePowerGenerationUnit,
    },
    dataNodeMap: {
      inputNode: node(power(({ pv }) => pv)),
      batteryNode: node(now?.soc == null ? null : now.battery, { otherData: now?.soc }),
      meterNode: node(
        power(({ grid }) => -grid),
        { meterWorking: has(station, 'SMART_DEVICE_METER') },
      ),
      loadNode: node(power(({ use }) => -use)),
      ...(hasOthers && { thirdNode: node(power((moment) => moment.generator + moment.otherProducer)) }),
    },
  };
}

/**
 * Works from the production of the station's whole lifetime, in kilowatt-hours. Carbon dioxide and
 * coal go out as texts with two decimals, trees as they come.
 */
export function sparedBy(station: Station): StationBenefitV1 {
  const { co2, trees, coal } = spared(station.energies(station.lifetime).production / 1000);
  return { carbonDioxideReduction: co2.toFixed(2), plantTrees: trees, saveCoal: coal.toFixed(2) };
}

/** At the place of one of the account's stations. */
export function weatherAt({ plant, account, query }: Call): WeatherV1 {
  // The place is compared as text, longitude first: 11.5 and 48.1 match "11.5,48.1" but not
  // "11.50,48.1".
  const station = plant
    .stationsOf(account)
    .find(({ facts: { form } }) => [form.lon, form.lat].join() === query.location);
  if (!station) return {};
  const [{ weatherIcon, weather }] = stationHeader(station, account).weatherInfoPCList;
  // The last part of the address serves as the city: "Mill Lane 1, Bonn" gives "Bonn", and an
  // address without ", " is given whole.
  return { icon: weatherIcon, temp: weather, text: 'Dry', cityName: station.facts.form.address.split(', ').at(-1) };
}
