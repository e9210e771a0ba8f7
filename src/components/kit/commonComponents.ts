// The parts that most pages are made of. Parts outside this list are imported from their own modules.

export { default as Timepicker } from 'dayjs';
export { Icon } from '@/components/icons/Icon';
export { WIcon } from '@/components/icons/WIcon';
export { showToast, Toast } from '@/core/toast/Toast';
export { BlockText } from './BlockText';
export { default as BottomPop } from './BottomPop';
export { BottomSheetPlus } from './BottomSheetPlus';
export { Button } from './Button';
export { default as Card } from './Card';
export { BvModal, ConfirmModal, RemindModal } from './dialogs/modalKit';
export { default as Empty } from './Empty';
export { default as KeyboardView } from './KeyboardView';
export { default as ListView } from './ListView';
export { default as Mask } from './Mask';
export { default as NumberFormatter } from './NumberFormatter';
export { DateTimePicker, Picker } from './pickers/pickerKit';
export { default as SinglePick } from './pickers/SinglePick';
export { default as RefreshView } from './RefreshView';
export { default as Search } from './Search';
export { default as Step } from './Step';
export { default as Switch } from './Switch';
export { TouchInput } from './TouchInput';
export { TouchRow } from './TouchRow';
export { TouchSelect } from './TouchSelect';
export { TouchText } from './TouchText';
export { TouchView } from './TouchView';
