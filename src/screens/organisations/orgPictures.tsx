import { Circle, Path, Rect } from 'react-native-svg';
import { Scene, tint } from '@/components/kit/pictures/Scene';
import appTheme from '@/theme/appTheme';
import { ink } from '@/theme/ink';

const outline = { fill: ink.paper, stroke: tint(0.5), strokeWidth: 2.5, strokeLinejoin: 'round' } as const;

const Top = () => <Rect x={55} y={30} width={40} height={26} rx={5} fill={appTheme.buttonColor} />;
const Branches = () => <Path d="M75 56V70M47 84V70H103V84" stroke={tint(0.5)} strokeWidth={2.5} />;

/** Organisations below one another, and a glass to find one. */
export const SearchPicture = () => (
  <Scene>
    <Branches />
    <Top />
    <Rect x={29} y={84} width={36} height={24} rx={5} {...outline} />
    <Rect x={85} y={84} width={36} height={24} rx={5} {...outline} />
    <Path d="M111 113L123 125" stroke={appTheme.buttonColor} strokeWidth={6} strokeLinecap="round" />
    <Circle cx={100} cy={102} r={15} {...outline} stroke={appTheme.buttonColor} strokeWidth={4} />
  </Scene>
);

/** An organisation with room for others below it. */
export const NoSubOrgPicture = () => (
  <Scene>
    <Branches />
    <Top />
    <Rect x={29} y={84} width={36} height={24} rx={5} {...outline} strokeDasharray={[6, 5]} />
    <Rect x={85} y={84} width={36} height={24} rx={5} {...outline} strokeDasharray={[6, 5]} />
  </Scene>
);
