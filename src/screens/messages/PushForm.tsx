import { useNavigation } from '@react-navigation/native';
import { type ReactNode, useState } from 'react';
import { View } from 'react-native';
import { editMessageSetting, queryMessageSetting, type WarnPushConfig } from '@/api/messageApi';
import { BodyWithFooter } from '@/components/forms/BodyWithFooter';
import { Button } from '@/components/kit/Button';
import { Card } from '@/components/kit/Card';
import { LoadingOverlay } from '@/components/kit/LoadingOverlay';
import { layoutStyles } from '@/components/kit/layoutStyles';
import { TouchRow } from '@/components/kit/TouchRow';
import { useSafeBottomHeight } from '@/components/kit/useSafeBottomHeight';
import { StateView } from '@/components/state/StateView';
import { useFetched } from '@/core/fetch/useFetched';
import { useSubmit } from '@/core/fetch/useSubmit';
import { useI18nFormat } from '@/core/i18n/useI18nFormat';
import { openForResult } from '@/core/navigation/answers';
import { myStyleSheet } from '@/core/style/myStyleSheet';
import { showToast } from '@/core/toast/Toast';
import type { LanguageOption } from '@/theme/editionTheme';
import { LanguageMap } from '@/theme/languages';
import { ChoiceRow } from './ChoiceRow';
import { WarnLevelColumns } from './warnPushEnums';

interface PushFormProps {
  /** What holds for an account that has never saved anything. */
  initial: WarnPushConfig;
  /** The rows that tell of which stations and by which way. */
  children: (config: WarnPushConfig, change: (edits: Partial<WarnPushConfig>) => void) => ReactNode;
}

/** Whether alarms are pushed, which ones, and in which language. The record goes back whole, with what was changed. */
export function PushForm({ initial, children }: PushFormProps) {
  const { t } = useI18nFormat();
  const navigation = useNavigation();
  const saved = useFetched('pushing', async () => ({ ...initial, ...(await queryMessageSetting()) }));
  const [edits, setEdits] = useState<Partial<WarnPushConfig>>({});
  const [isBusy, run] = useSubmit();
  const paddingBottom = useSafeBottomHeight();
  const change = (more: Partial<WarnPushConfig>) => setEdits((before) => ({ ...before, ...more }));

  const chooseLanguage = async (value: string) => {
    const chosen = await openForResult<LanguageOption>('message/lanselect', { language: { value } });
    if (chosen) change({ warnLanguage: chosen.value });
  };
  const save = async (config: WarnPushConfig) => {
    const isDone = await run(async () => {
      await editMessageSetting(config);
      showToast(t('setting.success'));
    });
    if (isDone) navigation.goBack();
  };

  return (
    <StateView of={saved}>
      {(record) => {
        const config = { ...record, ...edits };
        const { enableSubscribeWarn: isOn, warnLevel, warnLanguage } = config;
        return (
          <BodyWithFooter
            footer={
              <View style={[styles.footer, { paddingBottom }]}>
                <Button title={t('base.finish')} loading={isBusy} onPress={() => void save(config)} />
              </View>
            }
          >
            <Card containerStyle={layoutStyles.container} contentStyle={layoutStyles.content}>
              <TouchRow
                title={t('notice.enableSubscribeWarn')}
                showSwitch
                switchTrigger={isOn}
                onSwitchChange={() => change({ enableSubscribeWarn: !isOn })}
                showNext={false}
              />
              {isOn && (
                <>
                  <ChoiceRow
                    title={t('notice.warnLevel')}
                    options={WarnLevelColumns}
                    value={warnLevel}
                    isMulti
                    onChange={(levels) => change({ warnLevel: levels })}
                  />
                  {children(config, change)}
                  <TouchRow
                    title={t('notice.warnLanguage')}
                    value={LanguageMap[warnLanguage]}
                    borderTop
                    onPress={() => void chooseLanguage(warnLanguage)}
                  />
                </>
              )}
            </Card>
            <LoadingOverlay visible={isBusy} />
          </BodyWithFooter>
        );
      }}
    </StateView>
  );
}

const styles = myStyleSheet.create({ footer: { paddingTop: 16, paddingHorizontal: 16 } });
