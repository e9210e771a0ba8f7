import { useState } from 'react';
import { Text, View } from 'react-native';
import type { AdvancedDynamicSetting, DynamicPriceUserSetting } from '@/api/types';
import { MessagePressable } from '@/components/forms/MessagePressable';
import { CustomIcon } from '@/components/icons/CustomIcon';
import { Button } from '@/components/kit/Button';
import { Card } from '@/components/kit/Card';
import { KeyboardView } from '@/components/kit/KeyboardView';
import { Switch } from '@/components/kit/Switch';
import { TouchRow } from '@/components/kit/TouchRow';
import { useSafeBottomHeight } from '@/components/kit/useSafeBottomHeight';
import { OfflineNote } from '@/components/settings/OfflineNote';
import { WorkModeForm } from '@/components/settings/WorkModeForm';
import { useI18nFormat } from '@/core/i18n/useI18nFormat';
import { openForResult } from '@/core/navigation/answers';
import { usePageParams } from '@/core/navigation/usePageParams';
import { myStyleSheet } from '@/core/style/myStyleSheet';
import { getRatedPower } from '@/device/capabilities/ratedPower';
import appTheme from '@/theme/appTheme';
import { ink } from '@/theme/ink';
import { getPriceSourceSetting, Octopus } from '../shared/PriceSource';
import { StrategyPicture } from '../shared/StrategyPicture';
import type { Rule } from './condition';
import { Duration } from './Duration';
import { FixedPrice } from './FixedPrice';
import { lockedRows } from './lockedRows';
import { Percentage } from './Percentage';
import { usePriceRule } from './usePriceRule';
import { useSaveRule } from './useSaveRule';

const conditions = {
  TIME_RANGE: { title: 'strategy.duration', Editor: Duration },
  PERCENTAGE: { title: 'strategy.percentage', Editor: Percentage },
  FIXED: { title: 'strategy.fixed', Editor: FixedPrice },
} as const;

const levels = [
  ['highPriceWorkModel', 'AIMode.HighPrice'],
  ['normalPriceWorkModel', 'AIMode.NormalPrice'],
  ['lowPriceWorkModel', 'AIMode.LowPrice'],
] as const;

interface PriceRuleFormProps {
  setting: DynamicPriceUserSetting;
  stored: AdvancedDynamicSetting;
}

export function PriceRuleForm({ setting, stored }: PriceRuleFormProps) {
  const { t } = useI18nFormat();
  const paddingBottom = useSafeBottomHeight();
  const { sn, ratedPower } = usePageParams('/screens/paramsController/IntelligentMode/AdvancedSetting');
  // What was sent without an answer may hold, and can then be set back.
  const [isUnsure, setUnsure] = useState(false);
  const { rule, forms, change, canSave, toSave } = usePriceRule(stored, getRatedPower(sn, ratedPower), isUnsure);
  const { isBusy, save, sheet } = useSaveRule(!!setting.using, toSave, () => setUnsure(true));
  const { source, countryId } = setting;
  const type = rule.ctrlType ?? 'TIME_RANGE';
  const { title, Editor } = conditions[type] ?? conditions.TIME_RANGE;
  const currency = rule.unit || getPriceSourceSetting({ source, countryId, key: 'unit' });

  const chooseRule = async () => {
    const ctrlType = await openForResult<Rule>('/screens/paramsController/IntelligentMode/AdvancedSetting/Strategy', {
      type,
    });
    if (ctrlType) change({ ctrlType });
  };
  const heading = (text: string) => (
    <Text role="heading" style={styles.heading}>
      {text}
    </Text>
  );

  return (
    <>
      <KeyboardView contentContainerStyle={styles.page}>
        <Card contentStyle={styles.card}>
          <View style={styles.picture}>
            <Text style={styles.caption}>{t('strategy.img.reference')}</Text>
            <StrategyPicture rule={type} />
          </View>
          <TouchRow
            title={t('strategy.trigger.configuration')}
            value={t(title)}
            borderTop
            onPress={source === Octopus || isBusy ? undefined : () => void chooseRule()}
            showNext={source !== Octopus}
          />
        </Card>
        {heading(t('AIMode.SetConditions'))}
        <Card contentStyle={styles.condition}>
          <Editor rule={rule} source={source} unit={`${currency}/kWh`} disabled={isBusy} onChange={change} />
        </Card>
        {heading(t('AIMode.SetAction'))}
        {levels.map(([level, name]) => (
          <Card key={level} contentStyle={styles.level}>
            <Text role="heading" style={styles.name}>
              {t(name)}
            </Text>
            <WorkModeForm form={lockedRows(forms[level], isBusy)} isFolded />
          </Card>
        ))}
        <Card contentStyle={styles.switchRow}>
          <Text style={styles.switchTitle}>{t('AIMode.autoExportLimit')}</Text>
          <MessagePressable
            aria-label={`${t('base.tip')}: ${t('AIMode.autoExportLimit')}`}
            hitSlop={13}
            title={t('AIMode.autoExportLimit')}
            message={t('AIMode.autoExportLimitDesc')}
            hideConfirm
            cancelText={t('message.close')}
          >
            <CustomIcon name="icon_app_info_18" size={18} color={appTheme.infoIconColor} />
          </MessagePressable>
          <View style={styles.room} />
          <Switch
            aria-label={t('AIMode.autoExportLimit')}
            value={!!rule.autoExportLimit}
            disabled={isBusy}
            onSwitchChange={() => change({ autoExportLimit: !rule.autoExportLimit })}
          />
        </Card>
      </KeyboardView>
      <View style={[styles.foot, { paddingBottom }]}>
        {!setting.online && <OfflineNote />}
        <Button
          title={t('station.saveCurrentPage')}
          disabled={!setting.online || !canSave}
          loading={isBusy}
          onPress={() => void save()}
        />
      </View>
      {sheet}
    </>
  );
}

const styles = myStyleSheet.create({
  page: { gap: 16, padding: 16 },
  card: { paddingVertical: 0 },
  picture: { alignItems: 'center', gap: 8, paddingVertical: 16 },
  caption: { alignSelf: 'flex-start', fontSize: 12, lineHeight: 18, color: ink.normal },
  heading: { marginTop: 8, fontSize: 16, lineHeight: 24, fontWeight: 'bold', color: ink.strong },
  condition: { paddingVertical: 0, overflow: 'hidden' },
  level: { paddingBottom: 0 },
  name: { fontSize: 14, lineHeight: 20, fontWeight: 'bold', color: ink.strong },
  switchRow: { flexDirection: 'row', alignItems: 'center', gap: 6, minHeight: 56, paddingVertical: 8 },
  switchTitle: { flexShrink: 1, fontSize: 14, lineHeight: 20, color: ink.strong },
  room: { flex: 1 },
  foot: { gap: 8, paddingTop: 8, paddingHorizontal: 16 },
});
