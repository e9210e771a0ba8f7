export { DateTimePicker } from './DateTimePicker';
export { MultiPicker } from './MultiPicker';
export { Picker } from './Picker';
export { ScrollPicker } from './ScrollPicker';
