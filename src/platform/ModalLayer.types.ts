import type { ReactNode } from 'react';

export interface ModalLayerProps {
  visible: boolean;
  /** The phone's back key or Escape was pressed. */
  onBack: () => void;
  children: ReactNode;
}
