import { memo, useMemo } from 'react';
import { type StyleProp, Text, View, type ViewStyle } from 'react-native';
import { useI18nFormat } from '@/core/i18n/useI18nFormat';
import { myStyleSheet } from '@/core/style/myStyleSheet';
import { Animation } from '@/platform/Animation';
import { ink } from '@/theme/ink';
import spinner from './animations/spinner.json';
import { ModalWindow } from './ModalWindow';
import { type ColorShares, recolour } from './recolour';

interface LoadingOverlayProps {
  visible?: boolean;
  /** Dims what lies behind. */
  isMaskPop?: boolean;
  /** Makes it a layer of the page with this style; it then shows no text and ignores `visible`. */
  maskStyle?: StyleProp<ViewStyle>;
  /** Size of the turning sign. */
  loadStyle?: StyleProp<ViewStyle>;
  loadColor?: ColorShares;
  showText?: boolean;
  text?: string;
}

const defaultSize = { width: 40, height: 40 };
const defaultColor: ColorShares = [73 / 255, 80 / 255, 87 / 255, 1];

/** Blocks the page while a request or a device is at work. */
export const LoadingOverlay = memo(function LoadingOverlay({
  visible = true,
  isMaskPop = false,
  maskStyle,
  loadStyle = defaultSize,
  loadColor = defaultColor,
  showText = false,
  text,
}: LoadingOverlayProps) {
  const { t } = useI18nFormat();
  const [red, green, blue, opacity] = loadColor;
  const source = useMemo(() => recolour(spinner, [red, green, blue, opacity]), [red, green, blue, opacity]);

  const sign = (
    <View role="progressbar" aria-label={text || t('base.loadingText')} accessible>
      <Animation source={source} speed={1.5} style={loadStyle} />
    </View>
  );
  const style = [styles.mask, isMaskPop && styles.dimmed];

  if (maskStyle) return <View style={[style, maskStyle]}>{sign}</View>;
  return (
    <ModalWindow visible={visible} style={style}>
      {sign}
      {showText && !!text && <Text style={styles.text}>{text}</Text>}
    </ModalWindow>
  );
});

const styles = myStyleSheet.create({
  mask: { ...myStyleSheet.absoluteFillObject, alignItems: 'center', justifyContent: 'center', padding: 20 },
  dimmed: { backgroundColor: 'rgba(0, 0, 0, 0.35)' },
  text: { marginTop: 10, color: ink.paper, textAlign: 'center' },
});
