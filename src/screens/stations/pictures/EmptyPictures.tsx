import { Circle, G, Path, Rect } from 'react-native-svg';
import { outline, Scene, tint } from '@/components/kit/pictures/Scene';
import appTheme from '@/theme/appTheme';
import { ink } from '@/theme/ink';

const color = appTheme.buttonColor;

const Plus = ({ x, y }: { x: number; y: number }) => (
  <G transform={`translate(${x} ${y})`}>
    <Circle r={13} fill={color} />
    <Path d="M-5.5 0H5.5M0 -5.5V5.5" stroke={ink.paper} strokeWidth={2.5} strokeLinecap="round" />
  </G>
);

/** An owner without a station: a house that waits for its solar roof. */
export const NoStationPicture = () => (
  <Scene>
    <Path d="M43 72H107V127H43Z" {...outline} />
    <Path d="M67 98H83V127H67Z" fill={tint(0.72)} />
    <Path d="M45 40H105L119 74H31Z" {...outline} strokeDasharray={[6, 5]} strokeLinecap="round" />
    <Plus x={110} y={42} />
  </Scene>
);

/** A station without devices: the place of an inverter and its loose cable. */
export const NoDevicePicture = () => (
  <Scene>
    <Rect x={47} y={30} width={56} height={66} rx={9} {...outline} />
    <Rect x={56} y={40} width={38} height={24} rx={4} fill={tint(0.8)} />
    <Path d="M62 53C65 45 70 45 75 52S85 60 88 51" stroke={tint(0.3)} strokeWidth={2.5} strokeLinecap="round" />
    <Path d="M58 76H76M58 84H69" stroke={tint(0.72)} strokeWidth={2.5} strokeLinecap="round" />
    <Path d="M75 96V107C75 116 92 117 92 110" stroke={tint(0.5)} strokeWidth={2.5} strokeLinecap="round" />
    <Plus x={104} y={92} />
  </Scene>
);

/** A station that nobody else sees: one person, and room for a second. */
export const NoSharePicture = () => (
  <Scene>
    <Path d="M78 108C78 90 88 82 99 82S120 90 120 108Z" {...outline} strokeDasharray={[6, 5]} />
    <Circle cx={99} cy={63} r={12} {...outline} strokeDasharray={[6, 5]} />
    <Path d="M30 114C30 91 43 81 59 81S88 91 88 114Z" fill={color} />
    <Circle cx={59} cy={58} r={16} fill={color} />
    <Path d="M45 98C48 92 53 89 59 89" stroke={tint(0.5)} strokeWidth={2.5} strokeLinecap="round" />
  </Scene>
);

/** A station that has not sent anything yet: an empty chart. */
export const NoDataPicture = () => (
  <Scene>
    <Rect x={32} y={36} width={86} height={70} rx={8} {...outline} />
    <Path d="M44 52H106M44 66H106M44 80H106" stroke={tint(0.8)} strokeWidth={2} />
    <Path d="M44 94H106" stroke={tint(0.3)} strokeWidth={2.5} strokeLinecap="round" strokeDasharray={[1, 7]} />
    <Path d="M75 106V127M58 127H92" stroke={tint(0.5)} strokeWidth={2.5} strokeLinecap="round" />
  </Scene>
);
