import { useState } from 'react';
import { View } from 'react-native';
import { MessageBox } from '@/components/forms/MessageBox';
import { OdmIcon } from '@/components/icons/OdmIcon';
import { LoadingOverlay } from '@/components/kit/LoadingOverlay';
import { MenuCards } from '@/components/kit/MenuCards';
import { RefreshView } from '@/components/kit/RefreshView';
import { ResumeCard } from '@/components/settings/ResumeCard';
import { useFetched } from '@/core/fetch/useFetched';
import { useSubmit } from '@/core/fetch/useSubmit';
import { useI18nFormat } from '@/core/i18n/useI18nFormat';
import { myStyleSheet } from '@/core/style/myStyleSheet';
import { directSource } from '@/device/directSettings/directSource';
import { settingMap } from '@/device/directSettings/settingMap';
import { judgePrejudgement } from '@/device/settings/judgePrejudgement';
import { showAlert } from '@/platform/alert';

const commands = [
  { name: 'start', icon: 'icon_app_power-on_24', write: { power: 257 } },
  { name: 'stop', icon: 'icon_app_halt_24', write: { power: 256 } },
  { name: 'restart', icon: 'icon_app_reboot_24', write: { restart: 1 } },
] as const;

/** Starts and stops the device in session. */
export default function DeviceControll() {
  const { t } = useI18nFormat();
  const source = directSource();
  const mayResume = judgePrejudgement(settingMap.breakPoint, source.contextOf({}, {}));
  const device = useFetched(
    mayResume ? source.key : null,
    async (signal) => (await source.read(['breakPoint'], signal)).values,
  );
  const [asked, ask] = useState<(typeof commands)[number]>();
  const [isBusy, run] = useSubmit();

  const send = async ({ name, write }: (typeof commands)[number]) => {
    let isDone = false;
    await run(async (signal) => {
      const outcomes = await source.write(write, signal).catch(() => ({}));
      isDone = Object.values(outcomes).includes('written');
    });
    if (isDone) return;
    // Somebody may open the cabinet after a stop: this is not to be overlooked.
    void showAlert({
      title: t(`directConnection.deviceControl.${name}`),
      text: t('directConnection.deviceControl.notConfirmed'),
      buttons: [{ text: t('confirm'), answer: undefined }],
    });
  };

  return (
    <>
      <RefreshView hasPullRefresh={false}>
        {mayResume && (
          <View style={styles.resume}>
            <ResumeCard to={source} device={device} />
          </View>
        )}
        <MenuCards
          cards={[
            commands.map((command) => ({
              key: command.name,
              title: t(`directConnection.deviceControl.${command.name}`),
              icon: <OdmIcon name={command.icon} size={20} />,
              // The keyboard reaches the rows beneath the waiting sign as well.
              open: () => !isBusy && ask(command),
            })),
          ]}
        />
        <MessageBox
          visible={!!asked}
          message={asked && t(`directConnection.deviceControl.${asked.name}Confirm`)}
          textAlign="center"
          onClose={() => ask(undefined)}
          onConfirm={() => asked && void send(asked)}
        />
      </RefreshView>
      {/* No window: iOS would not open the alert beside it. */}
      {isBusy && <LoadingOverlay maskStyle={myStyleSheet.absoluteFillObject} />}
    </>
  );
}

const styles = myStyleSheet.create({ resume: { paddingTop: 16, paddingHorizontal: 16 } });
