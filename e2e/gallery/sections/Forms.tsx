import { NavigationContainer } from '@react-navigation/native';
import { createStackNavigator } from '@react-navigation/stack';
import { useState } from 'react';
import { Text, View } from 'react-native';
import { DateField } from '@/components/forms/DateField';
import type { FormFieldOption, FormRecord } from '@/components/forms/formFieldOption';
import { MessagePressable } from '@/components/forms/MessagePressable';
import { OptionsForm } from '@/components/forms/OptionsForm';
import { PopupSelect } from '@/components/forms/PopupSelect';
import type { PopupOption } from '@/components/forms/popupOptions';
import { Button, Card, TouchRow } from '@/components/kit/commonComponents';
import { isValidkWhPrice } from '@/core/format/inputValidators';
import { useI18nFormat } from '@/core/i18n/useI18nFormat';
import { useResult } from '@/core/navigation/answers';
import { navigationRef } from '@/core/navigation/rootNavigation';
import { DeviceListDrawer } from '@/screens/direct/develop/DeviceListDrawer';
import { serials } from '../../visits/serials';
import { Example, Examples } from '../Examples';

const filled: FormRecord = {
  name: 'Sonnenhof',
  password: 'Sunny-day1',
  contact: 'Anna Berg',
  price: 0.2875,
  capacity: '12.5',
  limited: true,
  start: '08:30',
  built: '2024-05-20',
  mode: 0,
  region: { text: 'Germany', value: 'de' },
};

/** A field of every type. */
function useFields(): FormFieldOption[] {
  const { t } = useI18nFormat();
  const fields: FormFieldOption[] = [
    { key: 'name', title: t('overView.siteName'), isRequired: true },
    { key: 'password', title: t('login.password'), type: 'password' },
    { key: 'contact', title: t('orgDetail.contact'), type: 'textUncontrolled', placeholder: t('base.pleaseEnter') },
    {
      key: 'price',
      title: t('overView.kWhPrice'),
      message: t('overView.kWhPriceTips'),
      type: 'inputNumber',
      isRequired: true,
      suffix: '€/kWh',
      verify: (price) => price && isValidkWhPrice(price, t('overView.kWhPriceMaxRule')),
    },
    {
      key: 'capacity',
      title: t('overView.assemblyTotalCapacity'),
      type: 'inputNumber',
      suffix: 'kWp',
      canCopy: true,
    },
    { key: 'limited', title: t('AIMode.importLimit'), type: 'switch' },
    {
      key: 'built',
      title: t('overView.gridConnectDate'),
      type: 'date',
      formatTime: 'DD.MM.YYYY',
      valueFormat: 'DD.MM.YYYY',
    },
    { key: 'start', title: t('starttime'), type: 'time', detailType: 'specificTime' },
    {
      key: 'mode',
      title: t('inverter.workMode'),
      type: 'pick',
      isRequired: true,
      placeholder: t('base.pleaseSelect'),
      options: [
        { value: 0, text: t('directConnection.quickSetting.generalMode') },
        { value: 1, text: t('directConnection.quickSetting.economicMode') },
      ],
    },
    { key: 'region', title: t('overView.country'), type: 'region', isRequired: true },
    { key: 'picture', title: t('overView.sitePicture'), type: 'image' },
    { key: 'advanced', title: t('setting.help'), type: 'button' },
  ];
  return fields.map((field) => ({ isShown: true, ...field }));
}

interface SampleFormProps extends Partial<Parameters<typeof OptionsForm>[0]> {
  start?: FormRecord;
}

/** Shows the record that it hands over. */
function SampleForm({ start = {}, ...form }: SampleFormProps) {
  const options = useFields();
  const [value, setValue] = useState(start);
  const [confirmed, setConfirmed] = useState<FormRecord>();
  return (
    <OptionsForm
      options={options}
      value={value}
      onChange={setValue}
      onConfirm={setConfirmed}
      after={<Text testID="record">{confirmed && JSON.stringify(confirmed)}</Text>}
      {...form}
    />
  );
}

const found = [serials.hybrid, serials.arcFault].map((key) => ({ key, header: key }));

/** Fields and boxes that pages use without a form. */
function Singles() {
  const { t } = useI18nFormat();
  const [date, setDate] = useState('2024-05-20');
  const [chosen, setChosen] = useState([{ key: 'pv', header: 'PV' }]);
  const [devices, setDevices] = useState<PopupOption[]>([]);
  const [device, setDevice] = useState<PopupOption>();
  const series = ['pv', 'battery', 'meter', 'load'].map((key) => ({ key, header: key, unit: 'kW' }));
  return (
    <Examples>
      <Example title="DateField">
        <Card contentStyle={{ paddingVertical: 0 }}>
          <DateField value={date} onChange={setDate} format="DD.MM.YYYY" />
        </Card>
      </Example>
      <Example title="PopupSelect">
        <PopupSelect title={t('paramsSelect.title')} options={series} value={chosen} minCount={1} onChange={setChosen}>
          <Text>{chosen.map(({ header }) => header).join(', ')}</Text>
        </PopupSelect>
      </Example>
      <Example title="DeviceListDrawer">
        <DeviceListDrawer
          options={devices}
          value={device}
          onSearch={() => setDevices(devices.length ? [] : found)}
          onChange={([next]) => setDevice(next)}
        >
          <Text>{device?.header ?? t('login.deviceList')}</Text>
        </DeviceListDrawer>
      </Example>
      <Example title="MessagePressable">
        <MessagePressable message={t('overView.deleteStationConfirm')} textAlign="center">
          <Text>{t('overView.deleteStation')}</Text>
        </MessagePressable>
      </Example>
    </Examples>
  );
}

const samples = {
  add: () => <SampleForm onDelete={() => {}} />,
  edit: () => <SampleForm mode="edit" start={filled} title="OptionsForm" verifyed />,
  view: () => <SampleForm mode="view" start={filled} />,
  compact: () => <SampleForm start={filled} itemLayout="compact" layout="full-page" />,
  disabled: () => <SampleForm start={filled} disabled />,
  single: () => <Singles />,
};

function FormPages() {
  const [shown, setShown] = useState<keyof typeof samples>('add');
  const Sample = samples[shown];
  return (
    <>
      <View style={{ flexDirection: 'row', justifyContent: 'space-around' }}>
        {(Object.keys(samples) as (keyof typeof samples)[]).map((name) => (
          <Button key={name} title={name} isBorder={name !== shown} height={32} onPress={() => setShown(name)} />
        ))}
      </View>
      <Sample key={shown} />
    </>
  );
}

const countries = [
  { text: 'Germany', value: 'de' },
  { text: 'Poland', value: 'pl' },
];

/** Stands for the page on which a country is chosen. */
function Countries() {
  const give = useResult();
  return (
    <View>
      {countries.map((country) => (
        <TouchRow key={country.value} title={country.text} onPress={() => give(country)} borderBottom />
      ))}
    </View>
  );
}

const Stack = createStackNavigator();

export const Forms = () => (
  <NavigationContainer ref={navigationRef} documentTitle={{ enabled: false }}>
    <Stack.Navigator screenOptions={{ headerShown: false, cardStyle: { flex: 1 } }}>
      <Stack.Screen name="forms" component={FormPages} />
      <Stack.Screen name="/common/region" component={Countries} />
    </Stack.Navigator>
  </NavigationContainer>
);
