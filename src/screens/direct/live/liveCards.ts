import type { directConnect } from '@/core/session/sessionGlobals';
import { isStorageInverter } from '@/device/identity/deviceSnRules';
import { SNParseUtil } from '@/device/identity/SNParseUtil';
import type { TextKey } from '@/i18n/dictionary';

export interface LiveRow {
  label: string;
  /** One for each head of the card. */
  fields: readonly string[];
  unit?: string;
}

export interface LiveCard {
  title: string;
  /** Above the columns; none for a card of single values. */
  heads?: readonly string[];
  rows: readonly LiveRow[];
}

const follower = 1;

/** What is shown of an inverter's present values, card by card. */
export function liveCards(
  { sn, deviceRole }: Pick<typeof directConnect, 'sn' | 'deviceRole'>,
  hasBattery: boolean,
  t: (key: TextKey) => string,
): LiveCard[] {
  const { xiang: phaseCount = 0, lu: inputCount = 0 } = new SNParseUtil().parse(sn);
  const isStorage = isStorageInverter(sn);
  const phases = ['A', 'B', 'C'].slice(0, phaseCount);
  const heads = phaseCount === 1 ? ['L'] : phases.map((_phase, i) => `L${i + 1}`);

  const row = (label: string, field: string, unit?: string): LiveRow => ({ label, fields: [field], unit });
  const byPhase = (label: string, fieldOf: (phase: string) => string) => ({ label, fields: phases.map(fieldOf) });
  const voltage = `${t('directConnection.params.voltage')} (V)`;
  const current = `${t('directConnection.params.current')} (A)`;
  const power = `${t('inverter.power')} (kW)`;

  const cards: (LiveCard | false)[] = [
    {
      title: t('directConnection.params.basicParams'),
      rows: [
        row(t('directConnection.params.inverterStatus'), 'WorkStatus'),
        row(t('directConnection.params.gridFrequency'), 'Fgrid', 'Hz'),
        ...(isStorage ? [row(t('inverter.workMode'), 'workMode')] : []),
        row(t('directConnection.index.inverterModel'), 'model'),
        row(t('directConnection.params.firmwareVersion'), 'firmwareVersion'),
        row(t('directConnection.params.assistantFirmwareVersion'), 'internalFirmwareVersion'),
        row(t('inverter.temperature'), 'temperature', '°C'),
      ],
    },
    {
      title: t('directConnection.params.pvInput'),
      heads: [voltage, current],
      rows: Array.from({ length: inputCount }, (_input, i) => ({
        label: `PV${i + 1}`,
        fields: [`Vpv${i + 1}`, `Ipv${i + 1}`],
      })),
    },
    isStorage && {
      title: t('inverter.batteryBasicInfo'),
      rows: [
        row(t('inverter.batteryMode'), 'batteryMode'),
        ...(hasBattery
          ? [
              row(t('inverter.batteryPower'), 'Battery_P', 'kW'),
              row(t('directConnection.params.batteryTemperature'), 'BMSPackTemperature', '°C'),
              row(t('inverter.chargeCurrentLimit'), 'IChargingLimit', 'A'),
              row(t('inverter.dischargeCurrentLimit'), 'IDischargeLimit', 'A'),
              row(t('directConnection.params.MinCellVoltage'), 'MinCellVoltage', 'V'),
              row(t('directConnection.params.MaxCellVoltage'), 'MaxCellVoltage', 'V'),
              row('SOC', 'SOC', '%'),
              row('SOH', 'SOH', '%'),
              row(t('directConnection.params.BMSStatus'), 'BMSStatus'),
              row(t('directConnection.params.voltage'), 'Battery_V', 'V'),
              row(t('directConnection.params.current'), 'Battery_I', 'A'),
            ]
          : []),
      ],
    },
    {
      title: t('directConnection.params.inverterACParameters'),
      heads,
      rows: [byPhase(voltage, (phase) => `Vgrid_Phase${phase}`), byPhase(current, (phase) => `Igrid_Phase${phase}`)],
    },
    isStorage && {
      title: t('directConnection.params.backupLoad'),
      heads,
      rows: [
        byPhase(voltage, (phase) => `Backup_${phase}_V`),
        byPhase(current, (phase) => `Backup_${phase}_I`),
        byPhase(power, (phase) => `Backup_${phase}_P`),
        byPhase(`${t('directConnection.params.frequency')} (Hz)`, (phase) => `Backup_${phase}_F`),
      ],
    },
    deviceRole !== follower && {
      title: t('directConnection.params.gridParameters'),
      heads,
      rows: [byPhase(power, (phase) => (phaseCount === 1 ? 'PmeterTotal' : `${phase}meterP`))],
    },
  ];
  return cards.filter((card) => card !== false);
}

export const fieldsOf = (cards: readonly LiveCard[]) =>
  cards.flatMap(({ rows }) => rows.flatMap(({ fields }) => fields));
