import { useState } from 'react';
import { Text, View } from 'react-native';
import { Button } from '@/components/kit/Button';
import { DateTimePicker, MultiPicker, Picker, ScrollPicker } from '@/components/kit/pickers/pickerKit';
import { SinglePick } from '@/components/kit/pickers/SinglePick';
import { TimeWheel } from '@/components/kit/pickers/TimeWheel';
import { useI18nFormat } from '@/core/i18n/useI18nFormat';
import type { TextKey } from '@/i18n/dictionary';
import { BatteryChoice } from '@/screens/direct/parameters/BatterySelect';
import { Example, Examples } from '../Examples';

const names = [
  'DateTimePicker',
  'DateTimePicker, YYYY-MM-DD with limits',
  'DateTimePicker, HH:mm',
  'Picker',
  'Picker with title, descriptions',
  'Picker, 60 rows',
  'MultiPicker',
  'ScrollPicker',
  'SinglePick',
] as const;

const hours = Array.from({ length: 24 }, (_, i) => `${i + 1} h`);

export function Pickers() {
  const { t } = useI18nFormat();
  const [open, setOpen] = useState<(typeof names)[number]>();
  const [result, setResult] = useState('');
  const [hour, setHour] = useState(3);
  const [time, setTime] = useState({ hours: 8, minutes: 30 });

  const close = () => setOpen(undefined);
  const show = (picked: unknown) => setResult(JSON.stringify(picked));
  const dates = { confirm: show, onBackdropPress: close };
  const modes = [
    {
      id: 1,
      name: 'directConnection.quickSetting.generalMode',
      desc: 'directConnection.quickSetting.generalModeDesc',
    },
    {
      id: 2,
      name: 'directConnection.quickSetting.economicMode',
      desc: 'directConnection.quickSetting.economicModeDesc',
    },
    { id: 3, name: '9600' },
  ];

  return (
    <Examples>
      <Text role="status">{result}</Text>
      {names.map((name) => (
        <Button key={name} title={name} isBorder onPress={() => setOpen(name)} />
      ))}
      <Example title="TimeWheel">
        <TimeWheel
          label={t('directConnection.quickSetting.startTime')}
          {...time}
          onChange={(next) => {
            setTime(next);
            show(next);
          }}
        />
      </Example>
      <Example title="BatteryChoice">
        <View style={{ height: 320 }}>
          <BatteryChoice value={[655360]} onChange={show} />
        </View>
      </Example>

      <DateTimePicker visible={open === 'DateTimePicker'} {...dates} />
      <DateTimePicker
        visible={open === 'DateTimePicker, YYYY-MM-DD with limits'}
        format="YYYY-MM-DD"
        defaultTime="2026-03-31"
        minDate="2024-11-20"
        maxDate="2026-05-10"
        {...dates}
      />
      <DateTimePicker visible={open === 'DateTimePicker, HH:mm'} format="HH:mm" {...dates} />
      <Picker visible={open === 'Picker'} columns={['A', 'B', 'C']} defaultIndex={-1} {...dates} />
      <Picker
        visible={open === 'Picker with title, descriptions'}
        title={t('inverter.workMode')}
        columns={modes}
        itemHeight={73}
        {...dates}
      />
      <Picker
        visible={open === 'Picker, 60 rows'}
        columns={[...hours, ...hours, ...hours]}
        defaultIndex={40}
        {...dates}
      />
      <MultiPicker
        visible={open === 'MultiPicker'}
        columns={[modes.map(({ id }) => ({ id, name: `${id} kW`, desc: id === 2 ? 'desc' : undefined })), hours]}
        defaultIndex={[1, 5]}
        {...dates}
      />
      <ScrollPicker
        visible={open === 'ScrollPicker'}
        options={hours}
        index={hour}
        onChange={(row) => {
          setHour(row);
          show(row);
          close();
        }}
        onCancel={close}
      />
      <SinglePick
        visible={open === 'SinglePick'}
        title={t('inverter.workMode')}
        options={modes.map(({ id, name, desc }) => ({ key: id, header: t(name as TextKey), desc }))}
        value={{ key: 2 }}
        handleSelect={(option) => {
          show(option);
          close();
        }}
        onClose={close}
      />
    </Examples>
  );
}
