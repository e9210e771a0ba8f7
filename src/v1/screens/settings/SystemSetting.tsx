import { useState } from 'react';
import { Text, View } from 'react-native';
import { useOnBackPress } from '@/components/header/useOnBackPress';
import { useWayBack } from '@/components/header/useWayBack';
import { CustomIcon } from '@/components/icons/CustomIcon';
import { NextArrow } from '@/components/kit/rowParts';
import { Step } from '@/components/kit/Step';
import { useSubmit } from '@/core/fetch/useSubmit';
import { useI18nFormat } from '@/core/i18n/useI18nFormat';
import { openForResult } from '@/core/navigation/answers';
import { resetTo } from '@/core/navigation/rootNavigation';
import { usePageParams } from '@/core/navigation/usePageParams';
import { store } from '@/core/store/store';
import { myStyleSheet } from '@/core/style/myStyleSheet';
import type { OrgVO } from '@/v1/api/types';
import { themeV1 } from '@/v1/brand/themeV1';
import { commonV1Thunks } from '@/v1/core/commonV1Thunks';
import { datePattern } from '@/v1/core/customTimeFormatV1';
import { saveOrgSettings } from '@/v1/core/ownRecords';
import { openHomeV1, useRoleType } from '@/v1/core/session';
import { signOut } from '@/v1/core/signOut';
import { FormInput } from '@/v1/kit/FormInput';
import { FormPageV1 } from '@/v1/kit/FormPageV1';
import { tell } from '@/v1/kit/questions';
import { StepTitle } from '@/v1/kit/StepTitle';
import { TButtonV1 } from '@/v1/kit/TButtonV1';
import { incomeText } from './incomeText';
import { useDateFormat } from './useDateFormat';

/** What the server wants as well, and nobody is asked for. */
const notAsked: OrgVO = { latitude: '', longitude: '', position: '', receiveAlarmEmail: false };

/** The settings without which nobody begins. The page stays until they are saved or the user logs out. */
export default function SystemSetting() {
  const { t } = useI18nFormat();
  const { isNeedRevertPassword = true } = usePageParams('/pages/settings/systemSetting');
  const { isOwner, isOwnerUser, isDistributor } = useRoleType();
  const [choice, setChoice] = useState<OrgVO>({});
  const chooseDateFormat = useDateFormat();
  const [isBusy, submit] = useSubmit();
  useOnBackPress(() => undefined);
  useWayBack(false);

  const { income, currencyName: currency, currencyId, timeZoneId, timeZoneName, timeFormat, timeFormatId } = choice;
  const take = (chosen: OrgVO | undefined) => setChoice((before) => ({ ...before, ...chosen }));
  const isReady = income && currencyId && timeFormat && (isOwner || timeZoneId);
  const isFirstStep = !isOwnerUser && isNeedRevertPassword;
  const mayWait = !isOwner && !isDistributor;

  const save = async (fields: OrgVO, told?: string) => {
    if (!(await submit(() => saveOrgSettings(fields, told)))) return;
    // Told at once, so that a lost answer does not lead back here.
    await store.dispatch(
      commonV1Thunks.dispatchSetUserInfo({ ...store.getState().commonV1.userInfo, sysSetChanged: true }),
    );
    void store.dispatch(commonV1Thunks.dispatchSetUserInfo());
    if (isNeedRevertPassword) resetTo('/pages/userCenter/passwordChange', { isShowStep: true, isNewUser: true });
    else openHomeV1();
  };
  const complete = () =>
    save({ ...notAsked, income, currencyId, timeZoneId: timeZoneId ?? '', timeFormat, timeFormatId }, t('saveSuccess'));

  const chooseIncome = async () =>
    take(await openForResult('/pages/settings/incomeSetting', { income, currency, currencyId }));
  const chooseTimeZone = async () => take(await openForResult('/pages/settings/timeZoneSetting', { timeZoneId }));
  const changeDateFormat = async () => {
    const chosen = await chooseDateFormat(timeFormatId);
    if (chosen) take({ timeFormat: chosen.timeFormat, timeFormatId: chosen.id });
  };
  const field = { isRequired: true, placeholder: '--', rightIcon: NextArrow };

  return (
    <FormPageV1
      isBusy={isBusy}
      foot={
        <>
          {isFirstStep && <Step stepNum={2} current={1} />}
          <TButtonV1
            title={t(isNeedRevertPassword ? 'nextStep' : 'complete')}
            loading={isBusy}
            disabled={!isReady}
            onPress={complete}
          />
          {mayWait && (
            <TButtonV1 title={t('skip')} isBorder disabled={isBusy} onPress={() => save({ income: '1.00' })} />
          )}
          <TButtonV1 title={t('signOut')} isBorder disabled={isBusy} onPress={signOut} />
        </>
      }
    >
      {isFirstStep && <StepTitle step={1} title={t('systemSetting')} />}
      <View style={styles.hint}>
        {mayWait && (
          <CustomIcon
            name="app-help"
            size={20}
            color={themeV1.iconColor}
            aria-label={t('tips')}
            onPress={() => tell(t('tips'), t('skipSystemSetting'))}
          />
        )}
        <Text style={styles.hintText}>{t('userSettingRemind')}</Text>
      </View>
      <View>
        <FormInput
          {...field}
          labelText={t('incomeSetting')}
          value={incomeText(income, currency)}
          onPress={chooseIncome}
        />
        {!isOwner && <FormInput {...field} labelText={t('timeZone')} value={timeZoneName} onPress={chooseTimeZone} />}
        <FormInput
          {...field}
          labelText={t('timeFormat')}
          value={timeFormat && datePattern(choice)}
          onPress={changeDateFormat}
        />
      </View>
    </FormPageV1>
  );
}

const styles = myStyleSheet.create({
  hint: { flexDirection: 'row', alignItems: 'center', gap: 8 },
  hintText: { flex: 1, fontSize: themeV1.sFontSize, lineHeight: 18, color: themeV1.fontSecondary },
});
