import { Fragment, type ReactNode } from 'react';
import { Text, View } from 'react-native';
import Svg, { Path } from 'react-native-svg';
import { useAccent } from '@/components/kit/accent';
import { Card } from '@/components/kit/Card';
import { NumberFormatter } from '@/components/kit/NumberFormatter';
import { PressArea } from '@/components/kit/PressArea';
import { useI18nFormat } from '@/core/i18n/useI18nFormat';
import { myStyleSheet } from '@/core/style/myStyleSheet';
import type { TextKey } from '@/i18n/dictionary';
import appTheme from '@/theme/appTheme';
import { ink } from '@/theme/ink';

/** One figure of a card, ready to be shown. */
export interface OverviewStatItem {
  icon: ReactNode;
  text: TextKey;
  value: unknown;
  /** In brackets; empty for a plain number. */
  unit: string;
  /** Shows what is counted. */
  open?: () => void;
}

interface OverviewStatsCardProps {
  data?: readonly OverviewStatItem[];
  /** Stands above the figures. */
  before?: ReactNode;
  /** Draws a line between the rows. */
  showDivice?: boolean;
  /** Draws hills behind the figures. */
  showBg?: boolean;
  valueSize?: number;
}

/** A label with its unit: in one direction, whatever letters the unit has, and parted only between the two. */
const withUnit = (label: string, unit: string) => `\u202D${label} ${unit.replaceAll(' ', '\u00A0')}\u202C`;

const endsRow = (index: number, count: number) => index % 3 === 2 && index < count - 1;

/** Figures over all stations, three in a row. */
export function OverviewStatsCard({
  data = [],
  before,
  showDivice = false,
  showBg = false,
  valueSize = 18,
}: OverviewStatsCardProps) {
  const { t } = useI18nFormat();
  return (
    <Card containerStyle={styles.card}>
      {showBg && <Hills />}
      {before}
      <View style={styles.figures}>
        {data.map(({ icon, value, text, unit, open }, index) => (
          <Fragment key={text}>
            <FigureBox open={open}>
              {icon}
              <Text style={[styles.value, { fontSize: valueSize }]}>
                <NumberFormatter value={value} />
              </Text>
              <Text android_hyphenationFrequency="normal" maxFontSizeMultiplier={1.3} style={styles.label}>
                {withUnit(t(text), unit)}
              </Text>
            </FigureBox>
            {showDivice && endsRow(index, data.length) && <View style={styles.line} />}
          </Fragment>
        ))}
      </View>
    </Card>
  );
}

const FigureBox = ({ open, children }: Pick<OverviewStatItem, 'open'> & { children: ReactNode }) =>
  open ? (
    <PressArea shade="row" onPress={open} style={styles.figure}>
      {children}
    </PressArea>
  ) : (
    <View style={styles.figure}>{children}</View>
  );

function Hills() {
  const { buttonColor } = useAccent();
  return (
    <Svg aria-hidden viewBox="0 0 358 90" preserveAspectRatio="none" style={styles.hills}>
      <Path d="M0 46Q70 10 160 34T358 18V90H0Z" fill={buttonColor} opacity={0.06} />
      <Path d="M0 62Q110 30 210 56T358 46V90H0Z" fill={buttonColor} opacity={0.06} />
    </Svg>
  );
}

const styles = myStyleSheet.create({
  card: { marginTop: 16, marginHorizontal: 16 },
  hills: {
    position: 'absolute',
    left: 0,
    bottom: 0,
    width: '100%',
    height: 90,
    borderBottomLeftRadius: 8,
    borderBottomRightRadius: 8,
    opacity: 0.8,
  },
  figures: { flexDirection: 'row', flexWrap: 'wrap', justifyContent: 'space-evenly' },
  figure: { width: '33.33%', alignItems: 'center', paddingHorizontal: 2 },
  value: {
    marginVertical: 4,
    lineHeight: 20,
    color: appTheme.fontColor1,
    fontVariant: ['tabular-nums'],
  },
  label: { fontSize: 11, lineHeight: 18, color: ink.normal, textAlign: 'center' },
  line: { width: '100%', height: 1, marginVertical: 16, backgroundColor: appTheme.lineColor },
});
