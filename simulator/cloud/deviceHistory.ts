/*
 * Makes the history charts of one device, be it an inverter, a meter, a charger or a generator,
 * out of the energy model of its station. recordsOf picks by kind which lines a device has; each
 * line knows its key, caption and unit and how to read its value from a moment. periodOf and
 * chosenOf select among these lines and leave the drawing up of the chart to dayChart or
 * energyChart. The routes find the device, by way of its inverter for a generator, and also list
 * the fields that can be chosen, from the same lines, so that list and chart agree.
 */
import type { Energies, Moment } from '../plant/EnergyModel';
import type { DeviceFacts } from '../plant/facts';
import { innerTemperature } from '../plant/innerTemperature';
import type { Station } from '../plant/Station';
import type { Caption } from './captions';
import { bySerial } from './device';
import { dayChart, energyChart, nameOf, type Series } from './historyChart';
import type { Call, Routes } from './router';

export interface Source {
  station: Station;
  device: DeviceFacts;
}

/**
 * A line of a day's chart: it reads one value off a single moment.
 */
type Line = Series<Moment>;

/** What a kind of device records: what its first chart shows, and what can be chosen for the other. */
interface Records {
  /**
   * Shown by periodOf for a day.
   */
  powers: Line[];
  /**
   * Shown by periodOf for longer periods. They read sums of energy instead of moments.
   */
  energies: Series<Energies>[];
  /**
   * What the client may choose from. chosenOf searches these groups alone, so a key that stands
   * only in powers cannot be asked for there.
   */
  groups: { name: Caption; lines: Line[] }[];
}

const rounded = (value: number) => Math.round(value * 100) / 100;
const power = (key: string, text: Caption, watts: (moment: Moment) => number): Line => ({
  key,
  text,
  unit: 'kW',
  // The model counts in watts: 4200 becomes 4.2 kW.
  value: (moment) => watts(moment) / 1000,
});
const energy = (key: string, text: Caption, wattHours: (energies: Energies) => number): Series<Energies> => ({
  key,
  text,
  unit: 'kWh',
  value: (energies) => wattHours(energies) / 1000,
});

/**
 * The station's flow at the grid, the same for an inverter and a meter.
 */
const grid = power('PmeterTotal', 'METER_POWER', (moment) => moment.grid);
const traded = [
  energy('EbuyDay', 'BUY_ELECTRICITY', ({ imported }) => imported),
  energy('EsellDay', 'SELL_ELECTRICITY', ({ exported }) => exported),
];
const nothing: Records = { powers: [], energies: [], groups: [] };

/** Volts of each phase and of each PV input. */
const [mains, string] = [231, 380];

function ofInverter({ station, device }: Source): Records {
  // Asks for no more than the inverters' part, so that it can read a Moment for the power and
  // Energies for the yield alike. An output of null counts as 0.
  const output = (moment: Pick<Moment, 'inverters'>) => station.outputOf(device, moment) ?? 0;
  const pv = power('PpvInput', 'PV_POWER', output);
  const inputs = [1, 2].flatMap((number): Line[] => [
    { key: `Vpv${number}`, text: 'PV_INPUT_VOLTAGE', number, unit: 'V', value: () => string },
    {
      key: `Ipv${number}`,
      text: 'PV_INPUT_CURRENT',
      number,
      unit: 'A',
      // Each of the two inputs carries half the output at a fixed voltage: 3800 W make 1900 / 380
      // = 5 A.
      value: (moment) => rounded(output(moment) / 2 / string),
    },
  ]);
  const temperature: Line = {
    key: 'InverterTemp',
    text: 'INNER_TEMPERATURE',
    unit: '°C',
    value: (moment) => innerTemperature(output(moment), device.ratedPower),
  };
  // The battery hangs on the station's first storage inverter.
  const hasBattery = device === station.inverters.find(({ kind }) => kind === 'STORAGE_INVERTER');
  // The model has one battery for the station. These lines are made for any inverter, but enter
  // its charts only where hasBattery holds, so a second inverter does not show the same battery
  // again.
  const battery = power('Battery_P', 'BATTERY_POWER', (moment) => moment.battery);
  const charge: Line = { key: 'SOC', text: 'SOC', unit: '%', value: ({ soc }) => soc };
  return {
    powers: [pv, ...(hasBattery ? [battery] : []), grid],
    energies: [
      energy('EpvDay', 'PV_GENERATOR_ELECTRICITY', output),
      ...(hasBattery
        ? [
            energy('EbatterychargeDaily', 'BATTERY_CHARGE_ELECTRICITY', ({ charged }) => charged),
            energy('EbatteryDischargeDaily', 'BATTERY_DISCHARGE_ELECTRICITY', ({ discharged }) => discharged),
          ]
        : []),
      ...traded,
    ],
    groups: [
      { name: 'PV', lines: [pv, ...inputs] },
      ...(hasBattery ? [{ name: 'BATTERY' as const, lines: [battery, charge] }] : []),
      { name: 'GRID', lines: [grid] },
      { name: 'INVERTER', lines: [temperature] },
    ],
  };
}

/** What flows over three phases. */
const current = (key: string, text: Caption, watts: (moment: Moment) => number): Line => ({
  key,
  text,
  unit: 'A',
  // Shared evenly by the three phases: 6930 W make 2310 W each, and at 231 V that is 10 A.
  value: (moment) => rounded(watts(moment) / 3 / mains),
});

/**
 * A constant, since the model has one charger figure for the station and nothing here depends on
 * the device. The default fields can therefore be listed without a serial.
 */
const ofCharger: Records = {
  powers: [power('CP_CHARGER_OUT_POWER', 'CHARGING_POWER', ({ charger }) => charger)],
  energies: [energy('CP_CHARGER_ENERGY', 'BATTERY_CHARGE_ELECTRICITY', ({ charger }) => charger)],
  groups: [
    {
      name: 'CHARGER',
      lines: [
        power('CpPower', 'CHARGING_POWER', ({ charger }) => charger),
        current('CpCurrent', 'CHARGING_CURRENT', ({ charger }) => charger),
      ],
    },
  ],
};

const generatorPower = power('DGTotalActivePower', 'GENERATOR_POWER', ({ generator }) => generator);
const phases = [1, 2, 3];
const generatorVoltages = phases.map(
  (number): Line => ({
    key: `DGVL${number}`,
    text: 'GENERATOR_VOLTAGE',
    number,
    unit: 'V',
    // There is voltage only while the generator delivers power.
    value: ({ generator }) => (generator > 0 ? mains : 0),
  }),
);
/**
 * Takes unit and value from current and adds the number, which tells the three phases apart.
 */
const generatorCurrents = phases.map((number) => ({
  ...current(`DGIL${number}`, 'GENERATOR_CURRENT', ({ generator }) => generator),
  number,
}));
const ofGenerator: Records = {
  powers: [generatorPower],
  energies: [energy('DGEday', 'PV_GENERATOR_ELECTRICITY', ({ generator }) => generator)],
  groups: [{ name: 'GENERATOR', lines: [generatorPower, ...generatorVoltages, ...generatorCurrents] }],
};

function recordsOf(source: Source): Records {
  switch (source.device.kind) {
    case 'STORAGE_INVERTER':
    case 'GRID_INVERTER':
      return ofInverter(source);
    case 'SMART_DEVICE_METER':
      return { powers: [grid], energies: traded, groups: [{ name: 'GRID', lines: [grid] }] };
    case 'CHARGING_STATION':
      return ofCharger;
    case 'DIESEL_GENERATOR':
      return ofGenerator;
    default:
      // A kind without records yields empty lists, not an error.
      return nothing;
  }
}

/** A generator is asked for by the serial of the inverter that it hangs on. */
function generatorOf(call: Call): Source {
  const { station, device } = bySerial(call, call.params.sn);
  // In a station without a generator the device found by the serial is used itself, so the answer
  // then shows that inverter's records.
  return { station, device: station.devices.find(({ kind }) => kind === 'DIESEL_GENERATOR') ?? device };
}

/** Nothing is known of a device from while it was offline. */
export function wasHeard({ station, device }: Source, minute: number): boolean {
  // The start counts as offline, the end no longer: from 600 to 660 the minutes 600 to 659 are not
  // heard. An incident without an end is still going on. Both times are turned into the station's
  // local time first, as the minute is given in it.
  return !device.incidents.some(
    ({ kind, from, to }) =>
      kind === 'offline' && station.localTime(from) <= minute && (to === null || station.localTime(to) > minute),
  );
}

function dayOf(source: Source, lines: Line[], date: string, language: unknown) {
  const { station, device } = source;
  // Binds the device, so that dayChart can ask about a minute without knowing of incidents.
  const isHeard = (minute: number) => wasHeard(source, minute);
  return dayChart(station, lines, { date, language, plan: device.plan, isHeard });
}

export function periodOf(source: Source, { date, dateType }: Record<string, string>, language: unknown) {
  const { powers, energies } = recordsOf(source);
  // Only the chart of a day is handed isHeard; longer periods go to energyChart without it.
  if (dateType === 'DAY') return dayOf(source, powers, date, language);
  return energyChart(source.station, energies, { date, dateType, language });
}

/** One day of the chosen values, in the order in which they were asked for. */
export function chosenOf(source: Source, keys: string[], date: string, language: unknown) {
  const lines = recordsOf(source).groups.flatMap((group) => group.lines);
  // Goes through the keys and not the lines, which keeps the order asked for. A key that this
  // device does not have adds nothing, because flatMap drops the empty list.
  const chosen = keys.flatMap((key) => lines.find((line) => line.key === key) ?? []);
  return dayOf(source, chosen, date, language);
}

const field = (line: Line, language: unknown) => ({ value: line.key, label: nameOf(line, language), unit: line.unit });

const fieldGroups = (source: Source, language: unknown) =>
  recordsOf(source).groups.map(({ name, lines }) => ({
    fieldName: nameOf({ text: name }, language),
    fields: lines.map((line) => field(line, language)),
  }));

/**
 * One unit stands for the whole list, taken from its first line, so the lines must share it and
 * there must be at least one.
 */
const generatorFields = (lines: Line[], language: unknown) => ({
  unit: lines[0].unit,
  labelList: lines.map((line) => ({ label: line.key, value: nameOf(line, language) })),
});

/**
 * Without typeIds no line matches, and the chart comes out without any values.
 */
const chosenKeys = ({ query }: Call) => (query.typeIds ?? '').split(',');

export const deviceHistoryRoutes: Routes = {
  read: {
    'GET /app/owner/inverter/power_generate/selective': (call) =>
      periodOf(bySerial(call, call.query.sn), call.query, call.headers.lang),
    'GET /app/owner/inverter/histFields/:sn': (call) => ({
      professShowFields: fieldGroups(bySerial(call, call.params.sn), call.headers.lang),
    }),
    'GET /app/owner/inverter/histFields/default/:sn': (call) => {
      const lines = recordsOf(bySerial(call, call.params.sn)).groups.flatMap((group) => group.lines);
      // The usual pair exists for inverters only. Other devices fall back to their first line:
      // power for a charger and a generator, the grid for a meter. A device without lines gets an
      // empty list of fields.
      const usual = lines.filter(({ key }) => ['PpvInput', 'InverterTemp'].includes(key));
      const fields = (usual.length ? usual : lines.slice(0, 1)).map((line) => field(line, call.headers.lang));
      return { professShowFields: [{ fieldName: '', fields }] };
    },
    'GET /app/owner/inverter/:sn/running/history/selective': (call) =>
      chosenOf(bySerial(call, call.params.sn), chosenKeys(call), call.query.date, call.headers.lang),

    'POST /device/charge/chart/power': (call) => periodOf(bySerial(call, call.body.sn), call.body, call.headers.lang),
    'GET /device/charge/chart/fields/default': ({ headers }) =>
      ofCharger.groups.flatMap(({ lines }) => lines.map((line) => field(line, headers.lang))),
    'GET /device/charge/chart/fields/:sn': (call) => fieldGroups(bySerial(call, call.params.sn), call.headers.lang),
    'POST /device/charge/chart/params': (call) =>
      chosenOf(bySerial(call, call.body.sn), call.body.fields, call.body.date, call.headers.lang),

    'GET /station/device/dg/:sn/power_generate/selective': (call) =>
      periodOf(generatorOf(call), call.query, call.headers.lang),
    'GET /station/device/dg/:sn/running/history/selective': (call) =>
      chosenOf(generatorOf(call), chosenKeys(call), call.query.date, call.headers.lang),
    'GET /station/device/dg/parmas': ({ headers }) => ({
      groupName: nameOf({ text: 'GENERATOR' }, headers.lang),
      powerShowFields: generatorFields([generatorPower], headers.lang),
      voltageShowFields: generatorFields(generatorVoltages, headers.lang),
      currentShowFields: generatorFields(generatorCurrents, headers.lang),
    }),
  },
};
