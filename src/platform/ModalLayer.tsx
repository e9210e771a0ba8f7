import { Modal } from 'react-native';
import { FadingLayer, useStays } from './FadingLayer';
import type { ModalLayerProps } from './ModalLayer.types';

/** Shows its content over the whole screen. */
export const ModalLayer = ({ visible, onBack, children }: ModalLayerProps) => (
  <Modal
    transparent
    statusBarTranslucent
    navigationBarTranslucent
    animationType="none"
    visible={useStays(visible)}
    onRequestClose={() => visible && onBack()}
  >
    <FadingLayer visible={visible}>{children}</FadingLayer>
  </Modal>
);
