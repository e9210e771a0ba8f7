import { View } from 'react-native';
import { FlowLine } from '@/components/energyFlow/FlowLine';
import { myStyleSheet } from '@/core/style/myStyleSheet';
import { Drawing } from '@/platform/Drawing';
import { ink } from '@/theme/ink';
import type { ChargerStatusRow } from './chargeStatus';

const WIDTH = 150;
const HEIGHT = 190;

const cable = 'M104 78h8c12 0 18 8 18 20v44c0 14-8 22-20 22s-20-8-20-22v-14';
const CABLE_LENGTH = 177;

const body = [
  { d: 'M44 186h62', stroke: '#E3E5EF', strokeWidth: 5 },
  { d: 'M75 108v76', stroke: '#E3E5EF', strokeWidth: 10 },
  {
    d: 'M60 6h30a14 14 0 0 1 14 14v76a14 14 0 0 1-14 14H60a14 14 0 0 1-14-14V20A14 14 0 0 1 60 6Z',
    fill: '#F4F5FA',
    stroke: '#D5D8E6',
    strokeWidth: 2,
  },
  { d: cable, stroke: '#C9CDDD', strokeWidth: 5 },
  { d: 'M84 112h12v14a6 6 0 0 1-12 0Z', fill: '#8D92A8' },
];
const ring = 'M75 28a20 20 0 1 0 0 40 20 20 0 0 0 0-40Z';
const bolt = 'M77 36 67 50h7l-1 10 10-14h-7Z';

/** What the charger's own lamp shows. */
const signs = {
  ready: (color: string) => [{ d: bolt, fill: color }],
  charging: (color: string) => [{ d: bolt, fill: color }],
  fault: (color: string) => [{ d: 'M75 38v12m0 7v.5', stroke: color, strokeWidth: 4 }],
  offline: (color: string) => [{ d: 'm68 41 14 14m0-14-14 14', stroke: color, strokeWidth: 3 }],
};

/** A charger in its present state; while it charges, energy runs along the cable. */
export const ChargerPicture = ({ icon, color }: Pick<ChargerStatusRow, 'icon' | 'color'>) => (
  <View aria-hidden style={styles.picture}>
    <Drawing
      width={WIDTH}
      height={HEIGHT}
      paths={[...body, { d: ring, fill: ink.paper, stroke: color, strokeWidth: 4 }, ...signs[icon](color)]}
      style={styles.picture}
    />
    {icon === 'charging' && (
      <View style={styles.flow}>
        <FlowLine width={WIDTH} height={HEIGHT} path={cable} length={CABLE_LENGTH} direction="toCenter" color={color} />
      </View>
    )}
  </View>
);

const styles = myStyleSheet.create({
  picture: { width: WIDTH, height: HEIGHT },
  flow: { position: 'absolute', top: 0, left: 0 },
});
