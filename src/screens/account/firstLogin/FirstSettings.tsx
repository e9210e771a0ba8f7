import { useRef } from 'react';
import { OptionsForm, type OptionsFormHandle } from '@/components/forms/OptionsForm';
import { ValueRow } from '@/components/forms/ValueRow';
import { Button } from '@/components/kit/Button';
import { Card } from '@/components/kit/Card';
import { StateView } from '@/components/state/StateView';
import { useSubmit } from '@/core/fetch/useSubmit';
import { useI18nFormat } from '@/core/i18n/useI18nFormat';
import { navigate } from '@/core/navigation/rootNavigation';
import { useStore } from '@/core/store/store';
import appTheme from '@/theme/appTheme';
import { enterHome } from '../enterHome';
import { useUserSetting } from '../useUserSetting';

interface FirstSettingsProps {
  /** The home page follows, not another step. */
  isLastStep: boolean;
  onNext: () => void;
}

/** The first step: language, country, time zone and date format. */
export function FirstSettings({ isLastStep, onNext }: FirstSettingsProps) {
  const { t } = useI18nFormat();
  const locale = useStore(({ app }) => app.locale);
  const form = useRef<OptionsFormHandle>(null);
  const { stored, value, options, change, save, isBusy } = useUserSetting();
  const [isEntering, enter] = useSubmit();

  const confirm = async () => {
    if (form.current?.verifyForm() !== false || !(await save())) return;
    if (isLastStep) await enter(enterHome);
    else onNext();
  };

  return (
    <Card>
      <ValueRow
        title={t('languageCode')}
        isRequired
        text={appTheme.languageList.find((language) => language.value === locale)?.name ?? ''}
        onPress={() => navigate('login/language')}
      />
      <StateView isCard of={stored}>
        {() => (
          <OptionsForm
            ref={form}
            pure
            showAllLines
            mode="edit"
            options={options.map((option) => ({ ...option, placeholder: t('base.pleaseSelect') }))}
            value={value}
            onChange={change}
            disabled={isBusy}
          />
        )}
      </StateView>
      <Button
        title={t(isLastStep ? 'base.okTxt' : 'base.next')}
        height={48}
        disabled={stored.state !== 'value'}
        loading={isBusy || isEntering}
        onPress={confirm}
      />
    </Card>
  );
}
