import { type Fetched, useFetched } from '@/core/fetch/useFetched';
import { i18nFormat } from '@/core/i18n/i18nCore';
import type { DeviceRecordV1 } from '@/core/navigation/params/v1/records';
import { caseReducer } from '@/core/store/slices/controllerSlice';
import { type StoreState, store, useStore } from '@/core/store/store';
import { getSettingConfig } from '../api/deviceSetting';
import type { ParameterSettingMap, SettingConfigItem } from './types';

type Device = Pick<DeviceRecordV1, 'deviceSn' | 'deviceType'>;

/** A catalogue serves one device, role and language. */
const keyOf = ({ commonV1: { userInfo, locale } }: StoreState, sn: string) => [sn, userInfo.roleType, locale].join();

const heldFor = (state: StoreState, sn: string) =>
  state.controller.parameterSettingSN === keyOf(state, sn)
    ? (state.controller.parameterSettingMap as ParameterSettingMap)
    : undefined;

/** The way to the page of the auto test, which no server lists. */
const autoTest = (): SettingConfigItem => ({
  settingCode: 'autoTest',
  settingName: i18nFormat('autoTest'),
  settingValueType: 'custom',
  forwardUrl: '/pages/controller/autoTest',
  settable: true,
});

/** How many inverters a smart device can be told of, by its type. */
const mostInverters = (deviceType?: number) => (deviceType === 5 ? 30 : 90);

/** What the server tells, with what the client adds and knows better. */
export function completed(
  { settingMap = {}, navMap = {}, ...others }: ParameterSettingMap,
  { deviceType }: Device,
): ParameterSettingMap {
  const { invertercount } = settingMap;
  const max = mostInverters(deviceType);
  const settingValueRule = JSON.stringify({ min: 0, max, presion: 1, desc: `[0.0-${max}.0]` });
  const grid = navMap.GridParameters?.flatMap((code, index, codes) =>
    code === 'safetycountry' && codes.indexOf(code) === index ? [code, 'autoTest'] : [code],
  );
  return {
    ...others,
    settingMap: {
      ...settingMap,
      autoTest: autoTest(),
      ...(invertercount && { invertercount: { ...invertercount, settingValueRule } }),
    },
    navMap: { ...navMap, ...(grid && { GridParameters: grid }) },
  };
}

async function load(device: Device, signal: AbortSignal): Promise<void> {
  const key = keyOf(store.getState(), device.deviceSn);
  const { roleType } = store.getState().commonV1.userInfo;
  const catalogue = await getSettingConfig({ deviceSn: device.deviceSn, roleType });
  if (signal.aborted) return;
  const parameterSettingMap = completed(catalogue ?? {}, device);
  store.dispatch(caseReducer.updateState({ parameterSettingMap, parameterSettingSN: key }));
}

/**
 * The settings that the server offers for a device. Pages share one catalogue: of another device they get nothing until
 * theirs has been asked for again. `isFresh` asks each time the page comes to the front.
 */
export function useCatalogue(device: Device, { isFresh = false } = {}): Fetched<ParameterSettingMap> {
  const { deviceSn } = device;
  const value = useStore((state) => heldFor(state, deviceSn));
  const key = useStore((state) => keyOf(state, deviceSn));
  const asked = useFetched(key, async (signal) => {
    if (isFresh || !heldFor(store.getState(), deviceSn)) await load(device, signal);
    return true;
  });
  const state = value ? 'value' : asked.hasFailed ? 'problem' : 'loading';
  return { ...asked, value, state };
}
