import { useState } from 'react';
import { View } from 'react-native';
import { Button } from '@/components/kit/Button';
import { ConfirmModal } from '@/components/kit/dialogs/ConfirmModal';
import { RemindModal } from '@/components/kit/dialogs/RemindModal';
import { RefreshView } from '@/components/kit/RefreshView';
import { TouchRow } from '@/components/kit/TouchRow';
import { useSafeBottomHeight } from '@/components/kit/useSafeBottomHeight';
import { StateView } from '@/components/state/StateView';
import { useI18nFormat } from '@/core/i18n/useI18nFormat';
import { navigate } from '@/core/navigation/rootNavigation';
import { usePageParams } from '@/core/navigation/usePageParams';
import { useStore } from '@/core/store/store';
import { myStyleSheet } from '@/core/style/myStyleSheet';
import { StrategyCard } from './StrategyCard';
import type { StrategyKey } from './strategies';
import { useStrategy } from './useStrategy';

/** What a station's inverter works towards: cheap hours, own use, a plan by the hour, or its own parameters. */
export default function SystemStrategy() {
  const { t } = useI18nFormat();
  const paddingBottom = useSafeBottomHeight();
  const params = usePageParams('/screens/paramsController/systemStrategy');
  const isReader = useStore(({ app }) => ['DEMO', 'VISITOR'].includes(app.appUserInfo.roleType ?? ''));
  const { fetched, chosen, choose, isBusy, apply, sheet } = useStrategy(params.sn);
  const [dialog, setDialog] = useState<'leave' | 'explain'>();
  const { strategies = [], current, isIntelligent = false, hasPlan } = fetched.value ?? {};
  const strategy = strategies.find(({ key }) => key === chosen);
  const close = () => setDialog(undefined);

  const openPlan = () =>
    hasPlan
      ? navigate('/screens/paramsController/dynamicTime', { ...params, isDynamic: isIntelligent })
      : navigate('/screens/paramsController/IntelligentMode/StepByStep', {
          ...params,
          isDynamic: isIntelligent,
          showAllStep: false,
        });
  const confirm = () => {
    if (isIntelligent) setDialog('leave');
    else if (chosen === 'intelligent') openPlan();
    else if (strategy) void apply(strategy);
  };

  /** The pages on which the chosen strategy is set up. */
  const more: Partial<Record<StrategyKey, { title: string; open: () => void }>> = {
    intelligent: { title: t('setting.more'), open: openPlan },
    timeOfUse: {
      title: t('directConnection.quickSetting.chargeManager'),
      open: () => navigate('/screens/paramsController/toUManager', params),
    },
  };
  const link = chosen && (chosen === 'intelligent' || chosen === current) ? more[chosen] : undefined;

  return (
    <>
      <RefreshView onRefresh={fetched.reload}>
        <StateView of={fetched}>
          {() => (
            <View role="radiogroup" style={styles.cards}>
              {strategies.map((one) => (
                <StrategyCard
                  key={one.key}
                  strategy={one}
                  isChosen={one.key === chosen}
                  isRunning={isIntelligent}
                  onChoose={isReader ? undefined : () => choose(one.key)}
                  onExplain={one.key === 'selfDefined' ? () => setDialog('explain') : undefined}
                >
                  {one.key === chosen && link && (
                    <TouchRow
                      title={link.title}
                      onPress={isReader ? undefined : link.open}
                      showNext={!isReader}
                      borderTop
                      containerStyle={styles.link}
                    />
                  )}
                </StrategyCard>
              ))}
            </View>
          )}
        </StateView>
      </RefreshView>
      {fetched.state === 'value' && (
        <Button
          title={t(chosen === 'intelligent' ? 'settingBtn' : 'base.affirm')}
          disabled={isReader || chosen === current}
          loading={isBusy}
          onPress={confirm}
          containerStyle={[styles.foot, { paddingBottom }]}
        />
      )}
      <ConfirmModal
        visible={dialog === 'leave'}
        title={t('note')}
        content={t('intelligent.to.other.note')}
        isSensitive
        confirmText={t('base.affirm')}
        cancel={close}
        confirm={() => {
          close();
          if (strategy) void apply(strategy);
        }}
      />
      <RemindModal
        visible={dialog === 'explain'}
        title={t('note')}
        content={t('self.defined.mode.msg')}
        onBackdropPress={close}
      />
      {sheet}
    </>
  );
}

const styles = myStyleSheet.create({
  cards: { gap: 16, padding: 16 },
  link: { marginHorizontal: 16 },
  foot: { paddingTop: 8, paddingHorizontal: 16 },
});
