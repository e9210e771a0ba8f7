import { useRoute } from '@react-navigation/native';
import { preCheck } from '@/api/deviceTestApi';
import { FieldRow } from '@/components/forms/FieldRow';
import { Button } from '@/components/kit/Button';
import { useSubmit } from '@/core/fetch/useSubmit';
import { i18nFormat, localI18n } from '@/core/i18n/i18nCore';
import { useI18nFormat } from '@/core/i18n/useI18nFormat';
import { navigate } from '@/core/navigation/rootNavigation';
import { showToast } from '@/core/toast/Toast';
import { type CommandProps, useCommandFrame } from './useCommandFrame';

/** A test that was made before has a report; a new one needs the device on the grid. */
async function openAutoTest(sn: string, params: { status?: string }) {
  const { isChecked, deviceStatusAllow } = await preCheck({ deviceSn: sn });
  if (isChecked || (params.status !== 'OFFLINE' && deviceStatusAllow)) {
    navigate('/screens/paramsController/autoTest', { ...params, sn, locale: localI18n.locale });
  } else {
    showToast(i18nFormat('directConnection.autoTest.deviceStatusNotAllow'));
  }
}

/** A title with a button that leads to a page, which finds the params of this one. */
export function ButtonCommand(props: CommandProps) {
  const { t } = useI18nFormat();
  const params = useRoute().params ?? {};
  const { code, setting, context } = props.row;
  const { frame, isDisabled } = useCommandFrame(props);
  const [isBusy, submit] = useSubmit();
  const isAutoTest = code === 'autoTest';

  const open = () => {
    if (isAutoTest) void submit(() => openAutoTest(context.sn, params));
    else if ('route' in setting && setting.route) navigate(setting.route, params);
  };

  return (
    <FieldRow
      {...frame}
      end={
        <Button
          title={t(isAutoTest ? 'directConnection.autoTest.autoTestBtnText' : 'settingBtn')}
          aria-label={`${t(isAutoTest ? 'directConnection.autoTest.autoTestBtnText' : 'settingBtn')}: ${frame.title}`}
          height={32}
          buttonStyle={{ paddingHorizontal: 12 }}
          disabled={isDisabled}
          loading={isBusy}
          onPress={open}
        />
      }
    />
  );
}
