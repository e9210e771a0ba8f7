export { default as DateTimePicker } from './DateTimePicker';
export { default as MultiPicker } from './MultiPicker';
export { default as Picker } from './Picker';
export { default as ScrollPicker } from './ScrollPicker';
