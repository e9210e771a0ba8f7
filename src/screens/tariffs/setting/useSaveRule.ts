import { useNavigation } from '@react-navigation/native';
import { mayHaveArrived } from '@/api/CloudError';
import { saveDynamicElecPriceAdvancedSetting } from '@/api/deviceOpsApi';
import type { AdvancedDynamicSetting } from '@/api/types';
import { useSendSheet } from '@/components/settings/useSendSheet';
import { useSubmit } from '@/core/fetch/useSubmit';
import { useI18nFormat } from '@/core/i18n/useI18nFormat';
import { navigate } from '@/core/navigation/rootNavigation';
import { usePageParams } from '@/core/navigation/usePageParams';
import { showToast } from '@/core/toast/Toast';
import { takePlan } from '../shared/takePlan';

const notTaken = 'The cloud has not taken the rule.';

/** Saves a price rule. An inverter that follows the prices gets a new plan with it, which a sheet tells of. */
export function useSaveRule(isInUse: boolean, toSave: () => AdvancedDynamicSetting, onUnsure: () => void) {
  const { t } = useI18nFormat();
  const navigation = useNavigation();
  const params = usePageParams('/screens/paramsController/IntelligentMode/AdvancedSetting');
  const { sn } = params;
  const { send, sheet } = useSendSheet(sn);
  const [isBusy, submit] = useSubmit();

  const write = () =>
    saveDynamicElecPriceAdvancedSetting(sn, toSave()).catch((failure) => {
      if (mayHaveArrived(failure)) onUnsure();
      throw failure;
    });
  const saveAndFollow = async () => {
    const line = { code: 'strategy', title: t('AIMode.Strategy.Update') };
    // The sheet may be closed earlier: until then nothing else is saved.
    const isDone = await submit(async () => {
      const saving = write();
      await send([line], async (signal) => {
        await takePlan(sn, () => saving, signal);
        return { failed: [] };
      });
      if (!(await saving)) throw new Error(notTaken);
    });
    // What was refused stays here to be sent again.
    if (isDone) navigate('/screens/paramsController/dynamicTime', params);
  };
  const saveOnly = async () => {
    const isDone = await submit(async () => {
      const isSaved = await write();
      showToast(
        isSaved ? { title: t('setting.success'), type: 'success' } : { title: t('failed.save'), type: 'error' },
      );
      if (!isSaved) throw new Error(notTaken);
    });
    if (isDone) navigation.goBack();
  };

  return { isBusy, save: isInUse ? saveAndFollow : saveOnly, sheet };
}
