import { Drawing } from '@/platform/Drawing';

const rune = 'm7 7 10 10-5 5V2l5 5L7 17';
const slash = 'M4 4l16 16';

interface BluetoothSignProps {
  size: number;
  color: string;
  isOff?: boolean;
}

export const BluetoothSign = ({ size, color, isOff = false }: BluetoothSignProps) => (
  <Drawing
    width={24}
    height={24}
    paths={(isOff ? [rune, slash] : [rune]).map((d) => ({ d, stroke: color, strokeWidth: 1.5 }))}
    style={{ width: size, height: size }}
  />
);
