import { Animated, View } from 'react-native';
import { myStyleSheet } from '@/core/style/myStyleSheet';
import { Drawing } from '@/platform/Drawing';
import { Gradient } from '@/platform/Gradient';
import { windowHeight } from '@/platform/windowSize';
import { ink } from '@/theme/ink';
import { useLoop } from '../kit/useLoop';

/** Width and height of the window. Small phones need the room for what stands below it. */
export const scanWindow = windowHeight < 600 ? 180 : 230;
const run = scanWindow - 40;
const runTime = 3000;

const corner = { d: 'M2 30V10a8 8 0 0 1 8-8h20', stroke: ink.paper, strokeWidth: 4 };
const corners = [0, 90, 180, 270].map((turn) => ({
  ...corner,
  transform: `rotate(${turn} ${scanWindow / 2} ${scanWindow / 2})`,
}));
const light = ['#FFFFFF00', ink.paper, '#FFFFFF00'] as const;

/** Darkens the picture of a camera but for a window in the middle. */
export function ScanFrame() {
  const fall = useLoop(runTime).interpolate({ inputRange: [0, 1], outputRange: [0, run] });
  return (
    <View style={styles.frame} aria-hidden>
      <View style={styles.shade} />
      <View style={styles.row}>
        <View style={styles.shade} />
        <View style={styles.window}>
          <Drawing width={scanWindow} height={scanWindow} paths={corners} style={styles.corners} />
          <Animated.View style={{ transform: [{ translateY: fall }] }}>
            <Gradient isAcross colors={light} style={styles.line} />
          </Animated.View>
        </View>
        <View style={styles.shade} />
      </View>
      <View style={styles.shade} />
    </View>
  );
}

const styles = myStyleSheet.create({
  frame: myStyleSheet.absoluteFillObject,
  shade: { flex: 1, backgroundColor: ink.shade },
  row: { flexDirection: 'row', height: scanWindow },
  window: { width: scanWindow, paddingTop: (scanWindow - run) / 2 },
  corners: { ...myStyleSheet.absoluteFillObject },
  line: { height: 3 },
});
