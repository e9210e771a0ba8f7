import { View } from 'react-native';
import Svg, { Circle, G, Path } from 'react-native-svg';
import { myStyleSheet } from '@/core/style/myStyleSheet';

import appTheme from '@/theme/appTheme';
import { groundForWhiteText, mix } from './shades';

/** Fills the page behind the login to a device nearby: an inverter on the wall that sends its signal. */
export function DirectLoginBackground({ color = appTheme.buttonColor }) {
  const wall = groundForWhiteText(color);
  return (
    <View style={[styles.page, { backgroundColor: wall }]} aria-hidden>
      <Svg width="100%" height="100%" viewBox="0 0 390 844" preserveAspectRatio="xMidYMid meet">
        <G fill="none" stroke="#ffffff" strokeWidth={2}>
          <Circle cx={195} cy={330} r={130} opacity={0.3} />
          <Circle cx={195} cy={330} r={190} opacity={0.2} />
          <Circle cx={195} cy={330} r={250} opacity={0.12} />
          <Circle cx={195} cy={330} r={310} opacity={0.07} />
        </G>
        <Path
          d="M139 246H251A16 16 0 0 1 267 262V398A16 16 0 0 1 251 414H139A16 16 0 0 1 123 398V262A16 16 0 0 1 139 246Z"
          fill="#ffffff"
        />
        <Path d="M143 266H247V322H143Z" fill={mix(wall, '#ffffff', 0.82)} />
        <Path
          d="M163 294C174 270 184 270 195 294S216 318 227 294"
          fill="none"
          stroke={wall}
          strokeWidth={4}
          strokeLinecap="round"
        />
        <Circle cx={195} cy={370} r={7} fill={color} />
        <Path d="M159 414V436M195 414V436M231 414V436" stroke="#ffffff" strokeWidth={8} opacity={0.5} />
      </Svg>
    </View>
  );
}

const styles = myStyleSheet.create({
  page: { ...myStyleSheet.absoluteFillObject, overflow: 'hidden', pointerEvents: 'none' },
});
