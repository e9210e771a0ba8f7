import { useState } from 'react';
import { View } from 'react-native';
import { ConfirmModal } from '@/components/kit/dialogs/ConfirmModal';
import { SettingCards } from '@/components/settings/SettingCards';
import { useCommandSheet } from '@/components/settings/useCommandSheet';
import { useSettingsPage } from '@/components/settings/useSettingsPage';
import { StateView } from '@/components/state/StateView';
import { useI18nFormat } from '@/core/i18n/useI18nFormat';
import { myStyleSheet } from '@/core/style/myStyleSheet';
import { directSource } from '@/device/directSettings/directSource';

const sections = [{ options: ['breakPoint'] }] as const;

/** Whether the datalogger makes up for interrupted uploads: written as soon as the user is sure. */
export function ResumeCard() {
  const { t } = useI18nFormat();
  const source = directSource();
  const page = useSettingsPage({ source, sections });
  const { send, sheet } = useCommandSheet(source);
  const [asked, ask] = useState<string | number>();

  const confirm = async () => {
    ask(undefined);
    await send(page.commands({ breakPoint: asked }));
    void page.reload();
  };

  return (
    <View style={styles.card}>
      <StateView of={page} isCard waiting={<View aria-busy style={styles.room} />}>
        {() => <SettingCards page={{ ...page, rowOf: (code) => ({ ...page.rowOf(code), change: ask }) }} />}
      </StateView>
      <ConfirmModal
        visible={asked !== undefined}
        title={t('remind')}
        content={t(asked ? 'device.breakpoint.confirm' : 'device.breakpoint.confirm.off')}
        cancel={() => ask(undefined)}
        confirm={() => void confirm()}
      />
      {sheet}
    </View>
  );
}

const styles = myStyleSheet.create({
  // The cards below begin with as much room as these end with.
  card: { marginBottom: -16 },
  // As high as the card: what is pressed next must not move.
  room: { height: 100 },
});
