import { View } from 'react-native';
import { CustomIcon } from '@/components/icons/CustomIcon';
import { myStyleSheet } from '@/core/style/myStyleSheet';
import { ink } from '@/theme/ink';
import { runModes } from './chargeStatus';

interface ChargeModeIconProps {
  /** A run mode as the registers have it. */
  mode?: number;
  size?: number;
  disabled?: boolean;
}

/** The sign of a charging mode on a disc; nothing where no mode is set. */
export function ChargeModeIcon({ mode = 0, size = 36, disabled = false }: ChargeModeIconProps) {
  if (!(mode > 0)) return null;
  const isGreen = mode === runModes.GREEN_CHARGE;
  const [color, ground] = isGreen ? [ink.green, ink.greenGround] : [ink.fast, ink.fastGround];
  return (
    <View
      style={[
        styles.disc,
        { width: size, height: size, borderRadius: size / 2, backgroundColor: disabled ? ink.disabled : ground },
      ]}
    >
      <CustomIcon
        name={isGreen ? 'icon_app_EVgreen_24' : 'icon_app_EVfast_24'}
        size={size === 36 ? 24 : 10}
        color={disabled ? ink.paper : color}
      />
    </View>
  );
}

const styles = myStyleSheet.create({ disc: { alignItems: 'center', justifyContent: 'center' } });
