import type { ComponentType } from 'react';
import { ButtonField } from './ButtonField';
import { DateTimeField } from './DateTimeField';
import type { FieldProps, FieldType, FormFieldOption, FormRecord } from './formFieldOption';
import { ImageField } from './ImageField';
import { NumberField } from './NumberField';
import { PageLinkField } from './PageLinkField';
import { PickField } from './PickField';
import { SwitchField } from './SwitchField';
import { TextField } from './TextField';
import { UncontrolledTextField } from './UncontrolledTextField';

const widgets = {
  text: TextField,
  password: TextField,
  textUncontrolled: UncontrolledTextField,
  inputNumber: NumberField,
  switch: SwitchField,
  button: ButtonField,
  image: ImageField,
  date: DateTimeField,
  time: DateTimeField,
  pick: PickField,
  'customize-pick': PickField,
  address: PageLinkField,
  AIModeRegionOrTimeZone: PageLinkField,
  battery: PageLinkField,
  currency: PageLinkField,
  jurisdiction: PageLinkField,
  organize: PageLinkField,
  page: PageLinkField,
  profitSet: PageLinkField,
  region: PageLinkField,
  safety: PageLinkField,
  'time-zone': PageLinkField,
  wifiList: PageLinkField,
  'work-model': PageLinkField,
} satisfies Record<FieldType, ComponentType<never>>;

type FromForm = 'mode' | 'layout' | 'isLast' | 'disabled' | 'blurFlag' | 'error' | 'onChange' | 'onLayout';

interface FieldItemProps extends Pick<FieldProps, FromForm> {
  option: FormFieldOption;
  record: FormRecord;
}

/** What a field shows of a stored value; records carry a text for it. */
function shownValue(stored: unknown): unknown {
  const isRecord = typeof stored === 'object' && stored !== null && !Array.isArray(stored);
  return isRecord ? (stored as { text?: unknown }).text : stored;
}

/** The field of a form that fits the option's type. */
export function FieldItem({ option, record, mode, layout, ...fromForm }: FieldItemProps) {
  const { key, isShown: _, ...properties } = option;
  const Widget = widgets[option.type ?? 'text'] as ComponentType<FieldProps>;
  const stored = record[key];
  return (
    <Widget
      fieldName={key}
      topValue={record}
      mode={mode}
      value={shownValue(stored)}
      rowValue={stored}
      layout={layout}
      // A form that only shows its record has nothing to choose or to switch.
      readOnly={mode === 'view' && option.type !== 'button'}
      showRequired={mode !== 'view'}
      {...properties}
      {...fromForm}
    />
  );
}
