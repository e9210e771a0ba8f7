import { Animated, Text, View } from 'react-native';
import { useLoop } from '@/components/kit/useLoop';
import { useI18nFormat } from '@/core/i18n/useI18nFormat';
import { myStyleSheet } from '@/core/style/myStyleSheet';
import { Drawing } from '@/platform/Drawing';
import appTheme from '@/theme/appTheme';
import { ink } from '@/theme/ink';

const turnTime = 700;
const arc = [
  { d: 'M24 4a20 20 0 1 0 .1 0Z', stroke: ink.line, strokeWidth: 4 },
  { d: 'M24 4a20 20 0 0 1 20 20', stroke: appTheme.buttonColor, strokeWidth: 4 },
];

export function UpdateCheck() {
  const { t } = useI18nFormat();
  const turn = useLoop(turnTime).interpolate({ inputRange: [0, 1], outputRange: ['0deg', '360deg'] });
  return (
    <View style={styles.page} aria-busy>
      <Animated.View style={{ transform: [{ rotate: turn }] }} aria-hidden>
        <Drawing width={48} height={48} paths={arc} style={styles.sign} />
      </Animated.View>
      <Text style={styles.text}>{t('directConnection.quickSetting.checkForUpdate')}</Text>
    </View>
  );
}

const styles = myStyleSheet.create({
  page: { flexGrow: 1, alignItems: 'center', justifyContent: 'center', gap: 16, padding: 16 },
  sign: { width: 48, height: 48 },
  text: { fontSize: 14, lineHeight: 20, color: ink.normal, textAlign: 'center' },
});
