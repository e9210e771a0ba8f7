import { useId } from 'react';
import { useWindowDimensions, View } from 'react-native';
import Svg, { Circle, Defs, LinearGradient, Path, Stop } from 'react-native-svg';
import { CheckRing } from '@/components/checks/CheckRing';
import { CustomIcon } from '@/components/icons/CustomIcon';
import { myStyleSheet } from '@/core/style/myStyleSheet';
import { acrossWindow } from '@/platform/besidePage';
import appTheme from '@/theme/appTheme';
import { ink } from '@/theme/ink';

/** The upper part of the self-test's page; its ring turns while the test runs. */
export function ArcFaultScene({ isTesting }: { isTesting: boolean }) {
  const { height } = useWindowDimensions();
  return (
    <View aria-hidden style={[styles.scene, { height: Math.max(300, (height * 466) / 810) }]}>
      <Background color={appTheme.buttonColor} />
      <CheckRing size={259} isTurning={isTesting}>
        <CustomIcon name="icon_app_AFCI-params_24" size={88} color={appTheme.buttonColor} />
      </CheckRing>
    </View>
  );
}

function Background({ color }: { color: string }) {
  const id = useId();
  const band = `${id}band`;
  const fading = `${id}fading`;
  const rising = `${id}rising`;
  const white = { stopColor: ink.paper };
  return (
    <Svg viewBox="0 0 375 465" preserveAspectRatio="none" width="100%" height="100%" style={styles.background}>
      <Defs>
        <LinearGradient id={band} gradientUnits="userSpaceOnUse" x1={0} x2={0} y1={0} y2={455}>
          <Stop offset={0} stopColor={color} />
          <Stop offset={1} stopColor={color} stopOpacity={0.75} />
        </LinearGradient>
        <LinearGradient id={fading} x1={0} x2={0} y1={0} y2={1}>
          <Stop offset={0} {...white} stopOpacity={0.2} />
          <Stop offset={1} {...white} stopOpacity={0} />
        </LinearGradient>
        <LinearGradient id={rising} x1={0} x2={0} y1={0} y2={1}>
          <Stop offset={0} {...white} stopOpacity={0.1} />
          <Stop offset={1} {...white} stopOpacity={0.13} />
        </LinearGradient>
      </Defs>
      <Path d="M0 0H375V437C335 455 290 465 245 465C160 465 80 420 0 408Z" fill={color} opacity={0.1} />
      <Path d="M0 0H375V382C300 400 210 445 106 445C70 445 30 432 0 418Z" fill={`url(#${band})`} />
      <Circle cx={39.5} cy={47.2} r={108.5} fill={`url(#${fading})`} />
      <Circle cx={362.3} cy={407.5} r={85.1} fill={`url(#${rising})`} opacity={0.5} />
      <Circle cx={314.2} cy={311.8} r={10.2} fill={`url(#${rising})`} opacity={0.7} />
    </Svg>
  );
}

const styles = myStyleSheet.create({
  scene: { alignItems: 'center', justifyContent: 'center', marginHorizontal: acrossWindow },
  background: { ...myStyleSheet.absoluteFillObject },
});
