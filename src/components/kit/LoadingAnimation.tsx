import { memo, useMemo } from 'react';
import { type StyleProp, Text, View, type ViewStyle } from 'react-native';
import { useI18nFormat } from '@/core/i18n/useI18nFormat';
import { myStyleSheet } from '@/core/style/myStyleSheet';
import { Animation } from '@/platform/Animation';
import { useAccent } from './accent';
import spinner from './animations/spinner.json';
import { inColor } from './recolour';
import { useLate } from './useLate';

interface LoadingAnimationProps {
  /** Size of the turning sign. */
  loadStyle?: StyleProp<ViewStyle>;
  style?: StyleProp<ViewStyle>;
  text?: string;
}

/** Stands where content will appear. */
export const LoadingAnimation = memo(function LoadingAnimation({ loadStyle, style, text }: LoadingAnimationProps) {
  const { t } = useI18nFormat();
  const { buttonColor } = useAccent();
  const source = useMemo(() => inColor(spinner, buttonColor), [buttonColor]);
  // A caption of its own answers to a press: it comes at once.
  const isShown = useLate() || !!text;
  return (
    <View style={[styles.row, style, !isShown && styles.early]}>
      <Animation source={source} speed={1.5} style={loadStyle} />
      <Text style={styles.text}>{text ?? t('base.loadingText')}</Text>
    </View>
  );
});

const styles = myStyleSheet.create({
  row: { flexDirection: 'row', alignItems: 'center', justifyContent: 'center', gap: 6, height: 40 },
  early: { opacity: 0 },
  text: { fontSize: 12, lineHeight: 20, color: '#999999', textAlign: 'center' },
});
