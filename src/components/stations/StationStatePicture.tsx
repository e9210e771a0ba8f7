import Svg, { Circle, Path } from 'react-native-svg';
import appTheme from '@/theme/appTheme';
import { ink } from '@/theme/ink';
import { stationStates } from './stationStates';

const signs: Record<string, string | undefined> = {
  ONLINE: 'M5.6 9.3L8 11.7L12.5 6.7',
  OFFLINE: 'M6.3 6.3L11.7 11.7M11.7 6.3L6.3 11.7',
  PARTIALLY_OFFLINE: 'M5.6 9H12.4',
  FAULT: 'M9 5V9.6M9 12.6V12.7',
  standby: 'M7.2 6.2V11.8M10.8 6.2V11.8',
  ALL: 'M5.6 6.4H12.4M5.6 9H12.4M5.6 11.6H12.4',
};

/** The sign of a station's state, or of "ALL" states, 18 large; nothing for an unknown state. */
export const StationStatePicture = ({ status }: { status: string }) =>
  signs[status] ? (
    <Svg width={18} height={18} viewBox="0 0 18 18" fill="none" aria-hidden>
      <Circle cx={9} cy={9} r={7.5} fill={stationStates[status]?.color ?? appTheme.buttonColor} />
      <Path d={signs[status]} stroke={ink.paper} strokeWidth={1.8} strokeLinecap="round" strokeLinejoin="round" />
    </Svg>
  ) : null;
