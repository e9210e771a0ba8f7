import { Circle, Path } from 'react-native-svg';
import { Scene, tint } from '@/components/kit/pictures/Scene';
import appTheme from '@/theme/appTheme';
import { ink } from '@/theme/ink';

/** A new station: a house under its solar roof. */
export const StationCreatedPicture = () => (
  <Scene>
    <Path d="M43 72H107V127H43Z" fill={ink.paper} stroke={tint(0.5)} strokeWidth={2.5} strokeLinejoin="round" />
    <Path d="M67 98H83V127H67Z" fill={tint(0.72)} />
    <Path d="M45 40H105L119 74H31Z" fill={appTheme.buttonColor} />
    <Path d="M40 51H110M36 62H114M66 40L60 74M84 40L90 74" stroke={tint(0.5)} strokeWidth={1.5} />
    <Circle cx={110} cy={42} r={14} fill={ink.good} stroke={ink.paper} strokeWidth={2.5} />
    <Path
      d="M103.5 42.5L108 47L117 37.5"
      stroke={ink.paper}
      strokeWidth={3}
      strokeLinecap="round"
      strokeLinejoin="round"
    />
  </Scene>
);
