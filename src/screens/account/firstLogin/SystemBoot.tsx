import { useIsFocused } from '@react-navigation/native';
import { useState } from 'react';
import { EntryHead } from '@/components/entry/EntryHead';
import { EntryPage } from '@/components/entry/EntryPage';
import { useI18nFormat } from '@/core/i18n/useI18nFormat';
import type { RouteParams } from '@/core/navigation/RouteParams';
import { usePageParams } from '@/core/navigation/usePageParams';
import { endSession } from '@/core/session/endSession';
import { useBackKey } from '@/platform/backKey';
import { FirstPassword } from './FirstPassword';
import { FirstSettings } from './FirstSettings';

/** What a user does once, after the first login: choose the system settings, replace the first password, or both. */
export default function SystemBoot() {
  const params = usePageParams('systemBoot');
  // Opened anew with other steps, it begins anew.
  return <Wizard key={`${params.step} ${params.isOwner}`} {...params} />;
}

function Wizard({ step: firstStep, isOwner = false }: RouteParams['systemBoot']) {
  const { t } = useI18nFormat();
  const [step, setStep] = useState(firstStep);
  useBackKey(endSession, useIsFocused());

  return (
    <EntryPage>
      {step === 1 ? (
        <>
          <EntryHead title={t('system.setting')} text={t('system.settingTip')} onBack={endSession} />
          <FirstSettings isLastStep={isOwner} onNext={() => setStep(2)} />
        </>
      ) : (
        <>
          <EntryHead title={t('setting.editPwd')} text={t('system.editPwdTip')} onBack={endSession} />
          <FirstPassword onBack={firstStep === 1 ? () => setStep(1) : undefined} />
        </>
      )}
    </EntryPage>
  );
}
