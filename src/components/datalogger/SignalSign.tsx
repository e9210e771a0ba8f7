import { Drawing } from '@/platform/Drawing';
import { ink } from '@/theme/ink';

interface SignalSignProps {
  /** Of the signal, from 1 to 4. */
  bars: number;
  isLocked: boolean;
}

const lines = ['M19 18v-3', 'M24 18v-6', 'M29 18V9', 'M34 18V6'];
const lock = [
  { d: 'M4 12h8v6h-8z', fill: ink.weak },
  { d: 'M6 12v-2a2 2 0 0 1 4 0v2', stroke: ink.weak, strokeWidth: 1.6 },
];

/** How well a Wi-Fi network is received, and whether it wants a password. */
export const SignalSign = ({ bars, isLocked }: SignalSignProps) => (
  <Drawing
    width={36}
    height={24}
    paths={[
      ...lines.map((d, index) => ({ d, stroke: index < bars ? ink.normal : ink.disabled, strokeWidth: 3 })),
      ...(isLocked ? lock : []),
    ]}
    style={{ width: 36, height: 24 }}
  />
);
