import { useNavigation } from '@react-navigation/native';
import { useState } from 'react';
import { View } from 'react-native';
import { getDynamicElecPriceUserSetting, saveDynamicElecPriceUserSetting } from '@/api/deviceOpsApi';
import { useMayChange } from '@/components/devices/useMayChange';
import { Button } from '@/components/kit/Button';
import { KeyboardView } from '@/components/kit/KeyboardView';
import { useSafeBottomHeight } from '@/components/kit/useSafeBottomHeight';
import { OfflineNote } from '@/components/settings/OfflineNote';
import { StateView } from '@/components/state/StateView';
import { useFetched } from '@/core/fetch/useFetched';
import { useSubmit } from '@/core/fetch/useSubmit';
import { useI18nFormat } from '@/core/i18n/useI18nFormat';
import { usePageParams } from '@/core/navigation/usePageParams';
import { useStore } from '@/core/store/store';
import { myStyleSheet } from '@/core/style/myStyleSheet';
import { showToast } from '@/core/toast/Toast';
import { ChargeFields } from './ChargeFields';
import { usePriceHelp } from './usePriceHelp';
import { type Charges, chargesOf, hasError, sentCharges, verifyCharges } from './verifyFee';

/** The fees and the tax on the prices that an inverter follows. */
export default function AdvancedExtraCharge() {
  const { t } = useI18nFormat();
  const navigation = useNavigation();
  const paddingBottom = useSafeBottomHeight();
  const { sn } = usePageParams('/screens/paramsController/IntelligentMode/AdvancedExtraCharge');
  const setting = useFetched(sn, () => getDynamicElecPriceUserSetting(sn), { asksOnce: true });
  const [changes, setChanges] = useState<Partial<Charges>>({});
  const [isBusy, submit] = useSubmit();
  const isLocked = !useMayChange(useStore(({ user }) => user.ownerSelectStation.id));
  usePriceHelp();

  const charges = { ...chargesOf(setting.value ?? {}), ...changes };
  const errors = verifyCharges(charges, setting.value ?? {}, false);

  const save = async () => {
    const isDone = await submit(async () => {
      // What was not touched here may have been changed since this page was opened.
      const latest = (await getDynamicElecPriceUserSetting(sn)) ?? {};
      if (latest.source !== setting.value?.source || latest.countryId !== setting.value?.countryId) {
        showToast({ title: t('AIMode.PriceDataChangeTips'), type: 'error', duration: 4000 });
        await setting.reload();
        throw new Error('The charges were meant for another market.');
      }
      await saveDynamicElecPriceUserSetting(sn, { ...latest, ...sentCharges({ ...chargesOf(latest), ...changes }) });
      showToast({ title: t('operate.success'), type: 'success' });
    });
    if (isDone) navigation.goBack();
  };

  return (
    <>
      <KeyboardView contentContainerStyle={styles.page}>
        <StateView of={setting}>
          {({ unit }) => (
            <View style={styles.fields}>
              <ChargeFields
                charges={charges}
                errors={errors}
                unit={unit ?? ''}
                isRequired
                disabled={isBusy || isLocked}
                onChange={(change) => setChanges((before) => ({ ...before, ...change }))}
              />
            </View>
          )}
        </StateView>
      </KeyboardView>
      <View style={[styles.foot, { paddingBottom }]}>
        {setting.value && !setting.value.online && <OfflineNote />}
        <Button
          title={t('base.okTxt')}
          disabled={isLocked || !setting.value?.online || hasError(errors)}
          loading={isBusy}
          onPress={() => void save()}
        />
      </View>
    </>
  );
}

const styles = myStyleSheet.create({
  page: { flexGrow: 1 },
  fields: { padding: 16 },
  foot: { gap: 8, paddingTop: 8, paddingHorizontal: 16 },
});
