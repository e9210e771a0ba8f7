import { OdmIcon } from '@/components/icons/OdmIcon';
import { Empty } from '@/components/kit/Empty';
import { MenuCards } from '@/components/kit/MenuCards';
import { RefreshView } from '@/components/kit/RefreshView';
import { StateView } from '@/components/state/StateView';
import { useSubmit } from '@/core/fetch/useSubmit';
import { useI18nFormat } from '@/core/i18n/useI18nFormat';
import { usePageParams } from '@/core/navigation/usePageParams';
import { store } from '@/core/store/store';
import { showToast } from '@/core/toast/Toast';
import { showAlert } from '@/platform/alert';
import { sendCommand } from '@/v1/api/deviceSetting';
import { getConfigParams } from '@/v1/controller/sendSettings';
import type { SettingOptionV1 } from '@/v1/controller/types';
import { useCatalogue } from '@/v1/controller/useCatalogue';
import { failureText } from '@/v1/core/failureText';
import { deviceLabelV1 } from '@/v1/devices/deviceLabelV1';
import { ask } from '@/v1/kit/questions';

/** By option code. */
const icons = { 257: 'icon_app_power-on_24', 256: 'icon_app_halt_24', 1: 'icon_app_reboot_24' } as const;

/** The answer; nothing as soon as the session ends, since no answer reaches the client after it. */
async function inSession<Answer>(answer: Promise<Answer>): Promise<Answer | undefined> {
  const { token } = store.getState().commonV1;
  let stop = () => {};
  const end = new Promise<undefined>((resolve) => {
    stop = store.subscribe(() => store.getState().commonV1.token !== token && resolve(undefined));
  });
  return Promise.race([answer, end]).finally(stop);
}

/** Starts, stops and restarts a device from afar. */
export default function DeviceMaintain() {
  const { deviceInfo, isOnline = false, selectorKey = '' } = usePageParams('/pages/configuration/switchSetting');
  const { t } = useI18nFormat();
  const catalogue = useCatalogue(deviceInfo);
  const [isBusy, run] = useSubmit();
  const item = catalogue.value?.settingMap?.onoffsetting;

  const send = async ({ code, name }: SettingOptionV1) => {
    if (!item) return;
    // One device among many; the user may look at another one when the answer comes.
    const label = deviceLabelV1(deviceInfo);
    const text = `${t('onOrOffRemind').replaceAll('xxx', name)}\n\n${label}`;
    if (!(await ask({ title: t('remind'), text }))) return;
    const params = getConfigParams(deviceInfo, [{ ...item, value: code, valueName: name }]);
    await run(async () => {
      try {
        // Whoever ends the session is told at once, before anybody logs in.
        if (!(await inSession(sendCommand(params)))) throw new Error();
        showToast({ title: `${label}\n${t('hasSendConfig')}`, type: 'success' });
      } catch (failure) {
        // Somebody may open the cabinet after a stop: this is not to be overlooked.
        const reason = [label, failureText(failure), t('directConnection.deviceControl.notConfirmed')];
        void showAlert({
          title: name,
          text: reason.filter(Boolean).join('\n\n'),
          buttons: [{ text: t('confirm'), answer: undefined }],
          outlivesSession: true,
        });
      }
    });
  };

  return (
    <RefreshView onRefresh={catalogue.reload}>
      <StateView of={catalogue}>
        {({ [selectorKey]: list }) => {
          const options = (Array.isArray(list) ? list : []) as readonly SettingOptionV1[];
          const entries = options.map((option) => {
            const icon = icons[option.code as keyof typeof icons];
            return {
              key: String(option.code),
              title: option.name,
              icon: icon && <OdmIcon name={icon} size={20} />,
              open: isOnline ? () => void (!isBusy && send(option)) : undefined,
            };
          });
          return entries.length ? <MenuCards cards={[entries]} /> : <Empty />;
        }}
      </StateView>
    </RefreshView>
  );
}
