import { NetworkList } from '@/components/datalogger/NetworkList';
import { usePageTitle } from '@/components/header/usePageTitle';
import { OptionPage } from '@/components/pickers/OptionPage';
import type { ChosenValue } from '@/components/settings/CustomCommand';
import { textKey } from '@/core/i18n/i18nCore';
import { useI18nFormat } from '@/core/i18n/useI18nFormat';
import { useResult } from '@/core/navigation/answers';
import { usePageParams } from '@/core/navigation/usePageParams';
import { readRouters } from '@/device/link/readRouters';

/** The value of a setting that has many: a grid code, a battery, an access point, a Wi-Fi network. */
export default function PageList() {
  const { settingCode, title, defaultValue, options } = usePageParams('/screens/paramsController/pageList');
  const { t } = useI18nFormat();
  usePageTitle(title);
  const answer = useResult<ChosenValue>();

  if (settingCode === 'wifiName') return <NetworkList read={readRouters} onChoose={(value) => answer({ value })} />;
  return (
    <OptionPage
      items={options.map(({ value, text }) => ({ value: String(value), text: t(textKey(text)) }))}
      isChosen={({ value }) => value === String(defaultValue.value)}
      onChoose={({ value }) => answer({ value: Number(value) })}
    />
  );
}
