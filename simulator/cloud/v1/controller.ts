import type { Routes } from '../router';
import { deviceOf } from '../station';

/** Work modes by what the register holds. */
const workModes: Record<number, string> = { 257: '1#1', 258: '1#2', 259: '1#3', 512: '2' };

/** Settings of devices, kept in the registers that the current interface and the direct link use too. */
export const controllerRoutesV1: Routes = {
  read: {
    'GET /sys/deviceSetting/checkSettingAllow': (call) => {
      const { station, device } = deviceOf(call, ({ serial }) => serial === call.query.sn);
      return station.inverters.includes(device);
    },
    'GET /sys/deviceSetting/getDeviceData': (call) => {
      const { station, device } = deviceOf(call, ({ serial }) => serial === call.query.sn);
      const registers = call.plant.registers.of(station, device);
      return {
        run_status: station.deviceStatus(device) === 'OFFLINE' ? -1 : 2,
        deviceType: device.kind === 'GRID_INVERTER' ? 1 : 2,
        safetycountry: registers.value(25000),
        hybirdworkmode: workModes[registers.value(50000)] ?? null,
        firstundervoltagevalue: registers.value(28004),
      };
    },
  },
};
