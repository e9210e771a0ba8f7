import Svg, { Path } from 'react-native-svg';
import appTheme from '@/theme/appTheme';

const drawings: Record<string, string> = {
  success: 'm10 26 10 10 20-22',
  error: 'M25 5a20 20 0 1 0 0 40 20 20 0 0 0 0-40Zm0 10v13m0 6v1',
};

export function ToastIcon({ type }: { type: string }) {
  const drawing = drawings[type];
  if (!drawing) return null;
  return (
    <Svg width={50} height={50} fill="none" stroke={appTheme.whiteColor} strokeWidth={4} strokeLinecap="round">
      <Path d={drawing} />
    </Svg>
  );
}
