import { FullWindowOverlay } from 'react-native-screens';
import { FadingLayer, useStays } from './FadingLayer';
import type { ModalLayerProps } from './ModalLayer.types';

/**
 * Shows its content over the whole screen. React Native's own Modal will not do: iOS opens none while another one is
 * open or closing, so that a notice that follows on a sheet would never be seen.
 */
export function ModalLayer({ visible, children }: ModalLayerProps) {
  if (!useStays(visible)) return null;
  return (
    <FullWindowOverlay>
      <FadingLayer visible={visible}>{children}</FadingLayer>
    </FullWindowOverlay>
  );
}
