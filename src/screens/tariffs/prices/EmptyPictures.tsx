import { Path, Rect } from 'react-native-svg';
import { outline, Scene, tint } from '@/components/kit/pictures/Scene';
import appTheme from '@/theme/appTheme';

/** A day without prices: its curve is still to come. */
export const NoPricesPicture = () => (
  <Scene>
    <Rect x={32} y={36} width={86} height={74} rx={8} {...outline} />
    <Path d="M46 50V96H106" stroke={tint(0.5)} strokeWidth={2.5} strokeLinecap="round" strokeLinejoin="round" />
    <Path
      d="M50 80H62V64H76V86H88V58H102"
      stroke={appTheme.buttonColor}
      strokeWidth={2.5}
      strokeLinecap="round"
      strokeDasharray={[1, 6]}
    />
  </Scene>
);

/** An empty log: a sheet without lines, and nothing that went wrong. */
export const NoLogPicture = () => (
  <Scene>
    <Path d="M46 32H92L106 46V118H46Z" {...outline} />
    <Path d="M92 32V46H106" {...outline} />
    <Path d="M57 60H88M57 72H95" stroke={tint(0.8)} strokeWidth={3} strokeLinecap="round" />
    <Path
      d="M64 94L73 103L90 85"
      stroke={appTheme.buttonColor}
      strokeWidth={4}
      strokeLinecap="round"
      strokeLinejoin="round"
    />
  </Scene>
);
