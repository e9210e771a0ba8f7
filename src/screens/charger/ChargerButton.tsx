import { Button } from '@/components/kit/Button';
import { myStyleSheet } from '@/core/style/myStyleSheet';
import appTheme from '@/theme/appTheme';
import { useIsReader } from './useIsReader';

interface ChargerButtonProps {
  title: string;
  disabled: boolean;
  onPress: () => void;
}

/** Gives a charger an order, unless the user may only look. */
export function ChargerButton({ disabled, ...props }: ChargerButtonProps) {
  const isReader = useIsReader();
  return (
    <Button
      {...props}
      disabled={disabled || isReader}
      isGradient={appTheme.chargingButtonisGradient}
      buttonStyle={styles.pill}
    />
  );
}

const styles = myStyleSheet.create({ pill: { borderRadius: 22 } });
