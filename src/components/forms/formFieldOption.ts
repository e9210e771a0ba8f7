import type { ReactNode } from 'react';
import type {
  ImageSourcePropType,
  KeyboardTypeOptions,
  LayoutChangeEvent,
  StyleProp,
  TextInputProps,
  TextStyle,
} from 'react-native';

// biome-ignore lint/suspicious/noExplicitAny: each type of field holds values of its own kind
export type FieldValue = any;

/** The values of a form by the keys of its fields. */
export type FormRecord = Record<string, FieldValue>;

/** The texts under the fields, by key. */
export type FormErrors = Record<string, string>;

/** What is wrong with a value; nothing, empty or false when it is good. */
export type Verdict = string | false | null | undefined;

/** Fields that are filled on a page of their own. */
export type PageLinkType =
  | 'address'
  | 'AIModeRegionOrTimeZone'
  | 'battery'
  | 'currency'
  | 'jurisdiction'
  | 'organize'
  | 'page'
  | 'profitSet'
  | 'region'
  | 'safety'
  | 'time-zone'
  | 'wifiList'
  | 'work-model';

export type FieldType =
  | 'text'
  | 'password'
  | 'textUncontrolled'
  | 'inputNumber'
  | 'switch'
  | 'button'
  | 'image'
  | 'date'
  | 'time'
  | 'pick'
  | 'customize-pick'
  | PageLinkType;

/** Shown at the right end of a field, always or only while the field is typed in. */
export type FieldSuffix = ReactNode | { focusShow: boolean; content: ReactNode };

export interface PickOption {
  value?: FieldValue;
  text?: string;
  desc?: string;
  /** In place of value and text, as the option list has them. */
  key?: string | number;
  header?: string;
  /** Cannot be chosen, but is shown where it is the value. */
  hidden?: boolean;
}

/** One field of an `OptionsForm`; `Key` are the names that there may be. */
export interface FormFieldOption<Key extends string = string> {
  /** The field's name in the form's record. */
  key: Key;
  /** Already translated. */
  title?: string;
  /** A text field when missing. */
  type?: FieldType;
  /** Only a shown field is drawn and checked. */
  isShown?: boolean;
  isRequired?: boolean;
  verify?: (value: FieldValue) => Verdict;
  disabled?: boolean;
  readOnly?: boolean;
  /** "compact" puts title and value on one line, "setting" is for the parameters of devices. */
  layout?: string;
  /** Whether a required field has its star. */
  showRequired?: boolean;
  /** Width kept free for the star. */
  requiredWidth?: number;
  /** Help behind an icon beside the title. */
  message?: ReactNode;
  messageTitle?: string;
  /** Opens the help when it is more than a message. */
  onHelp?: () => void;
  textAlign?: 'left' | 'center' | 'right';
  placeholder?: string;
  suffix?: FieldSuffix;

  // Fields to type in
  suffixStyle?: StyleProp<TextStyle>;
  keyboardType?: KeyboardTypeOptions;
  autoCapitalize?: TextInputProps['autoCapitalize'];
  canCopy?: boolean;
  /** Enter, or the key of the phone's keyboard that ends the typing. */
  onSubmitEditing?: () => void;
  showTitle?: boolean;
  /** Of text fields `alwaysShowText`; of pick fields whatever the option list takes. */
  config?: Record<string, unknown>;

  // Pictures
  imageDefault?: ImageSourcePropType;

  // Dates and times
  /** Which parts are chosen, and in which order. */
  formatTime?: string;
  /** How the value is written; as it is stored when missing. */
  valueFormat?: string;
  minDate?: string;
  /** Of times always "specificTime". */
  detailType?: string;

  // Choices
  options?: readonly PickOption[];
  showPleaseSelect?: boolean;

  // Fields and buttons that open a page
  route?: string;
  extraParams?: object;
  displayText?: string;
  placeholderAndSuffix?: ReactNode;
  params?: object;
  onClick?: () => void;
  buttonStyle?: { text?: StyleProp<TextStyle> };
}

/** What a field takes: the properties of its option, and what its form or page adds. */
export interface FieldProps extends Omit<FormFieldOption, 'key' | 'isShown'> {
  fieldName?: string;
  /** The whole record of the form. */
  topValue?: FormRecord;
  mode?: 'add' | 'edit' | 'view';
  /** What the field shows. */
  value?: FieldValue;
  /** What is stored: the same, or a record with the shown text. */
  rowValue?: FieldValue;
  isLast?: boolean;
  /** A change of it takes the focus from the field. */
  blurFlag?: boolean;
  error?: Verdict;
  onChange?: (value: FieldValue, message?: Verdict) => void;
  onLayout?: (event: LayoutChangeEvent) => void;
}
