export { BvModal } from './BvModal';
export { ConfirmModal } from './ConfirmModal';
export { RemindModal } from './RemindModal';
