import type { ReactElement } from 'react';
import Svg, { Rect } from 'react-native-svg';
import { CustomIcon } from '@/components/icons/CustomIcon';
import appTheme from '@/theme/appTheme';
import { has } from '@/theme/has';
import { ink } from '@/theme/ink';
import { mix } from '@/theme/pictures/shades';
import type { FlowNodeName } from './FlowData';
import { GeneratorPicture, HousePicture, InverterPicture, PanelPicture, PylonPicture } from './NodePictures';

const color = appTheme.flowColor ?? appTheme.buttonColor;
const grey = ink.weak;
const size = 24;

/** Of every line of the diagram. */
export const strokeColor = () => color;

/** The charge of the battery, from top to bottom. */
export const batteryColor = (tone = color) => [tone, has('oneColorDiagrams') ? ink.coral : tone] as const;

/** Its charge is drawn over it: 18 wide from 0.4 and 13 high from 5.5. */
const Battery = ({ shell }: { shell: string }) => (
  <Svg width={size} height={size} fill="none">
    <Rect x={0.4} y={5.5} width={18} height={13} rx={2} fill={shell} />
    <Rect x={19.6} y={9.5} width={2.6} height={5} rx={1} fill={shell} />
  </Svg>
);

const picturesIn = (tone: string): Record<FlowNodeName | 'inverterNode', ReactElement> => ({
  pvNode: <PanelPicture color={tone} size={size} />,
  meterNode: <PylonPicture color={tone} size={size} />,
  loadNode: <HousePicture color={tone} size={size} />,
  batteryNode: <Battery shell={tone === grey ? ink.disabled : mix(tone, ink.black, 0.45)} />,
  thirdNode: <GeneratorPicture color={tone} size={size} />,
  chargePipeNode: <CustomIcon name="icon_app_EVcharger_74" size={size} color={tone} />,
  inverterNode: <InverterPicture color={tone} size={40} />,
});

const drawn = new Map<string, ReturnType<typeof picturesIn>>();

/** The drawings of the nodes in the colour of this edition or another one, or grey. */
export function powerStationIcon(isGrey: boolean, tone = color) {
  const key = isGrey ? grey : tone;
  if (!drawn.has(key)) drawn.set(key, picturesIn(key));
  return drawn.get(key)!;
}
