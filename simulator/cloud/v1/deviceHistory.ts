import type { TextKey } from '@/i18n/dictionary';
import type { MeasuringPointV1 } from '@/v1/api/device';
import { minutesPerDay, periodOf } from '../../plant/calendar';
import type { Energies, Moment } from '../../plant/EnergyModel';
import { stepMinutes } from '../../plant/SiteCourse';
import { type Source, wasHeard } from '../deviceHistory';
import { partsOf } from '../historyChart';
import type { Call } from '../router';
import { wordsIn } from '../words';
import { languageOf } from './languageOf';

interface Point<From> {
  key: string;
  name: TextKey;
  unit: string;
  group: TextKey;
  value: (from: From) => number | null;
}

const power = (key: string, name: TextKey, group: TextKey, watts: (moment: Moment) => number): Point<Moment> => ({
  ...{ key, name, group, unit: 'kW' },
  value: (moment) => watts(moment) / 1000,
});
const energy = (key: string, name: TextKey, wattHours: (energies: Energies) => number): Point<Energies> => ({
  ...{ key, name, group: 'total', unit: 'kWh' },
  value: (energies) => wattHours(energies) / 1000,
});

const bought = energy('ebuyDay', 'reverseActivePower', ({ imported }) => imported);
const sold = energy('esellDay', 'positiveActivePower', ({ exported }) => exported);
const grid = (key: string) => power(key, 'device.gridPower', 'device.smartMeter', (moment) => moment.grid);

/** What each kind records, under the keys that the legacy interface shows at first. */
function pointsOf({ station, device }: Source): { day: Point<Moment>[]; periods: Point<Energies>[] } {
  const output = (from: Pick<Moment, 'inverters'>) => station.outputOf(device, from) ?? 0;
  const production = energy('epvday', 'powerGeneration', output);
  switch (device.kind) {
    case 'GRID_INVERTER':
      return {
        day: [
          power('Pac', 'inverter.power', 'inverter.power', output),
          power('Pac_1', 'inverter.pvPower', 'inverter.power', output),
          grid('PmeterTotal'),
        ],
        periods: [production, bought, sold],
      };
    case 'STORAGE_INVERTER':
      return {
        day: [
          power('PpvInput', 'inverter.pvPower', 'inverter.power', output),
          power('Pac_1', 'inverter.power', 'inverter.power', (moment) => output(moment) + moment.battery),
          power('Pload', 'device.loadPower', 'inverter.power', ({ use }) => use),
          power('Total_Backup_P', 'directConnection.params.backupLoad', 'inverter.power', () => 0),
          power('Battery_P', 'inverter.batteryPower', 'inverter.batteryBasicInfo', ({ battery }) => battery),
          {
            ...{ key: 'SOC', name: 'inverter.soc', group: 'inverter.batteryBasicInfo', unit: '%' },
            value: ({ soc }) => soc,
          },
          grid('PmeterTotal'),
        ],
        periods: [production, bought, sold],
      };
    case 'SMART_DEVICE_METER':
      return { day: [grid('TotalActivePower')], periods: [bought, sold] };
    default:
      return {
        day: [
          power('SmartBuyElectric', 'reverseActivePower', 'device.smartMeter', (moment) => Math.max(0, -moment.grid)),
          power('SmartSellElectric', 'positiveActivePower', 'device.smartMeter', (moment) => Math.max(0, moment.grid)),
        ],
        periods: [bought, sold],
      };
  }
}

function catalogue(call: Call, points: Point<never>[]): MeasuringPointV1[] {
  const t = wordsIn(languageOf(call));
  const groups = [...new Set(points.map(({ group }) => group))];
  return points.map(({ key, name, unit, group }) => ({
    curveField: key,
    curveName: t(name),
    curveUnit: unit,
    curveTypeId: String(groups.indexOf(group) + 1),
    curveTypeName: t(group),
  }));
}

export const dayPoints = (call: Call, source: Source) => catalogue(call, pointsOf(source).day);
export const periodPoints = (call: Call, source: Source) => catalogue(call, pointsOf(source).periods);

/** Every five minutes of a day. Its times are such that the phone that asks shows them as the station's clock did. */
export function dayValues({ body }: Call, source: Source) {
  const { iecPath, time, timeZoneOffset } = body;
  const day = periodOf(time)!.from;
  const points = pointsOf(source).day.filter(({ key }) => iecPath.includes(key));
  return source.station.course(day).flatMap((moment, step) =>
    wasHeard(source, day * minutesPerDay + step * stepMinutes)
      ? {
          dataTime: Date.parse(`${time}T00:00Z`) + (step * stepMinutes - timeZoneOffset) * 60_000,
          data: Object.fromEntries(points.map(({ key, value }) => [key, String(value(moment) ?? '')])),
        }
      : [],
  );
}

/** Each day of a month, month of a year or year. */
export function periodValues(source: Source, time: string, dateType: string) {
  const { station } = source;
  const { from: first, to: last } = station.lifetime;
  return {
    curve: partsOf(periodOf(time) ?? station.lifetime, dateType)
      .filter(({ from, to }) => to >= first && from <= last)
      .map((part) => {
        const energies = station.energies(part);
        const values = pointsOf(source).periods.map(({ key, value }) => [key, value(energies)]);
        return { xaxis: Number(part.name), ...Object.fromEntries(values) };
      }),
  };
}
