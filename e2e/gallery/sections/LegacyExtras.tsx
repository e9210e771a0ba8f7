import { useState } from 'react';
import { Text, View } from 'react-native';
import { Accent } from '@/components/kit/accent';
import type { FilterChoiceV1, FilterGroupV1 } from '@/core/navigation/params/v1/records';
import { Layers } from '@/platform/layers';
import { accentV1 } from '@/v1/brand/accentV1';
import { themeV1 } from '@/v1/brand/themeV1';
import { validatorsV1 } from '@/v1/core/validatorsV1';
import { SearchInput } from '@/v1/filter/SearchInput';
import { Carousel } from '@/v1/kit/Carousel';
import { InputNumber } from '@/v1/kit/InputNumber';
import { TInput } from '@/v1/kit/TInput';
import SettingExportDemo from '@/v1/screens/develop/SettingExportDemo';
import St from '@/v1/screens/develop/St';
import TourGuideDemo from '@/v1/screens/develop/TourGuideDemo';
import { serials } from '../../visits/serials';
import { Example, Examples } from '../Examples';

const colors = [themeV1.batteryNodeColor, themeV1.loadNodeColor, themeV1.inputNodeColor];

const groups: FilterGroupV1[] = [
  {
    typeId: 'status',
    typeName: 'Status',
    type: 'checkbox',
    dataList: ['Normal', 'Abnormal', 'Offline'].map((name, id) => ({ id, name })),
  },
  {
    typeId: 'kind',
    typeName: 'Kind',
    type: 'radio',
    dataList: ['Inverter', 'Datalogger', 'Smart device'].map((name, id) => ({ id, name })),
  },
];

/** What no page of the legacy interface shows. */
export function LegacyInputs() {
  const [text, setText] = useState('Roof south');
  const [number, setNumber] = useState('0.1');
  const [search, setSearch] = useState('');
  const [choice, setChoice] = useState<FilterChoiceV1>({});
  return (
    <Accent value={accentV1}>
      <Examples>
        <Example title="SearchInput, Drawer">
          <SearchInput value={search} onChange={setSearch} groups={groups} choice={choice} onChoose={setChoice} />
          <Text>{JSON.stringify(choice)}</Text>
        </Example>
        <Example title="TInput">
          <TInput labelText="Name" isRequired value={text} onChange={setText} />
          <TInput labelText="Name" value={text} onChange={setText} errMessage="This name is taken" />
          <TInput type="password" placeholder="Password" value={text} onChange={setText} />
        </Example>
        <Example title="InputNumber">
          <InputNumber labelText="Price" value={number} step={0.2} suffix={<Text>EUR</Text>} onChange={setNumber} />
          <InputNumber labelText="Price" value={number} isShowStep={false} onChange={setNumber} />
        </Example>
        <Example title="Carousel">
          <Carousel height={160}>
            {colors.map((backgroundColor, place) => (
              <View key={backgroundColor} style={{ flex: 1, padding: 16, backgroundColor }}>
                <Text>{place + 1}</Text>
              </View>
            ))}
          </Carousel>
          <Carousel height={60}>{[<Text key="only">The only page</Text>]}</Carousel>
          <Carousel width="50%" height={60} showDot={false}>
            {['One of two', 'The other'].map((text) => (
              <Text key={text}>{text}</Text>
            ))}
          </Carousel>
        </Example>
      </Examples>
      <Layers />
    </Accent>
  );
}

const { range, rangeLength, contains, ...ofOneValue } = validatorsV1;

export function LegacyValidators() {
  const [text, setText] = useState('owner@plant.energy');
  const passed = Object.entries(ofOneValue).filter(([, isGood]) => (isGood as (value: string) => boolean)(text));
  return (
    <Accent value={accentV1}>
      <Examples>
        <TInput labelText="A value" value={text} onChange={setText} />
        <Text>{passed.map(([name]) => name).join(', ')}</Text>
      </Examples>
    </Accent>
  );
}

export const LegacyTour = () => (
  <Accent value={accentV1}>
    <TourGuideDemo />
    <Layers />
  </Accent>
);

export const LegacyPlatform = () => (
  <Accent value={accentV1}>
    <St />
  </Accent>
);

export const LegacyDocument = () => (
  <Accent value={accentV1}>
    <SettingExportDemo deviceSn={serials.hybrid} />
  </Accent>
);
