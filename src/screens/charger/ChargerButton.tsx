import { Button } from '@/components/kit/Button';
import { useSendGuard } from '@/components/role/useSendGuard';
import { myStyleSheet } from '@/core/style/myStyleSheet';
import appTheme from '@/theme/appTheme';

interface ChargerButtonProps {
  title: string;
  disabled: boolean;
  onPress: () => void;
}

/** Gives a charger an order, unless the user may only look. */
export function ChargerButton({ disabled, ...props }: ChargerButtonProps) {
  const { isLocked } = useSendGuard();
  return (
    <Button
      {...props}
      disabled={disabled || isLocked}
      isGradient={appTheme.chargingButtonisGradient}
      buttonStyle={styles.pill}
    />
  );
}

const styles = myStyleSheet.create({ pill: { borderRadius: 22 } });
