import { NavigationContainer } from '@react-navigation/native';
import { createStackNavigator } from '@react-navigation/stack';
import { useState } from 'react';
import { View } from 'react-native';
import { Button } from '@/components/kit/Button';
import { Card } from '@/components/kit/Card';
import { TouchRow } from '@/components/kit/TouchRow';
import { DatePickerCommand } from '@/components/settings/DatePickerCommand';
import { OptionCards } from '@/components/settings/OptionCards';
import { PairCommand } from '@/components/settings/PairCommand';
import { SettingCommand } from '@/components/settings/SettingCommand';
import { TextCommand } from '@/components/settings/TextCommand';
import { TimeGroupList } from '@/components/settings/TimeGroupList';
import { useSendSheet } from '@/components/settings/useSendSheet';
import type { SettingRow } from '@/components/settings/useSettingsPage';
import { useI18nFormat } from '@/core/i18n/useI18nFormat';
import { useResult } from '@/core/navigation/answers';
import { navigationRef } from '@/core/navigation/rootNavigation';
import type { DeviceValues } from '@/device/capabilities/DeviceValues';
import { cloudSettingContext } from '@/device/cloudSettings/cloudSettingContext';
import { networkSettings } from '@/device/directSettings/networkSettings';
import { checkSetting } from '@/device/settings/checkSetting';
import { type CloudSettingCode, settingMap } from '@/device/settings/settingMap';
import { settingMessageText } from '@/device/settings/settingMessageText';
import type { CurrentValue, SettingDefinition } from '@/device/settings/settingTypes';
import { getWorkModeList } from '@/device/settings/table/settingOptionLists';
import { startTime } from '@/device/settings/timeGroupForm';
import type { TimeGroup } from '@/device/settings/timeGroups';
import { Example, Examples } from '../Examples';

const sn = 'A110240001740056';

const read: DeviceValues = {
  undervoltageLimitValue: '184.0',
  DieselStartSOC: '30.0',
  DieselStopSOC: '80.0',
  RCRMode: 0,
  RCRPercentDefault: 100,
  RCRPercentK1: 60,
  RCRPercentK2: 30,
  RCRPercentK3: 0,
  RCRPercentK4: 101,
  MPPTScanning: 1,
  MPPTConnection: 0,
  quickSwitch: 0,
  HardwareVersion1: 0,
  HardwareVersion2: 0,
  controlModel: 1,
  DieselControlModel: 2,
  workMode: 257,
  safetySetting: 4,
};

/** Rows over values that stand for those of a device. */
function useExampleRows() {
  const [edited, setEdited] = useState<DeviceValues>({});
  const context = cloudSettingContext({ sn, values: read, edited, ratedPower: 10 });

  const rowFor = (code: string, setting: SettingDefinition, isDisabled = false): SettingRow => {
    const value = context.current(code as CloudSettingCode);
    const message = value === undefined ? undefined : checkSetting(setting, String(value), context);
    return {
      code: code as CloudSettingCode,
      setting,
      context,
      contextNow: () => context,
      value,
      message: message && settingMessageText(message),
      isDisabled,
      change: (next: CurrentValue) => setEdited((before) => ({ ...before, [code]: next })),
      reload: () => {},
    };
  };
  return { rowFor, rowOf: (code: CloudSettingCode) => rowFor(code, settingMap[code]) };
}

function Rows() {
  const { rowFor, rowOf } = useExampleRows();
  const required = <Setting extends SettingDefinition>(setting: Setting) => ({ ...setting, isRequired: true }) as const;
  const disabled = (code: CloudSettingCode) => rowFor(code, settingMap[code], true);

  return (
    <Examples>
      <Example title="Numbers: read, wrong, empty, with help, disabled">
        <Card contentStyle={{ paddingVertical: 0 }}>
          <SettingCommand code="undervoltageLimitValue" rowOf={rowOf} />
          <SettingCommand code="upPowerPct" rowOf={rowOf} />
          <SettingCommand code="powerFromGrid" rowOf={rowOf} />
          <SettingCommand code="overvoltageProtectionTime" rowOf={rowOf} />
          <SettingCommand code="undervoltageLimitValue" rowOf={disabled} />
          <PairCommand rows={[rowOf('DieselStartSOC'), rowOf('DieselStopSOC')]} isLast />
        </Card>
      </Example>
      <Example title="Choices, switches, links">
        <Card contentStyle={{ paddingVertical: 0 }}>
          <SettingCommand code="DieselControlModel" rowOf={rowOf} />
          <SettingCommand code="LoadControlMode" rowOf={rowOf} />
          <SettingCommand code="DieselControlModel" rowOf={disabled} />
          <SettingCommand code="quickSwitch" rowOf={rowOf} />
          <SettingCommand code="MPPTScanning" rowOf={rowOf} />
          <SettingCommand code="quickSwitch" rowOf={disabled} />
          <SettingCommand code="safetySetting" rowOf={rowOf} />
          <SettingCommand code="workMode" rowOf={rowOf} />
          <SettingCommand code="chargeManager" rowOf={rowOf} />
          <SettingCommand code="autoTest" rowOf={rowOf} />
          <SettingCommand code="toUManager" rowOf={rowOf} isLast />
        </Card>
      </Example>
      <Example title="Ripple control">
        <Card contentStyle={{ paddingVertical: 0 }}>
          <SettingCommand code="RCRMode" rowOf={rowOf} isLast />
        </Card>
      </Example>
      <Example title="Times and texts, required">
        <Card contentStyle={{ paddingVertical: 0 }}>
          <DatePickerCommand row={rowFor('startTime1', startTime)} />
          <TextCommand row={rowFor('wifiPassword', required(networkSettings.wifiPassword))} />
          <TextCommand row={rowFor('IP', required(networkSettings.IP))} isLast />
        </Card>
      </Example>
    </Examples>
  );
}

/** Stands for the page on which a value is chosen. */
function Choice() {
  const give = useResult();
  return <TouchRow title="258" onPress={() => give({ value: 258 })} />;
}

const Stack = createStackNavigator();

const chargeTimes: TimeGroup[] = [1, 2, 3].map((number) => ({
  number,
  isOn: number === 1,
  wasOn: number === 1,
  startTime: number === 3 ? '--:--' : `0${number * 3}:00`,
  endTime: number === 3 ? '--:--' : `0${number * 3 + 2}:30`,
  others: {},
}));

function Times() {
  const { t } = useI18nFormat();
  const [value, setValue] = useState(chargeTimes);
  const groups = {
    ...({ state: 'value', value, read: {}, hasFailed: false, isAsking: false, sheet: null } as const),
    reload: async () => {},
    refresh: async () => {},
    confirm: async () => {},
    isChanged: value !== chargeTimes,
    toggle: ({ number }: TimeGroup) =>
      setValue(value.map((group) => (group.number === number ? { ...group, isOn: !group.isOn } : group))),
  };
  const kind = `${t('directConnection.params.charge')}: ${t('directConnection.chargeManager.PVchargingPriority')}`;
  const limit = `${t('directConnection.chargeManager.powerLimit')} 50%`;
  return <TimeGroupList groups={groups} onOpen={() => {}} describe={() => `${kind} | ${limit}`} />;
}

const inStack = (Page: () => React.JSX.Element) => () => (
  <NavigationContainer ref={navigationRef} documentTitle={{ enabled: false }}>
    <Stack.Navigator screenOptions={{ headerShown: false, cardStyle: { flex: 1 } }}>
      <Stack.Screen name="page" component={Page} />
      <Stack.Screen name="/screens/paramsController/workModel" component={Choice} />
    </Stack.Navigator>
  </NavigationContainer>
);

export const SettingTimes = inStack(Times);
export const SettingRows = inStack(Rows);

export function SettingSheets() {
  const { t } = useI18nFormat();
  const { send, sheet } = useSendSheet(sn);
  const [mode, setMode] = useState<number>(257);
  const title = t('directConnection.basicParams.schedule');
  const lines = [
    {
      code: 'undervoltageLimitValue',
      title: t('directConnection.ProtectionParameters.undervoltageLimitValue'),
      value: '184.0 V',
    },
    { code: 'workMode', title: t('inverter.workMode'), value: t('directConnection.quickSetting.economicMode') },
    {
      code: 'quickSwitch',
      title: t('directConnection.inverterRoleSetting.quickSwitch'),
      value: t('paramsSetting.switchOn'),
    },
    { code: 'AFCIClear', title: t('afci.clear') },
  ];
  const sendFor = (milliseconds: number, failed: string[]) =>
    send(lines, () => new Promise((resolve) => setTimeout(() => resolve({ failed }), milliseconds)));

  return (
    <Examples>
      <Example title="Send sheet: all done, two failed, under way">
        <View style={{ gap: 12 }}>
          <Button title={`${title} 1`} onPress={() => void sendFor(500, [])} />
          <Button title={`${title} 2`} onPress={() => void sendFor(500, ['workMode', 'quickSwitch'])} />
          <Button title={`${title} 3`} onPress={() => void sendFor(600_000, [])} />
        </View>
        {sheet}
      </Example>
      <Example title="OptionCards">
        <OptionCards options={getWorkModeList(sn, { arm: 5, dsp: 3 })} value={mode} onChoose={setMode} />
      </Example>
    </Examples>
  );
}
