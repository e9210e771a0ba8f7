/**
 * Since which firmware; true: with any firmware, false: never. The sub version has two digits: 3 and 15 is 3.15, 3 and 5
 * is 3.05, 3 and 10 is 3.1.
 */
export type Since = boolean | { arm?: number; dsp?: number };

interface EveryInverter {
  /** A switch at the inverter stops it. */
  emergencyStop: Since;
  /** That switch can be turned off as well. */
  emergencyStopOff: Since;
}

interface GridTied extends EveryInverter {
  /** Detects electric arcs. */
  arcFault: Since;
}

interface Hybrid extends EveryInverter {
  /** Tests its own grid protection. */
  autoTest: Since;
  /** Takes a time-of-use plan, and a limit of what is drawn from the grid. */
  timeOfUse: Since;
  /** Has a work mode and an import limit also within a parallel system. */
  modeInParallel: Since;
  /** Takes the time slots of a work mode as master of a parallel system. */
  slotsOfMaster: Since;
  /** Runs in parallel without a grid. The page of custom switches came with it. */
  offGridParallel: Since;
  /** The order of the grid's phases can be chosen. */
  phaseSequence: Since;
  /** Has inputs for the switch 14a and a ripple-control receiver. */
  remoteInputs: Since;
  /** The delay of its output can be chosen. */
  outputDelay: Since;
  /** Scans its PV inputs for shade one by one. */
  inputScan: Since;
  generator: Since;
  /** The access point of its mobile network can be chosen. */
  accessPoint: Since;
  /** A current transformer or a meter can limit the export. */
  limitDevice: Since;
}

interface Models {
  /**
   * Power codes, and how the catalogue describes their models: phases "相", PV inputs "路", power and kind. Pages read how
   * many phases and inputs there are from the first and the third character.
   */
  models: Readonly<Record<string, string>>;
  /** Power codes of the models whose PV inputs can't be connected with each other. */
  separateInputs: string;
  /** Whether some were built before load management came. */
  hasOldMachines: boolean;
}

interface SecondHybrid {
  kind: 'secondHybrid';
  /** Whether pages of settings ask for the firmware below. Else they show what the family has with any firmware. */
  asksFirmware: boolean;
  since: Hybrid;
}

/**
 * "small": with its communication module inside. "secondHybrid": with fewer work modes than a hybrid, without a breakpoint
 * to be set, and set up by Bluetooth when it is scanned.
 */
export type Family = Models &
  ({ kind: 'gridTied' | 'small'; since: GridTied } | { kind: 'hybrid'; since: Hybrid } | SecondHybrid);

/** What a family can have since some firmware. */
export type FamilyFact = keyof GridTied | keyof Hybrid;

const usualStop = { emergencyStop: { arm: 0.1 }, emergencyStopOff: { arm: 1.3 } };
const stopOfHybrids = { emergencyStop: { arm: 1.15 }, emergencyStopOff: { arm: 2.1 } };

/** All that tells one family of inverters from the others, by the series in its serial numbers. */
export const families = {
  '01': {
    kind: 'gridTied',
    models: { '135': '单相单路1-3k并网逆变器' },
    separateInputs: '035',
    hasOldMachines: false,
    since: {
      ...usualStop,
      arcFault: false,
    },
  },
  '02': {
    kind: 'gridTied',
    models: { '1245': '单相双路3-6k并网逆变器', ABCD: '单相单路3-6k并网逆变器' },
    separateInputs: '',
    hasOldMachines: false,
    since: {
      ...usualStop,
      arcFault: false,
    },
  },
  '03': {
    kind: 'gridTied',
    models: { '0123': '单相双路7-10k并网逆变器' },
    separateInputs: '',
    hasOldMachines: false,
    since: {
      ...usualStop,
      arcFault: false,
    },
  },
  '04': {
    kind: 'gridTied',
    models: { '1245': '单相双路3-6k并网逆变器' },
    separateInputs: '',
    hasOldMachines: false,
    since: {
      ...usualStop,
      arcFault: { arm: 4, dsp: 2 },
    },
  },
  '12': {
    kind: 'gridTied',
    models: { '01234': '三相双路4-25k并网逆变器', '5689ABCD': '三相三路4-25k并网逆变器' },
    separateInputs: '',
    hasOldMachines: false,
    since: {
      ...usualStop,
      arcFault: false,
    },
  },
  '16': {
    kind: 'gridTied',
    models: { '0123456789': '三相4路30-60k并网逆变器' },
    separateInputs: '',
    hasOldMachines: false,
    since: {
      emergencyStop: false,
      emergencyStopOff: true,
      arcFault: false,
    },
  },
  '20': {
    kind: 'small',
    models: { '012': '单相单路1.5-3.3K并网机' },
    separateInputs: '',
    hasOldMachines: false,
    since: {
      emergencyStop: true,
      emergencyStopOff: true,
      arcFault: false,
    },
  },
  '21': {
    kind: 'gridTied',
    models: { '012345': '三相十路100-150k并网逆变器' },
    separateInputs: '',
    hasOldMachines: false,
    since: {
      emergencyStop: false,
      emergencyStopOff: true,
      arcFault: false,
    },
  },
  '30': {
    kind: 'hybrid',
    models: { '0123456789': '三相双路4-20k储能逆变器' },
    separateInputs: '',
    hasOldMachines: true,
    since: {
      ...stopOfHybrids,
      autoTest: { arm: 1.22 },
      timeOfUse: { arm: 3.15, dsp: 2.36 },
      modeInParallel: false,
      slotsOfMaster: false,
      offGridParallel: { arm: 6, dsp: 4 },
      phaseSequence: { arm: 6, dsp: 4 },
      remoteInputs: { arm: 6 },
      outputDelay: true,
      inputScan: { arm: 5, dsp: 0.53 },
      generator: false,
      accessPoint: false,
      limitDevice: false,
    },
  },
  '31': {
    kind: 'hybrid',
    models: { '01234567': '单相双路4.2-8k储能逆变器', '89': '单相单路3-3.6k储能逆变器' },
    separateInputs: '89',
    hasOldMachines: false,
    since: {
      ...stopOfHybrids,
      autoTest: { arm: 1.22 },
      timeOfUse: { arm: 3.15, dsp: 2 },
      modeInParallel: false,
      slotsOfMaster: false,
      offGridParallel: { arm: 6, dsp: 3 },
      phaseSequence: false,
      remoteInputs: { arm: 6 },
      outputDelay: true,
      inputScan: false,
      generator: { arm: 5.33, dsp: 2.09 },
      accessPoint: false,
      limitDevice: false,
    },
  },
  '32': {
    kind: 'hybrid',
    models: { '0123456': '三相四路25-50k储能逆变器' },
    separateInputs: '',
    hasOldMachines: false,
    since: {
      ...stopOfHybrids,
      autoTest: { arm: 1.22 },
      timeOfUse: { arm: 3.15, dsp: 2.79 },
      modeInParallel: { arm: 5, dsp: 5 },
      slotsOfMaster: { arm: 5, dsp: 5 },
      offGridParallel: { arm: 5, dsp: 5 },
      phaseSequence: { arm: 5, dsp: 5 },
      remoteInputs: { arm: 6 },
      outputDelay: { arm: 6, dsp: 5 },
      inputScan: false,
      generator: { arm: 3 },
      accessPoint: { arm: 5, dsp: 5 },
      limitDevice: false,
    },
  },
  '40': {
    kind: 'secondHybrid',
    asksFirmware: false,
    models: { '0': '单相单路3-6k储能逆变器', '12345': '单相双路3-6k储能逆变器' },
    separateInputs: '',
    hasOldMachines: false,
    since: {
      emergencyStop: true,
      emergencyStopOff: true,
      autoTest: true,
      timeOfUse: true,
      modeInParallel: true,
      slotsOfMaster: { arm: 5, dsp: 3 },
      offGridParallel: { arm: 3, dsp: 1 },
      phaseSequence: false,
      remoteInputs: { arm: 4 },
      outputDelay: { arm: 4, dsp: 1 },
      inputScan: false,
      generator: true,
      accessPoint: false,
      limitDevice: true,
    },
  },
  '41': {
    kind: 'secondHybrid',
    asksFirmware: false,
    models: { '01234': '三相四路25-50k储能逆变器' },
    separateInputs: '',
    hasOldMachines: false,
    since: {
      emergencyStop: true,
      emergencyStopOff: true,
      autoTest: true,
      timeOfUse: true,
      modeInParallel: true,
      slotsOfMaster: { arm: 5, dsp: 3 },
      offGridParallel: { arm: 3, dsp: 2 },
      phaseSequence: { arm: 4, dsp: 2 },
      remoteInputs: { arm: 4 },
      outputDelay: { arm: 4, dsp: 2 },
      inputScan: false,
      generator: true,
      accessPoint: false,
      limitDevice: false,
    },
  },
} as const satisfies Record<string, Family>;

/** The two characters of a serial number that name the device's series. */
export type Series = keyof typeof families;
