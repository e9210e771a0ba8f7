import type { ReactNode } from 'react';
import { Text, View } from 'react-native';
import { CustomIcon } from '@/components/icons/CustomIcon';
import { Card } from '@/components/kit/Card';
import { GradientText } from '@/components/kit/GradientText';
import { gradientColors } from '@/components/kit/GradientText.types';
import { PressArea } from '@/components/kit/PressArea';
import { useI18nFormat } from '@/core/i18n/useI18nFormat';
import { myStyleSheet } from '@/core/style/myStyleSheet';
import { Gradient } from '@/platform/Gradient';
import appTheme from '@/theme/appTheme';
import { has } from '@/theme/has';
import { ink } from '@/theme/ink';
import type { Strategy } from './strategies';

interface StrategyCardProps {
  strategy: Strategy;
  isChosen: boolean;
  /** Tells of the intelligent mode whether it runs. */
  isRunning: boolean;
  onChoose?: () => void;
  onExplain?: () => void;
  /** Below the texts. */
  children?: ReactNode;
}

/** One strategy. The intelligent one stands out by its colours. */
export function StrategyCard({ strategy, isChosen, isRunning, onChoose, onExplain, children }: StrategyCardProps) {
  const { t } = useI18nFormat();
  const isIntelligent = strategy.key === 'intelligent';
  const title = t(strategy.title);
  const chosenStyle = isChosen && (isIntelligent ? styles.intelligentText : styles.chosenText);

  return (
    <Card isGradient={isChosen && isIntelligent} contentStyle={styles.card}>
      <View style={[styles.frame, isChosen && (isIntelligent ? styles.inGradient : styles.chosen)]}>
        <PressArea
          role="radio"
          aria-checked={isChosen}
          aria-label={title}
          shade="area"
          disabled={!onChoose}
          onPress={onChoose}
          style={styles.texts}
        >
          <View style={styles.line}>
            {isIntelligent ? (
              <>
                <CustomIcon name="icon_app_magic-wand_20" size={20} color={gradientColors[0]} />
                <GradientText style={styles.title}>{title}</GradientText>
                <Gradient colors={gradientColors} isAcross style={[styles.state, !isRunning && styles.off]}>
                  <Text style={styles.stateText}>
                    {t(isRunning ? 'paramsSetting.switchEnable' : 'paramsSetting.switchDisable')}
                  </Text>
                </Gradient>
              </>
            ) : (
              <Text style={[styles.title, chosenStyle]}>{title}</Text>
            )}
            <View style={styles.mark}>
              {isChosen && !isIntelligent && (
                <CustomIcon name="icon_app_check_16" size={16} color={appTheme.buttonColor} />
              )}
            </View>
          </View>
          <Text style={[styles.description, chosenStyle]}>{t(strategy.description)}</Text>
        </PressArea>
        {onExplain && (
          <PressArea
            aria-label={`${t('note')}: ${title}`}
            shade="icon"
            onPress={onExplain}
            hitSlop={13}
            style={styles.info}
          >
            <CustomIcon name="icon_app_info_18" size={18} color={ink.weak} />
          </PressArea>
        )}
        {children}
      </View>
    </Card>
  );
}

const styles = myStyleSheet.create({
  card: { padding: 0 },
  frame: { borderWidth: 1, borderColor: 'transparent', borderRadius: 8 },
  chosen: { borderColor: appTheme.buttonColor },
  // The gradient is as wide as the border.
  inGradient: { borderWidth: 0 },
  texts: { gap: 6, padding: 16, borderRadius: 8, overflow: 'hidden' },
  line: { flexDirection: 'row', alignItems: 'center', gap: 8 },
  title: { flexShrink: 1, fontSize: 16, lineHeight: 22, fontWeight: 'bold', color: ink.strong },
  mark: { flexGrow: 1, alignItems: 'flex-end' },
  state: { paddingVertical: 2, paddingHorizontal: 8, borderRadius: 10 },
  off: { opacity: 0.5 },
  stateText: { fontSize: 12, lineHeight: 16, color: ink.paper },
  description: { fontSize: 14, lineHeight: 20, color: ink.normal },
  chosenText: { color: appTheme.buttonColor },
  intelligentText: { color: has('oneColorDiagrams') ? ink.berry : ink.cobalt },
  info: { position: 'absolute', top: 18, right: 40 },
});
