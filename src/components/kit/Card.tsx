/*
 * Draws a rounded white sheet with a soft shadow around its children. The outer View carries the
 * shadow and the outer styles; the inner part carries the padding and is a PressArea when onPress
 * is given, a plain View otherwise. Frame adds the gradient edge in the plain case.
 */
import type { ReactNode } from 'react';
import { type PressableProps, type StyleProp, View, type ViewStyle } from 'react-native';
import { myStyleSheet } from '@/core/style/myStyleSheet';
import { Gradient } from '@/platform/Gradient';
import appTheme from '@/theme/appTheme';
import { has } from '@/theme/has';
import { ink } from '@/theme/ink';
import { PressArea } from './PressArea';

/** How far the shadow reaches. */
const DISTANCE = 6;

interface CardProps extends Pick<PressableProps, 'accessible' | 'aria-label'> {
  containerStyle?: StyleProp<ViewStyle>;
  contentStyle?: StyleProp<ViewStyle>;
  onPress?: () => void;
  noShadow?: boolean;
  /** Draws a thin gradient frame around content that is not pressable. */
  isGradient?: boolean;
  shadowProps?: { style?: StyleProp<ViewStyle>; startColor?: string; distance?: number };
  children?: ReactNode;
}

/** A white sheet on the page. */
export function Card({
  containerStyle,
  contentStyle,
  onPress,
  noShadow = false,
  isGradient = false,
  shadowProps = {},
  children,
  ...others
}: CardProps) {
  // A distance in shadowProps wins over noShadow, which only changes the default from 6 to 0.
  const { startColor = 'rgb(0 0 0 / 2%)', distance = noShadow ? 0 : DISTANCE, style } = shadowProps;
  // The default distance of 6 gives a blur of 6px and a spread of 3px; 0 leaves the shadow out.
  const boxShadow = distance ? `0 0 ${distance}px ${distance / 2}px ${startColor}` : undefined;
  // Without children there is no padding, so an empty card takes no height from it. contentStyle
  // comes later and can override the padding.
  const innerStyle = [children ? styles.content : undefined, contentStyle];

  return (
    <View style={[styles.card, { boxShadow }, containerStyle, style]}>
      {onPress ? (
        <PressArea shade="area" onPress={onPress} style={innerStyle} {...others}>
          {children}
        </PressArea>
      ) : (
        <View style={innerStyle}>{isGradient ? <Frame>{children}</Frame> : children}</View>
      )}
    </View>
  );
}

/**
 * Chosen once at load, from the same two pairs as gradientColors in GradientText.types.ts.
 */
const frameColors = has('oneColorDiagrams') ? ([ink.plum, ink.coral] as const) : ([ink.orchid, ink.sky] as const);

/**
 * The inner sheet's margin of 1 lets the gradient behind it show as a thin line; without its own
 * background the gradient would fill the card.
 */
const Frame = ({ children }: { children: ReactNode }) => (
  <Gradient colors={frameColors} style={styles.frame}>
    <View style={styles.framed}>{children}</View>
  </Gradient>
);

const styles = myStyleSheet.create({
  card: { alignSelf: 'stretch', backgroundColor: appTheme.whiteColor, borderRadius: 8 },
  content: { padding: appTheme.contentPadding, borderRadius: 8 },
  frame: { borderRadius: 8 },
  framed: { margin: 1, borderRadius: 8, backgroundColor: ink.paper },
});
