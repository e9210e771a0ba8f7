import { act, renderHook } from '@testing-library/react-native';
import type { DeviceValues } from '@/device/capabilities/DeviceValues';
import { cloudSource } from '@/device/cloudSettings/cloudSource';
import { groupConfig } from '@/device/cloudSettings/groupConfig';
import { sendCommands as mockSend } from '@/device/settings/sendCommands';
import type { CloudSettingCode } from '@/device/settings/settingMap';
import type { SettingSection } from '@/device/settings/settingTypes';
import type { RegisterAccess } from '@/device/settings/source';
import { emit } from '@/platform/eventBus';
import { useSettingsPage } from './useSettingsPage';

jest.mock('@react-navigation/native', () => ({
  ...jest.requireActual('@react-navigation/native'),
  useIsFocused: () => true,
}));
jest.mock('@/api/deviceMetaApi', () => ({ getDeviceMetaInfo: async () => [] }));
/** Sends what was confirmed while the sheet was closed at once. */
let mockSendLate: (() => Promise<void>) | undefined;
let mockIsImpatient = false;

// Else the sheet is closed as soon as all is sent.
jest.mock('./useCommandSheet', () => ({
  useCommandSheet: (to: RegisterAccess) => ({
    send: async (commands: Parameters<typeof mockSend>[1], onLate: (failed: readonly string[]) => void) => {
      const send = () => mockSend(to, commands, new AbortController().signal);
      if (!mockIsImpatient) return send();
      mockSendLate = async () => onLate(await send());
      return commands.flatMap(({ lines = [] }) => lines.map(({ code }) => code));
    },
  }),
}));

const [one, other] = ['A110240000130041', 'A110240000130051'];
const firmware = { firmwareVersion: 0x06100000, internalFirmwareVersion: 0, HardwareVersion1: 1 };

/** A device that holds shown values and takes all but the refused registers, each ten times what is shown. */
function device(values: DeviceValues) {
  const held: Record<string, unknown> = { ...firmware, deviceRole: 0, ...values };
  const state = { held, refused: [] as string[], isSilent: false, written: [] as object[] };
  const access = {
    read: async () => {
      if (state.isSilent) throw new Error();
      return { values: { ...held } };
    },
    write: async (registers: object) => {
      state.written.push(registers);
      const outcomes = Object.entries(registers).map(([name, value]) => {
        const isRefused = state.refused.includes(name);
        if (!isRefused) held[name] = (Number(value) / 10).toFixed(1);
        return [name, isRefused ? 'refused' : 'written'];
      });
      return Object.fromEntries(outcomes);
    },
  };
  return { state, access };
}

type Options = Partial<Parameters<typeof useSettingsPage<CloudSettingCode>>[0]>;

async function open(values: DeviceValues, sections: readonly SettingSection<CloudSettingCode>[], options?: Options) {
  const { state, access } = device(values);
  const hook = renderHook(
    ({ sn }: { sn: string }) =>
      useSettingsPage({ source: { ...cloudSource(sn, { ratedPower: 10 }), ...access }, sections, ...options }),
    { initialProps: { sn: one } },
  );
  await act(async () => {});
  const change = (code: CloudSettingCode, value: string | number) =>
    act(async () => hook.result.current.rowOf(code).change(value));
  return {
    device: state,
    page: () => hook.result.current,
    value: (code: CloudSettingCode) => hook.result.current.rowOf(code).value,
    change,
    confirm: () => act(async () => hook.result.current.confirm()),
    show: (sn: string) => act(async () => hook.rerender({ sn })),
  };
}

const charge = { jointProtect: 1, joinStopSOC: '20.0', leaveSOCProtect: 1, leaveStopSOC: '15.0', batteryMode: 65537 };

test('what was refused stays changed; the rest is what the device then tells', async () => {
  const { device, page, value, change, confirm } = await open(charge, groupConfig.basicControll);
  await change('joinStopSOC', '25');
  await change('leaveStopSOC', '18');
  device.refused = ['leaveStopSOC'];
  await confirm();
  expect(device.written).toEqual([{ joinStopSOC: 250, leaveStopSOC: 180 }]);
  expect([value('joinStopSOC'), value('leaveStopSOC')]).toEqual(['25.0', '18']);
  expect(page()).toMatchObject({ edits: { leaveStopSOC: '18' }, canConfirm: true });

  device.refused = [];
  device.isSilent = true;
  await confirm();
  expect(device.written[1]).toEqual({ leaveStopSOC: 180 });
  expect([value('leaveStopSOC'), page().canConfirm, page().hasFailed]).toEqual(['18', false, true]);
});

test('as long as the device is silent after an unconfirmed write, the former value is written as well', async () => {
  const { device, page, value, change, confirm } = await open(charge, groupConfig.basicControll);
  await change('joinStopSOC', '25');
  device.refused = ['joinStopSOC'];
  device.isSilent = true;
  await confirm();
  await change('joinStopSOC', '20.0');
  expect(page()).toMatchObject({ edits: { joinStopSOC: '20.0' }, canConfirm: true });
  await act(async () => page().refresh());
  expect([value('joinStopSOC'), page().canConfirm]).toEqual(['20.0', true]);
  device.isSilent = false;
  await act(async () => page().reload());
  expect([value('joinStopSOC'), page().canConfirm]).toEqual(['20.0', false]);
});

test('a limit that the device holds but has not put into force can be sent again, also later', async () => {
  const sections = [{ options: ['overvoltageLimitValue'] }] as const;
  const { device, change, confirm } = await open({ safetySetting: 10, overvoltageLimitValue: '253.0' }, sections);
  await change('overvoltageLimitValue', '262');
  device.refused = ['safeParamsEnable'];
  await confirm();

  const later = await open(device.held, sections);
  expect(later.page()).toMatchObject({ edits: { overvoltageLimitValue: '262.0' }, canConfirm: true });
  await later.confirm();
  expect(later.device.written).toEqual([{ safeParamsEnable: 1, overvoltageLimitValue: 2620 }]);
  expect(later.page().edits).toEqual({});
});

test('what was changed before the page was left is there again, though nothing had been read meanwhile', async () => {
  const first = await open(charge, groupConfig.basicControll);
  await first.change('joinStopSOC', '25');
  const { changes } = first.page();
  const unread = renderHook(() =>
    useSettingsPage({
      source: { ...cloudSource(one), read: () => new Promise(() => {}) },
      sections: groupConfig.basicControll,
      changes,
    }),
  );
  const last = await open(charge, groupConfig.basicControll, { changes: unread.result.current.changes });
  expect(last.page()).toMatchObject({ edits: { joinStopSOC: '25' }, canConfirm: true });
});

test('what the device takes after the sheet was closed is no longer a change', async () => {
  const { page, value, change, confirm } = await open({ safetySetting: 10, overvoltageLimitValue: '253.0' }, [
    { options: ['overvoltageLimitValue'] },
  ]);
  await change('overvoltageLimitValue', '262');
  mockIsImpatient = true;
  await confirm();
  mockIsImpatient = false;
  expect(page().canConfirm).toBe(true);
  await act(async () => mockSendLate!());
  expect([value('overvoltageLimitValue'), page().canConfirm]).toEqual(['262.0', false]);
});

test('a change that a reading has settled or hidden does not come back with the next one', async () => {
  const { device, page, change } = await open(charge, groupConfig.basicControll);
  await change('joinStopSOC', '25');
  await change('leaveStopSOC', '18');
  const tell = async (values: DeviceValues) => {
    Object.assign(device.held, values);
    await act(async () => page().reload());
  };
  await tell({ joinStopSOC: '25.0', leaveSOCProtect: 0 });
  await tell({ joinStopSOC: '30.0', leaveSOCProtect: 1 });
  expect(page()).toMatchObject({ edits: {}, canConfirm: false });
});

test('what is typed wrongly cannot be sent, unless its row has gone', async () => {
  const { page, change } = await open(charge, groupConfig.basicControll);
  await change('leaveStopSOC', '25');
  await change('joinStopSOC', '95');
  expect(page().rowOf('joinStopSOC').message).toContain('[10.0, 90.0]');
  expect(page().canConfirm).toBe(false);
  await change('jointProtect', 0);
  expect(page()).toMatchObject({ canConfirm: true, edits: { jointProtect: 0, leaveStopSOC: '25' } });
});

test('the device at hand is read again once its connection stands again, and what was changed stays', async () => {
  const { state, access } = device(charge);
  const source = { ...cloudSource(one), ...access, isDirect: true } as const;
  const { result } = renderHook(() => useSettingsPage({ source, sections: groupConfig.basicControll }));
  await act(async () => {});
  await act(async () => result.current.rowOf('joinStopSOC').change('25'));
  state.held.leaveStopSOC = '18.0';
  // Until then nothing is sent: some pages would write back what the device held before.
  state.isSilent = true;
  await act(async () => emit('reconnect', true));
  expect(result.current).toMatchObject({ isValid: false, canConfirm: false });
  state.isSilent = false;
  await act(async () => emit('reconnect', true));
  expect(result.current.rowOf('leaveStopSOC').value).toBe('18.0');
  expect(result.current).toMatchObject({ edits: { joinStopSOC: '25' }, canConfirm: true });
});

test('another device has nothing of what was changed on the one before', async () => {
  const { page, value, change, show } = await open(charge, groupConfig.basicControll);
  await change('joinStopSOC', '25');
  await show(other);
  expect([value('joinStopSOC'), page().canConfirm]).toEqual(['20.0', false]);
});

test('the slave of a parallel system can change little, and what it cannot change blocks nothing', async () => {
  const read = { ...charge, deviceRole: 1, delay: '5', OffGridParallelAddress: '--' };
  const slaveCan = ['OffGridParallelAddress'] as const;
  const { page, change } = await open(read, groupConfig.featureControll, { slaveCan });
  expect(page().rowOf('delay')).toMatchObject({ isDisabled: true, message: undefined });
  expect([page().rowOf('OffGridParallelAddress').isDisabled, page().isValid]).toEqual([false, false]);
  await change('OffGridParallelAddress', '3');
  expect(page().canConfirm).toBe(true);
});

test.each([
  ['offline', false],
  ['readOnly', true],
] as const)('nothing can be changed while it is %s; only a stored report can be opened', async (access, isLocked) => {
  const { page } = await open(charge, groupConfig.basicControll, { access });
  expect(page().rowOf('autoTest').isDisabled).toBe(isLocked);
  expect([page().rowOf('jointProtect').isDisabled, page().canConfirm]).toEqual([true, false]);
});

test('changes that exclude each other are not sent', async () => {
  const { device, page, change, confirm } = await open({ Switch_14a: 0, DIPortSetting: 1 }, groupConfig.powerControll);
  await change('Switch_14a', 1);
  await confirm();
  expect([device.written, page().edits]).toEqual([[], { Switch_14a: 1 }]);
});

test('a page without a row for this device is empty', async () => {
  const { page } = await open({}, groupConfig.communication);
  expect(page()).toMatchObject({ state: 'empty', canConfirm: false });
});

test('ripple control is not switched on before each of its relays has a share of the power', async () => {
  const { device, page, change, confirm } = await open({ DIPortSetting: 0, RCRMode: 65535 }, groupConfig.powerControll);
  const edits = { RCRPercentDefault: '100', RCRPercentK1: '60', RCRPercentK2: '30', RCRPercentK3: '0' };
  const changes = Object.entries({ DIPortSetting: 2, RCRMode: 0, ...edits }) as [CloudSettingCode, number | string][];
  for (const [code, value] of changes) {
    await change(code, value);
    expect(page().canConfirm).toBe(false);
  }
  await change('RCRPercentK4', '0');
  await confirm();
  expect(device.written).toEqual([expect.objectContaining({ DIPortSetting: 2, RCRPercentK4: 0 })]);
  // Without it they matter no more.
  await change('RCRPercentK4', '');
  await change('DIPortSetting', 0);
  expect(page().canConfirm).toBe(true);
});
