import { useRoute } from '@react-navigation/native';
import { useEffect, useRef } from 'react';
import { textKey } from '@/core/i18n/i18nCore';
import { useI18nFormat } from '@/core/i18n/useI18nFormat';
import { openForResult } from '@/core/navigation/answers';
import type { RouteName } from '@/core/navigation/RouteParams';
import { directConnect } from '@/core/session/sessionGlobals';
import { getWorkModeList } from '@/device/settings/table/settingOptionLists';
import type { FieldProps, PageLinkType } from './formFieldOption';
import { pageLinkRoutes } from './pageLinkRoutes';
import { pageLinkText } from './pageLinkText';
import { ValueRow } from './ValueRow';

interface PageLinkFieldProps extends FieldProps {
  type?: PageLinkType;
}

/**
 * A value that is chosen on a page of its own. That page finds the present choice in its params, under the name that
 * it has in the form, and answers by `useResult`.
 */
export function PageLinkField({
  type = 'page',
  route = pageLinkRoutes[type],
  extraParams,
  topValue = {},
  value,
  rowValue = value,
  displayText,
  onChange,
  ...row
}: PageLinkFieldProps) {
  const { t } = useI18nFormat();
  const pageParams = useRoute().params;
  const isWorkMode = route.includes('paramSetting/workModel');
  const workMode =
    isWorkMode && getWorkModeList(directConnect.sn, undefined, true).find((mode) => mode.value === topValue.value);

  const workModeParams = { settingCode: 'workMode', defaultValue: { value: topValue.value } };

  /** The form may have changed by the time the answer comes. */
  const report = useRef(onChange);
  useEffect(() => {
    report.current = onChange;
  });

  const open = async () => {
    const common = { ...pageParams, ...extraParams };
    // The form of a network holds a password, which has no place among the params of a page.
    const isNetwork = type === 'wifiList';
    const params = isNetwork ? common : { ...common, ...topValue, topValue, ...(isWorkMode && workModeParams) };
    const page = (isWorkMode ? route : `/common/${route}`) as RouteName;
    const answer = await openForResult(page, params, isNetwork ? rowValue : undefined);
    if (answer !== undefined) report.current?.(answer);
  };

  return (
    <ValueRow
      {...row}
      text={displayText || (workMode ? t(textKey(workMode.text)) : pageLinkText(value))}
      onPress={open}
    />
  );
}
