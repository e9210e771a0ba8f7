// The parts that most pages are made of. Parts outside this list are imported from their own modules.

export { default as Timepicker } from 'dayjs';
export { Icon } from '@/components/icons/Icon';
export { WIcon } from '@/components/icons/WIcon';
export { showToast, Toast } from '@/core/toast/Toast';
export { BlockText } from './BlockText';
export { BottomPop } from './BottomPop';
export { BottomSheetPlus } from './BottomSheetPlus';
export { Button } from './Button';
export { Card } from './Card';
export { BvModal, ConfirmModal, RemindModal } from './dialogs/modalKit';
export { Empty } from './Empty';
export { KeyboardView } from './KeyboardView';
export { ListView } from './ListView';
export { Mask } from './Mask';
export { NumberFormatter } from './NumberFormatter';
export { DateTimePicker, Picker } from './pickers/pickerKit';
export { SinglePick } from './pickers/SinglePick';
export { RefreshView } from './RefreshView';
export { Search } from './Search';
export { Step } from './Step';
export { Switch } from './Switch';
export { TouchInput } from './TouchInput';
export { TouchRow } from './TouchRow';
export { TouchSelect } from './TouchSelect';
export { TouchText } from './TouchText';
export { TouchView } from './TouchView';
