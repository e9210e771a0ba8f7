import { useNavigation } from '@react-navigation/native';
import { useLayoutEffect, useState } from 'react';
import { Text, View } from 'react-native';
import { HeaderButton } from '@/components/header/HeaderButton';
import { useHeader } from '@/components/header/useHeader';
import { Button } from '@/components/kit/Button';
import { LiveText } from '@/components/kit/LiveText';
import { LoadingOverlay } from '@/components/kit/LoadingOverlay';
import { Step } from '@/components/kit/Step';
import { useSafeBottomHeight } from '@/components/kit/useSafeBottomHeight';
import { OptionPage } from '@/components/pickers/OptionPage';
import { SettingsBody } from '@/components/settings/SettingsBody';
import { useSettingsPage } from '@/components/settings/useSettingsPage';
import { StateView } from '@/components/state/StateView';
import { useSubmit } from '@/core/fetch/useSubmit';
import { i18nFormat, textKey } from '@/core/i18n/i18nCore';
import { useI18nFormat } from '@/core/i18n/useI18nFormat';
import { myStyleSheet } from '@/core/style/myStyleSheet';
import type { DirectSettingCode } from '@/device/directSettings/settingMap';
import { sendCommands } from '@/device/settings/sendCommands';
import type { SettingChanges } from '@/device/settings/settingsWork';
import { settingTexts } from '@/device/settings/settingTexts';
import type { SettingCode } from '@/device/settings/settingTypes';
import { besidePage } from '@/platform/besidePage';
import { ink } from '@/theme/ink';
import { confirmedValues, isChosen } from './confirmedValues';
import { wizardSource } from './wizardSource';
import type { WizardStep } from './wizardSteps';

interface QuickSettingStepProps {
  step: WizardStep;
  /** Counted from 1. */
  number: number;
  count: number;
  /** Lets one of two quick presses through. */
  guard: (act: () => void) => void;
  /** What was changed here before and is not yet written. */
  kept?: SettingChanges;
  onBack: (unwritten: SettingChanges) => void;
  /** The device has taken the step, or it was skipped. */
  onNext: (unwritten?: SettingChanges) => void;
}

export function QuickSettingStep({ step, number, count, guard, kept, onBack, onNext }: QuickSettingStepProps) {
  const { t } = useI18nFormat();
  const navigation = useNavigation();
  const paddingBottom = useSafeBottomHeight();
  const source = wizardSource();
  const page = useSettingsPage({ source, sections: step.sections, changes: kept });
  const [isBusy, submit] = useSubmit();
  const [refused, setRefused] = useState<readonly { code: string; title: string; value: unknown }[]>([]);
  const currentOf = (code: string) => page.context.current(code as SettingCode);
  // What has been changed since is another try.
  const unconfirmed = refused.filter(({ code, value }) => currentOf(code) === value);
  if (unconfirmed.length < refused.length) setRefused(unconfirmed);
  const isLast = number === count;

  useHeader({
    title: t(step.title),
    right: !isLast && (
      <HeaderButton label={t('base.skip')} onPress={() => guard(() => onNext(page.changes))}>
        <Text style={styles.skip}>{t('base.skip')}</Text>
      </HeaderButton>
    ),
  });
  useLayoutEffect(() => {
    // In many languages the word needs more room than the title leaves beside it when that stands in the middle.
    const room = !isLast && styles.room;
    navigation.setOptions({
      headerLeftContainerStyle: [styles.left, room],
      headerRightContainerStyle: [styles.right, room],
    });
  }, [navigation, isLast]);

  const goOn = async () => {
    const commands = page.commands(confirmedValues(page));
    setRefused([]);
    const isTaken = await submit(async (signal) => {
      const missed = await sendCommands(source, commands, signal);
      // Nobody can choose another value for what is fixed here.
      const failed = missed.filter((code) => !page.rowOf(code as DirectSettingCode).isDisabled);
      if (!failed.length) return;
      const lines = commands.flatMap(({ lines: own = [] }) => own).filter(({ code }) => failed.includes(code));
      setRefused(lines.map(({ code, title }) => ({ code, title, value: currentOf(code) })));
      // What is not confirmed stays chosen, to be written again. A silent device is not waited for.
      page.settle(failed);
      throw new Error('The device has not taken the step.');
    });
    if (isTaken) onNext();
  };

  const choice = step.choice && page.rowOf(step.choice);
  const lacksGridCode = step.choice === 'safetySetting' && !isChosen(choice?.value);
  return (
    <>
      <Step stepNum={count} current={number} isFilled viewStyle={styles.steps} />
      {choice ? (
        <StateView of={page}>
          {() => (
            <OptionPage
              items={settingTexts(choice.setting, choice.context).options.map(({ value, text }) => ({
                value: String(value),
                text: t(textKey(text)),
              }))}
              isChosen={({ value }) => value === String(choice.value)}
              onChoose={({ value }) => choice.change(Number(value))}
            />
          )}
        </StateView>
      ) : (
        <SettingsBody page={page} />
      )}
      {unconfirmed.length > 0 && (
        <LiveText role="alert" style={styles.refused}>
          {i18nFormat('directConnection.quickSetting.notConfirmed', {
            names: unconfirmed.map(({ title }) => title).join(', '),
          })}
        </LiveText>
      )}
      <View style={[styles.foot, { paddingBottom }]}>
        <Button
          title={t('directConnection.quickSetting.back')}
          isBorder
          disabled={number === 1}
          onPress={() => onBack(page.changes)}
          containerStyle={styles.button}
        />
        <Button
          title={t(isLast ? 'base.finish' : 'base.next')}
          disabled={!page.value || !page.isValid || lacksGridCode}
          onPress={() => guard(() => void goOn())}
          containerStyle={styles.button}
        />
      </View>
      <LoadingOverlay visible={isBusy} />
    </>
  );
}

const styles = myStyleSheet.create({
  steps: { marginTop: 12 },
  left: { minWidth: 56, paddingLeft: besidePage },
  right: { minWidth: 56, paddingRight: besidePage },
  room: { flexBasis: 'auto' },
  skip: { fontSize: 14, lineHeight: 20, color: ink.paper },
  refused: { paddingTop: 8, paddingHorizontal: 16, fontSize: 14, lineHeight: 20, color: ink.error },
  foot: { flexDirection: 'row', gap: 16, paddingTop: 8, paddingHorizontal: 16 },
  button: { flex: 1 },
});
