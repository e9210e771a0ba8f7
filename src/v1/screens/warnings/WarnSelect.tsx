import { useEffect } from 'react';
import { PopupSelect } from '@/components/forms/PopupSelect';
import { Card } from '@/components/kit/Card';
import { TouchRow } from '@/components/kit/TouchRow';
import { useFetched } from '@/core/fetch/useFetched';
import { useSubmit } from '@/core/fetch/useSubmit';
import { useI18nFormat } from '@/core/i18n/useI18nFormat';
import { openForResult } from '@/core/navigation/answers';
import { useStore } from '@/core/store/store';
import { myStyleSheet } from '@/core/style/myStyleSheet';
import { showToast } from '@/core/toast/Toast';
import type { TextKey } from '@/i18n/dictionary';
import { LanguageMap } from '@/theme/languages';
import type { WarnConfigV1 } from '@/v1/api/types';
import { PageV1 } from '@/v1/kit/PageV1';
import { mailLanguage, pushRecord, savePushRecord, watchPushes } from './pushRecord';

const channels = { 1: 'appPush', 2: 'emailPush' } as const;
const types = { 1: 'broken', 2: 'protect' } as const;

/** Whether and how warnings are pushed to the user. Each change is saved at once. */
export default function WarnSelect() {
  const { t } = useI18nFormat();
  const loaded = useFetched('push', pushRecord);
  const [isBusy, run] = useSubmit();
  // The session's record is also right where what was saved could not be loaded again.
  const kept: WarnConfigV1 = useStore(({ commonV1 }) => commonV1.warnConfig);
  const present = loaded.value && kept;
  const { pushTo, enableSubscribeWarn } = present ?? {};
  useEffect(() => watchPushes({ pushTo, enableSubscribeWarn }), [pushTo, enableSubscribeWarn]);

  const save = (fields: WarnConfigV1) =>
    run(async () => {
      await savePushRecord(fields);
      showToast({ title: t('editSuccess'), type: 'success' });
      void loaded.reload();
    });
  const chooseLanguage = async (record: WarnConfigV1) => {
    const language = mailLanguage(record);
    const chosen = await openForResult('/pages/settings/languageSetting', { language });
    if (chosen && chosen.locale !== record.warnLanguage) await save({ warnLanguage: chosen.locale });
  };

  return (
    <PageV1 of={{ ...loaded, value: present }}>
      {(record) => (
        <Card contentStyle={styles.card}>
          <TouchRow
            title={t('takePushMethod')}
            showSwitch
            switchTrigger={record.enableSubscribeWarn}
            onSwitchChange={() => !isBusy && save({ enableSubscribeWarn: !record.enableSubscribeWarn })}
            showNext={false}
          />
          {record.enableSubscribeWarn && (
            <>
              <CodesRow
                title={t('pushMode')}
                names={channels}
                codes={record.pushTo}
                disabled={isBusy}
                onChange={(codes) => save({ pushTo: codes })}
              />
              <CodesRow
                title={t('warnLv')}
                names={types}
                codes={record.warnLevel}
                disabled={isBusy}
                onChange={(codes) => save({ warnLevel: codes })}
              />
              <TouchRow
                title={t('pushLanguage')}
                value={LanguageMap[mailLanguage(record)]}
                borderTop
                onPress={() => !isBusy && chooseLanguage(record)}
              />
            </>
          )}
        </Card>
      )}
    </PageV1>
  );
}

interface CodesRowProps {
  title: string;
  names: Readonly<Record<string, TextKey>>;
  /** Joined by commas, in the order in which they were chosen. */
  codes?: string;
  disabled: boolean;
  onChange: (codes: string) => void;
}

/** Several of a few, or none; a press opens them. */
function CodesRow({ title, names, codes, disabled, onChange }: CodesRowProps) {
  const { t } = useI18nFormat();
  const optionOf = (key: string) => ({ key, header: names[key] ? t(names[key]) : '' });
  const chosen = String(codes ?? '')
    .split(',')
    .filter(Boolean)
    .map(optionOf);
  return (
    <PopupSelect
      title={title}
      options={Object.keys(names).map(optionOf)}
      value={chosen}
      disabled={disabled}
      onChange={(options) => onChange(options.map(({ key }) => key).join())}
    >
      <TouchRow
        title={title}
        value={chosen
          .map(({ header }) => header)
          .filter(Boolean)
          .join('; ')}
        borderTop
      />
    </PopupSelect>
  );
}

const styles = myStyleSheet.create({ card: { paddingVertical: 0 } });
