import { useRef, useState } from 'react';
import { type ScrollView, Text, View } from 'react-native';
import type { DynamicPriceUserSetting } from '@/api/types';
import { OptionsForm, type OptionsFormHandle } from '@/components/forms/OptionsForm';
import { Button } from '@/components/kit/Button';
import { Card } from '@/components/kit/Card';
import { ConfirmModal } from '@/components/kit/dialogs/ConfirmModal';
import { KeyboardView } from '@/components/kit/KeyboardView';
import { LiveText } from '@/components/kit/LiveText';
import { LoadingOverlay } from '@/components/kit/LoadingOverlay';
import { Step } from '@/components/kit/Step';
import { useSafeBottomHeight } from '@/components/kit/useSafeBottomHeight';
import { OfflineNote } from '@/components/settings/OfflineNote';
import { SettingCards } from '@/components/settings/SettingCards';
import { StateView } from '@/components/state/StateView';
import { useI18nFormat } from '@/core/i18n/useI18nFormat';
import { myStyleSheet } from '@/core/style/myStyleSheet';
import { ink } from '@/theme/ink';
import { getPriceSourceSetting } from '../shared/PriceSource';
import { ChargeFields } from './ChargeFields';
import { lockedRows } from './lockedRows';
import { marketFields } from './marketFields';
import { type PriceCountries, priceFormOf, withRegion, withSource } from './priceMarket';
import { useGridLimits } from './useGridLimits';
import { useSavePrices } from './useSavePrices';
import { hasError, verifyCharges } from './verifyFee';

interface PriceSettingFormProps {
  setting: DynamicPriceUserSetting;
  countries: PriceCountries;
  /** Shows only this one of the three parts. */
  step?: number;
  onNext: () => void;
}

const LAST_STEP = 2;
const white = [1, 1, 1, 1] as const;

export function PriceSettingForm({ setting, countries, step, onNext }: PriceSettingFormProps) {
  const { t } = useI18nFormat();
  const paddingBottom = useSafeBottomHeight();
  const [form, setForm] = useState(() => priceFormOf(setting));
  const limits = useGridLimits(!!setting.online);
  const { state, save } = useSavePrices(setting, form, limits);
  const [isAsked, setAsked] = useState(false);
  const fields = useRef<OptionsFormHandle>(null);
  const page = useRef<ScrollView>(null);

  const isSaving = state !== 'idle';
  const isWizard = step !== undefined;
  const saves = !isWizard || step === LAST_STEP;
  const market = { source: form.source, countryId: form.region?.value };
  const errors = verifyCharges(form, market, true);

  const change = ({ source, region, timeZone }: Partial<typeof form>) =>
    setForm((before) => {
      if (source !== undefined && source !== before.source) return withSource(before, source, countries);
      if (region && region !== before.region) return withRegion(before, region);
      return { ...before, timeZone, isToCheck: false };
    });

  const confirm = () => {
    if (fields.current?.verifyForm()) page.current?.scrollTo({ y: 0 });
    else if (!saves) onNext();
    else if (limits.isNothingSold) setAsked(true);
    else void save();
  };

  const caption = (text: string) =>
    !isWizard && (
      <Text role="heading" style={styles.caption}>
        {text}
      </Text>
    );

  return (
    <>
      <KeyboardView ref={page} contentContainerStyle={styles.page}>
        {(!isWizard || step === 0) && (
          <View style={styles.part}>
            {caption(t('AIMode.dataSource'))}
            <Card contentStyle={styles.card}>
              <OptionsForm
                ref={fields}
                pure
                options={marketFields(form, countries, t)}
                value={form}
                onChange={change}
                disabled={isSaving}
              />
            </Card>
          </View>
        )}
        {(!isWizard || step === 1) && (
          <View style={styles.part}>
            {caption(t('AIMode.extraCharge'))}
            {!isWizard && form.isToCheck && (
              <LiveText role="alert" style={styles.alert}>
                {t('AIMode.PriceDataChangeTips')}
              </LiveText>
            )}
            <ChargeFields
              charges={form}
              errors={errors}
              unit={getPriceSourceSetting({ ...market, key: 'unit' })}
              disabled={isSaving}
              onChange={(charges) => setForm((before) => ({ ...before, ...charges }))}
            />
          </View>
        )}
        {saves && (
          <View style={styles.part}>
            {caption(t('directConnection.basicParams.powerLimit'))}
            <View style={styles.limits}>
              <StateView of={limits.page} isCard>
                {() => <SettingCards page={lockedRows(limits.page, isSaving)} />}
              </StateView>
            </View>
          </View>
        )}
      </KeyboardView>
      <View style={[styles.foot, { paddingBottom }]}>
        {!setting.online && <OfflineNote />}
        {step === 1 && <Text style={styles.note}>{t('AIMode.skipTip')}</Text>}
        {state === 'following' && (
          <LiveText role="status" style={styles.note}>
            {t('AIMode.waitForPlan')}
          </LiveText>
        )}
        {isWizard && <Step stepNum={LAST_STEP + 1} current={step + 1} isFilled />}
        <Button
          title={t(saves ? 'station.saveCurrentPage' : 'base.next')}
          disabled={!setting.online || (step !== 0 && hasError(errors)) || (saves && !limits.canSave)}
          loading={isSaving}
          onPress={confirm}
        />
      </View>
      <ConfirmModal
        visible={isAsked}
        title={t('note')}
        content={t('UpPowerPCT0Tips')}
        confirmText={t('base.affirm')}
        isSensitive
        cancel={() => setAsked(false)}
        confirm={() => {
          setAsked(false);
          void save();
        }}
      />
      <LoadingOverlay visible={state === 'writing'} isMaskPop loadColor={white} showText text={t('base.loading')} />
    </>
  );
}

const styles = myStyleSheet.create({
  page: { gap: 24, paddingVertical: 16 },
  part: { gap: 12, paddingHorizontal: 16 },
  caption: { fontSize: 16, lineHeight: 24, fontWeight: 'bold', color: ink.strong },
  card: { paddingVertical: 0 },
  alert: { fontSize: 12, lineHeight: 18, color: ink.error },
  // The cards bring their own room.
  limits: { margin: -16 },
  note: { fontSize: 12, lineHeight: 18, textAlign: 'center', color: ink.normal },
  foot: { gap: 8, paddingTop: 8, paddingHorizontal: 16 },
});
