import { useState } from 'react';
import { ScrollView, View } from 'react-native';
import { Button } from '@/components/kit/Button';
import { useSafeBottomHeight } from '@/components/kit/useSafeBottomHeight';
import { OptionCards } from '@/components/settings/OptionCards';
import { useI18nFormat } from '@/core/i18n/useI18nFormat';
import { useResult } from '@/core/navigation/answers';
import { usePageParams } from '@/core/navigation/usePageParams';
import { myStyleSheet } from '@/core/style/myStyleSheet';
import { StrategyPicture } from '../shared/StrategyPicture';
import type { Rule } from './condition';
import { StarNote } from './StarNote';

const rules = [
  { value: 'TIME_RANGE', text: 'strategy.duration', desc: 'strategy.duration.desc' },
  { value: 'PERCENTAGE', text: 'strategy.percentage', desc: 'strategy.percentage.desc' },
  { value: 'FIXED', text: 'strategy.fixed', desc: 'strategy.fixed.desc' },
] as const;

/** Chooses the rule that tells dear hours from cheap ones. */
export default function Strategy() {
  const { t } = useI18nFormat();
  const paddingBottom = useSafeBottomHeight();
  const { type } = usePageParams('/screens/paramsController/IntelligentMode/AdvancedSetting/Strategy');
  const answer = useResult<Rule>();
  const [chosen, choose] = useState<Rule>(type);

  const options = rules.map((rule) => ({
    ...rule,
    picture: (
      <View style={styles.picture}>
        <StrategyPicture rule={rule.value} />
        {rule.value === 'PERCENTAGE' && <StarNote>{t('strategy.percentage.tips')}</StarNote>}
      </View>
    ),
  }));

  return (
    <>
      <ScrollView>
        <OptionCards options={options} value={chosen} onChoose={choose} />
      </ScrollView>
      <Button
        title={t('base.affirm')}
        onPress={() => answer(chosen)}
        containerStyle={[styles.foot, { paddingBottom }]}
      />
    </>
  );
}

const styles = myStyleSheet.create({
  picture: { alignItems: 'center', gap: 8, marginTop: 12 },
  foot: { paddingTop: 8, paddingHorizontal: 16 },
});
