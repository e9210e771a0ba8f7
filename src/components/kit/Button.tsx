/*
 * Offers one button in two forms: a gradient pill and a flat one that can be filled or outlined.
 * Button wraps onPress in the press guard and then picks the form, so both share the same
 * protection against double taps. FlatButton handles the accent colour, the disabled and loading
 * states and the layered styles. PressArea receives the press in either case.
 */
import type { ReactNode } from 'react';
import {
  ActivityIndicator,
  type ActivityIndicatorProps,
  type StyleProp,
  Text,
  type TextStyle,
  View,
  type ViewStyle,
} from 'react-native';
import { useSafeAreaInsets } from 'react-native-safe-area-context';
import { myStyleSheet } from '@/core/style/myStyleSheet';
import { Gradient } from '@/platform/Gradient';
import appTheme from '@/theme/appTheme';
import { ink } from '@/theme/ink';
import { useAccent } from './accent';
import { getColorWithOpacity } from './getColorWithOpacity';
import { PressArea, type PressAreaProps } from './PressArea';
import { usePressGuard } from './usePressGuard';

export interface ButtonProps extends Omit<PressAreaProps, 'onPress' | 'style' | 'children'> {
  title?: string;
  onPress?: () => void;
  loading?: boolean;
  loadingStyle?: ActivityIndicatorProps;
  /**
   * Turned into a boolean before it is drawn, so 0 or an empty string gives no icon instead of
   * bare text inside a View, which React Native rejects.
   */
  icon?: ReactNode;
  width?: ViewStyle['width'];
  /**
   * Used as a minimum, so a title that wraps or is enlarged can make the button taller.
   */
  height?: number;
  buttonStyle?: StyleProp<ViewStyle>;
  containerStyle?: StyleProp<ViewStyle>;
  textStyle?: StyleProp<TextStyle>;
  /** Replaces the whole style of the title. */
  titleStyle?: StyleProp<TextStyle>;
  fontWeight?: TextStyle['fontWeight'];
  disabledColor?: string;
  /** The title's colour when disabled. */
  disabledTitleStyle?: string;
  /** Outlined instead of filled. */
  isBorder?: boolean;
  /** A pill with a gradient; a disabled one is drawn flat. */
  isGradient?: boolean;
  gradientColor?: readonly [string, string];
  /** Leaves the status bar's height free below. */
  hasBarHeight?: boolean;
  /** Ignores a second press within a second. */
  preQuickClick?: boolean;
}

/**
 * The least height a finger should have to hit; also the default height of both forms.
 */
const FINGER = 44;
const defaultGradient = [ink.violet, ink.berry] as const;

export function Button({
  onPress = () => {},
  isGradient = false,
  gradientColor = defaultGradient,
  preQuickClick = true,
  ...props
}: ButtonProps) {
  // The hook runs before the early return below, because React needs the same hooks in the same
  // order on each render, even when isGradient or disabled changes.
  const guard = usePressGuard(preQuickClick);
  const press = () => guard(onPress);
  // Disabled wins over isGradient, so the flat form alone has to know the disabled colours.
  if (!isGradient || props.disabled) return <FlatButton {...props} onPress={press} />;

  const { title, width, height = FINGER, buttonStyle, textStyle } = props;
  return (
    <PressArea activeOpacity={0.7} onPress={press} style={[styles.pill, { width, minHeight: height }, buttonStyle]}>
      <Gradient colors={gradientColor} isAcross style={styles.gradient}>
        <Text numberOfLines={2} maxFontSizeMultiplier={1.3} style={[styles.pillTitle, textStyle]}>
          {title}
        </Text>
      </Gradient>
    </PressArea>
  );
}

/**
 * Leaves out the three props that Button uses up itself, so they can't slip through others into
 * PressArea.
 */
type FlatButtonProps = Omit<ButtonProps, 'isGradient' | 'gradientColor' | 'preQuickClick'>;

function FlatButton({
  title,
  disabled = false,
  loading = false,
  loadingStyle,
  icon,
  width,
  height = FINGER,
  buttonStyle,
  containerStyle,
  textStyle,
  titleStyle,
  fontWeight = 'normal',
  disabledColor,
  disabledTitleStyle = ink.paper,
  isBorder = false,
  hasBarHeight = false,
  ...others
}: FlatButtonProps) {
  const { top: barHeight } = useSafeAreaInsets();
  const { buttonColor } = useAccent();
  // Later entries win. The outline comes after buttonStyle and so clears any background set there,
  // and disabled comes last: even an outlined button then gets a filled, faded background and
  // loses its visible border. Loading alone doesn't change these colours.
  const body = [
    styles.button,
    { width, minHeight: height, backgroundColor: buttonColor },
    buttonStyle,
    isBorder && [styles.outlined, { borderColor: buttonColor }],
    hasBarHeight && { marginBottom: barHeight },
    disabled && {
      backgroundColor: disabledColor ?? getColorWithOpacity(buttonColor, 0.3),
      borderColor: 'transparent',
    },
  ];
  // A titleStyle drops the defaults, fontWeight, textStyle and the outline's colour altogether.
  // The disabled colour is added later, when the title is drawn, and still applies.
  const titleLook = titleStyle ?? [styles.title, { fontWeight }, textStyle, isBorder && { color: buttonColor }];

  // hitSlop fills a low button up to FINGER: a height of 30 gives 7 on each side, and 44 or more
  // gives 0. Since others is spread before disabled and style, callers can replace the label or
  // the slop but not those two. While loading, the spinner carries the title as its label, so the
  // button keeps its name.
  return (
    <View style={containerStyle}>
      <PressArea
        aria-label={title}
        aria-busy={loading}
        hitSlop={Math.max(0, (FINGER - height) / 2)}
        activeOpacity={0.7}
        {...others}
        disabled={disabled || loading}
        style={body}
      >
        {loading ? (
          <ActivityIndicator
            color={isBorder ? buttonColor : appTheme.whiteColor}
            aria-label={title}
            {...loadingStyle}
          />
        ) : (
          <>
            {!!icon && <View style={styles.icon}>{icon}</View>}
            <Text
              numberOfLines={2}
              maxFontSizeMultiplier={1.3}
              style={[titleLook, disabled && { color: disabledTitleStyle }]}
            >
              {title}
            </Text>
          </>
        )}
      </PressArea>
    </View>
  );
}

const styles = myStyleSheet.create({
  button: {
    flexDirection: 'row',
    alignItems: 'center',
    justifyContent: 'center',
    borderRadius: 8,
  },
  outlined: { borderWidth: 1, backgroundColor: 'transparent' },
  icon: { marginRight: 5 },
  title: { flexShrink: 1, fontSize: 14, color: appTheme.whiteColor, textAlign: 'center' },
  pill: { borderRadius: 20 },
  gradient: { flex: 1, flexDirection: 'row', alignItems: 'center', justifyContent: 'center', borderRadius: 30 },
  pillTitle: { fontSize: 16, color: appTheme.whiteColor, textAlign: 'center' },
});
