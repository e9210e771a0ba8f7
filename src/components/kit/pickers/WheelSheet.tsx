import { BottomSheet } from './BottomSheet';
import { WheelPanel, type WheelPanelProps } from './WheelPanel';
import { wheelLook } from './wheelLook';

interface WheelSheetProps extends WheelPanelProps {
  visible: boolean;
  onBackdropPress: () => void;
}

/** A sheet with wheels. The owner hides it. */
export const WheelSheet = ({ visible, onBackdropPress, look = wheelLook, ...panel }: WheelSheetProps) => (
  <BottomSheet visible={visible} onBackdropPress={onBackdropPress} color={look.sheetColor}>
    <WheelPanel look={look} {...panel} />
  </BottomSheet>
);
