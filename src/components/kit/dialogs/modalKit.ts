export { default as BvModal } from './BvModal';
export { default as ConfirmModal } from './ConfirmModal';
export { default as RemindModal } from './RemindModal';
