import BigNumber from 'bignumber.js';
import type { FlowData, FlowNodeValue } from '@/components/energyFlow/FlowData';
import type { directConnect } from '@/core/session/sessionGlobals';
import { charsAt } from '@/device/identity/charsAt';
import type { FieldValues } from '@/device/protocol/registerRuns';

type Device = Pick<typeof directConnect, 'sn' | 'deviceRole' | 'antiRefluxState'>;

/** The registers of the nodes around an inverter. */
interface FlowRegisters {
  pv: string;
  battery?: string;
  /** The load has none: it is what the others leave. */
  hasLoad: boolean;
}

const meter = 'PmeterTotal';
const noBattery = 3 * 65536;

/** Undefined for a device that tells of no flows, such as a follower in a parallel system. */
function registersOf({ sn, deviceRole, antiRefluxState }: Device): FlowRegisters | undefined {
  if (charsAt(sn, 3) === '1') {
    if (deviceRole === 0) return { pv: 'PpvInput', battery: 'Battery_P', hasLoad: true };
    // The master of a parallel system has the sums.
    if (deviceRole === 2) return { pv: 'PpvInput_host', battery: 'Battery_P_host', hasLoad: true };
  }
  // Only the export limit makes sure of a meter.
  const hasLoad = antiRefluxState === 1;
  return charsAt(sn, 3) === '0' && (hasLoad || antiRefluxState === 0) ? { pv: 'Pac', hasLoad } : undefined;
}

/** The fields that `flowDataOf` needs; none for a device without a diagram. */
export function flowFields(device: Device): string[] {
  const registers = registersOf(device);
  if (!registers) return [];
  const { pv, battery } = registers;
  return battery ? [pv, meter, battery, 'SOC', 'batteryMode'] : [pv, meter];
}

type Power = BigNumber | null;

const powerOf = (value: unknown): Power => {
  const power = new BigNumber(Number.parseFloat(String(value)));
  return power.isFinite() ? power : null;
};

/** A power that is not known has no text, and its line rests. */
const node = (power: Power): FlowNodeValue => ({
  viewData: power?.abs().toFixed(2) ?? null,
  originData: power?.toNumber() ?? 0,
});

/** What flows where, from the powers in kW: import from the grid and charging are negative. */
export function flowDataOf(device: Device, values: FieldValues): FlowData | null {
  const registers = registersOf(device);
  if (!registers) return null;
  const [pv, grid] = [powerOf(values[registers.pv]), powerOf(values[meter])];
  if (!registers.hasLoad) {
    // Without a meter all goes to the grid.
    const flow = { viewData: null, originData: node(pv).originData };
    return { showNodeArr: ['pvNode', 'meterNode'], pvNode: flow, meterNode: flow, soc: null };
  }

  const battery = registers.battery ? powerOf(values[registers.battery]) : BigNumber(0);
  const load = pv && grid && battery && pv.plus(battery).minus(grid);
  const data: FlowData = {
    showNodeArr: ['pvNode', 'meterNode', 'loadNode'],
    pvNode: node(pv),
    meterNode: node(grid),
    loadNode: node(load),
    soc: null,
  };
  if (!registers.battery || values.batteryMode === noBattery) return data;
  return {
    ...data,
    showNodeArr: [...data.showNodeArr, 'batteryNode'],
    batteryNode: node(battery),
    soc: powerOf(values.SOC)?.toNumber() ?? null,
  };
}
