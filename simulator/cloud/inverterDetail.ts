/*
 * Builds the groups of labelled rows that describe an inverter, in one form for grid inverters and
 * another for storage inverters. describe gathers what both share: register access, the plant's
 * figures, the words in the call's language and some finished rows. Each builder takes these apart
 * and arranges them under its own group and row numbers. Measured values go through known, which
 * blanks them for an offline device, while production figures and energy totals are still given.
 * The meta flags travel beside the groups, for the caller to add.
 */
import { InverterWorkMode } from '@/device/identity/InverterWorkMode';
import { SNParseUtil } from '@/device/identity/SNParseUtil';
import { type RegisterField, registerAddressMap } from '@/device/protocol/registerAddressMap';
import { keepDecimals, registerAt } from '@/device/protocol/registerModel';
import { getBatteryModelList } from '@/device/settings/table/getBatteryModelList';
import type { DeviceFacts } from '../plant/facts';
import type { Station } from '../plant/Station';
import { caption } from './captions';
import { cells, type Group, group, kiloOf, type Row, row, type Value } from './detailRows';
import type { Call } from './router';
import { wordsIn } from './words';

/**
 * One fixed figure for all three pairs of phases, whatever the phase registers read.
 */
const LINE_VOLTAGE = 400.1;

/** What an inverter tells the cloud: its own registers, and what follows from the plant. */
function describe(call: Call, station: Station, device: DeviceFacts) {
  const language = call.headers.lang;
  const t = wordsIn(language);
  const status = station.deviceStatus(device);
  const bank = call.plant.registers.of(station, device);
  // Reads a register whatever the status is, in the form that keepDecimals gives it for the model
  // of that address. Modes, the limit flag and the battery's flow are taken this way; a row that
  // must go blank for a silent device needs read instead.
  const register = (name: RegisterField) => {
    const address = Number(registerAddressMap[name]);
    // A field used here needs an entry in the register model, as the assertion would otherwise
    // pass undefined on.
    return keepDecimals(bank.value(address), registerAt(address)!);
  };
  /** Of a silent device nothing is known. */
  const known = (value: Value): Value => (status === 'OFFLINE' ? null : value);
  const read = (name: RegisterField) => known(register(name));

  // The serial number decides how many phases and PV inputs are shown. A count that parse leaves
  // out becomes 0, which gives empty cells instead of an error.
  const { xiang: phaseCount = 0, lu: inputCount = 0 } = new SNParseUtil().parse(device.serial);
  // One phase gives A alone, three give A, B and C; a higher count cannot add more.
  const phases = (['A', 'B', 'C'] as const).slice(0, phaseCount);
  const inputs = ([1, 2] as const).slice(0, inputCount);
  const voltage = t('directConnection.params.voltage');
  const current = t('directConnection.params.current');
  const power = t('inverter.power');
  // Volts times amperes, so 400 V and 5 A make 2000 W, which kiloOf brings to the row's kW. It
  // uses the unmasked registers, hence the known around it in the PV group.
  const inputPower = (input: 1 | 2) => kiloOf(Number(register(`Vpv${input}`)) * Number(register(`Ipv${input}`)));

  const figures = station.figuresOf(device);
  // These figures come from the plant's model and not from registers, and they are not blanked
  // when the device is offline. The role row exists only for a device that has a role.
  const running = group(2, t('device.realInfo'), [
    ...(device.role ? [row(20, t('inverter.baseInfo.deviceRole'), `DEVICE_ROLE_P_${device.role}`)] : []),
    row(100, t('inverter.pvPower'), kiloOf(figures.power), 'kW'),
    row(110, t('inverter.dayGeKwh'), kiloOf(figures.today), 'kWh'),
    row(120, t('inverter.totalGeKwh'), kiloOf(station.producedBy(device, station.lifetime)), 'kWh'),
  ]);
  const pv = group(5, 'PV', [
    cells(
      0,
      voltage,
      'V',
      inputs.map((input) => read(`Vpv${input}`)),
      'PV',
    ),
    cells(
      1,
      current,
      'A',
      inputs.map((input) => read(`Ipv${input}`)),
      'PV',
    ),
    cells(
      2,
      power,
      'kW',
      inputs.map((input) => known(inputPower(input))),
      'PV',
    ),
  ]);
  // Kept outside a group, as is the current, because each kind of inverter places both in an AC
  // group with different neighbours.
  const gridVoltage = cells(
    0,
    voltage,
    'V',
    phases.map((phase) => read(`Vgrid_Phase${phase}`)),
  );
  const gridCurrent = cells(
    1,
    current,
    'A',
    phases.map((phase) => read(`Igrid_Phase${phase}`)),
  );
  // With a single phase the meter's total is that phase's power; otherwise each phase has a
  // register of its own, such as AmeterP.
  const meterByPhase = phaseCount === 1 ? [read('PmeterTotal')] : phases.map((phase) => read(`${phase}meterP`));
  /** The state in detail, for one that works. */
  const subStatus = (order: number): Row[] =>
    status === 'NORMAL'
      ? [
          Object.assign(row(order, t('device.status'), caption('ON_GRID', language)), {
            tag: 'R2',
            instruction: caption('ON_GRID_MEANS', language),
          }),
        ]
      : [];

  // register and isLimited keep their values for an offline inverter, whereas read, known and use
  // give null.
  return {
    ...{ t, language, status, register, known, read, phases, voltage, current, power, figures },
    ...{ running, pv, gridVoltage, gridCurrent, meterByPhase, subStatus },
    isLimited: register('antiRefluxState') === 1,
    use: known(kiloOf(station.now?.use)),
  };
}

export function gridInverterGroups(call: Call, station: Station, device: DeviceFacts) {
  const { t, status, known, read, phases, use, ...inverter } = describe(call, station, device);
  // The pairs of phases with the order numbers of their rows. They are used only with three
  // phases, since a single phase has no partner to measure against.
  const between = Object.entries({ L12: 260, L23: 270, L31: 280 });
  const groups: Group[] = [
    inverter.running,
    group(3, t('directConnection.params.basicParams'), [
      row(130, t('inverter.deviceState'), status),
      ...inverter.subStatus(140),
      row(150, t('directConnection.quickSetting.safety'), 'EN 50549'),
      row(180, t('inverter.temperature'), read('temperature'), '°C'),
      row(190, t('dg.powerFactor'), known(0.99)),
    ]),
    group(4, 'AC', [
      inverter.gridVoltage,
      inverter.gridCurrent,
      ...(phases.length === 3
        ? [
            group(
              5,
              t('inverter.lineVoltage'),
              between.map(([name, order]) => row(order, name, known(LINE_VOLTAGE), 'V')),
            ),
          ]
        : []),
    ]),
    inverter.pv,
    group(6, t('device.smartMeter'), [
      row(590, t('device.gridPower'), read('PmeterTotal'), 'kW'),
      cells(2, t('device.gridPower'), 'kW', inverter.meterByPhase),
    ]),
    group(7, t('directConnection.params.backupLoad'), [row(630, t('device.loadPower'), use, 'kW')]),
  ];
  // Flags are sent as the texts "1" and "0", also for an inverter that is offline.
  return { groups, meta: { ANTI: inverter.isLimited ? '1' : '0' } };
}

export function storageInverterGroups(call: Call, station: Station, device: DeviceFacts) {
  const { t, language, status, register, known, read, phases, voltage, current, power, figures, use, ...inverter } =
    describe(call, station, device);
  // Looks the mode up by its register value with strict equality, so bytes and the register's
  // value must have the same type. When nothing matches, the empty array leaves both names
  // undefined, and the row and WORK_MODEL become empty texts.
  const [modeName, mode] =
    Object.entries(InverterWorkMode).find(([, { bytes }]) => bytes === register('workMode')) ?? [];
  // The choice of batteries depends on the serial number, so the same register value may stand for
  // another battery on another model.
  const batteryName = getBatteryModelList(device.serial).find(({ value }) => value === register('batteryMode'))?.text;
  // Above zero the battery discharges, below zero it charges. At zero the state row is left out
  // altogether instead of naming a direction.
  const flow = Number(register('Battery_P'));
  // Both ends of the period are today, so these are the energies of the current day only.
  const { charged, discharged } = station.energies({ from: station.today, to: station.today });
  // Spreads a total evenly over the phases, rounded to hundredths: 10 kW on three phases shows
  // 3.33 each. Null is handled apart because Number(null) would turn an unknown value into 0.
  const shared = (value: Value) =>
    phases.map(() => (value === null ? null : Math.round((Number(value) / phases.length) * 100) / 100));

  // Group numbers are not shared between the two kinds: 6 is the battery here but the meter for a
  // grid inverter, and the meter has 9 here.
  const groups: Group[] = [
    inverter.running,
    group(3, t('directConnection.params.basicParams'), [
      row(140, t('inverter.deviceState'), status),
      ...inverter.subStatus(145),
      row(150, t('inverter.workMode'), mode ? t(mode.langCodeKey) : ''),
      row(170, t('directConnection.quickSetting.safety'), 'EN 50549'),
      row(200, t('inverter.temperature'), read('temperature'), '°C'),
    ]),
    group(4, 'AC', [inverter.gridVoltage, inverter.gridCurrent, cells(2, power, 'kW', shared(kiloOf(figures.power)))]),
    inverter.pv,
    group(6, t('inverter.batteryBasicInfo'), [
      row(420, t('inverter.batteryMode'), batteryName ?? ''),
      row(430, t('overview.batteryCapacity'), station.facts.form.batteryCapacity ?? null, 'kWh'),
      row(440, t('inverter.batteryVoltage'), read('Battery_V'), 'V'),
      ...(flow
        ? [
            row(
              455,
              t('inverter.batteryState'),
              known(t(flow > 0 ? 'directConnection.params.discharge' : 'charging.status.charging')),
            ),
          ]
        : []),
      row(470, t('inverter.batteryPower'), read('Battery_P'), 'kW'),
      row(480, t('inverter.batteryCurrent'), read('Battery_I'), 'A'),
      row(490, t('directConnection.params.batteryTemperature'), read('BMSPackTemperature'), '°C'),
      row(500, 'SOC', known(station.now?.soc ?? null), '%'),
      row(510, 'SOH', read('SOH'), '%'),
      row(520, caption('BATTERY_CHARGE_ELECTRICITY', language), kiloOf(charged), 'kWh'),
      row(530, caption('BATTERY_DISCHARGE_ELECTRICITY', language), kiloOf(discharged), 'kWh'),
      row(540, t('inverter.chargeCurrentLimit'), read('IChargingLimit'), 'A'),
      row(550, t('inverter.dischargeCurrentLimit'), read('IDischargeLimit'), 'A'),
    ]),
    group(7, t('directConnection.params.backupLoad'), [
      cells(
        0,
        voltage,
        'V',
        phases.map((phase) => read(`Backup_${phase}_V`)),
      ),
      cells(
        1,
        current,
        'A',
        phases.map((phase) => read(`Backup_${phase}_I`)),
      ),
      cells(
        2,
        power,
        'kW',
        phases.map((phase) => read(`Backup_${phase}_P`)),
      ),
      cells(
        4,
        t('directConnection.params.frequency'),
        'Hz',
        phases.map((phase) => read(`Backup_${phase}_F`)),
      ),
    ]),
    group(8, t('device.loadPower'), [cells(2, t('device.loadPower'), 'kW', shared(use))]),
    group(9, t('device.smartMeter'), [
      row(710, t('device.gridPower'), read('PmeterTotal'), 'kW'),
      cells(2, t('device.gridPower'), 'kW', inverter.meterByPhase),
    ]),
  ];
  // WORK_MODEL carries the key of the mode in InverterWorkMode, not the translated text that the
  // row shows.
  return { groups, meta: { ANTI: inverter.isLimited ? '1' : '0', WORK_MODEL: modeName ?? '' } };
}
