import { Modal, Platform } from 'react-native';
import { useBackKey } from './backKey';
import { FadingLayer, useStays } from './FadingLayer';
import type { ModalLayerProps } from './ModalLayer.types';

/** Shows its content over the whole screen. */
export function ModalLayer({ visible, onBack, children }: ModalLayerProps) {
  const isWeb = Platform.OS === 'web';
  // In a browser the layer must hold the key itself, or the page beneath would take it as well.
  useBackKey(onBack, visible && isWeb);
  return (
    <Modal
      transparent
      statusBarTranslucent
      navigationBarTranslucent
      animationType="none"
      visible={useStays(visible)}
      onRequestClose={isWeb ? undefined : () => visible && onBack()}
    >
      <FadingLayer visible={visible}>{children}</FadingLayer>
    </Modal>
  );
}
