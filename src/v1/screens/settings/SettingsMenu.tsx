import { ScrollView } from 'react-native';
import { MenuCards } from '@/components/kit/MenuCards';
import { useFetched } from '@/core/fetch/useFetched';
import { useSubmit } from '@/core/fetch/useSubmit';
import { useI18nFormat } from '@/core/i18n/useI18nFormat';
import { usePageParams } from '@/core/navigation/usePageParams';
import type { MenuItemV1 } from '@/core/store/slices/commonV1Slice';
import { useStore } from '@/core/store/store';
import appTheme from '@/theme/appTheme';
import { datePattern } from '@/v1/core/customTimeFormatV1';
import { openEntry, useEntries } from '@/v1/core/menu';
import { readOrg, saveOrgSettings } from '@/v1/core/ownRecords';
import { useRoleType, useSessionV1 } from '@/v1/core/session';
import { incomeText } from './incomeText';
import { useDateFormat } from './useDateFormat';

const LANGUAGE = '/pages/settings/languageSetting';
const DATE_FORMAT = '/pages/settings/dateSetting';
/** Hold for everybody in the organisation. */
const ofOrganisation = ['/pages/settings/incomeSetting', '/pages/settings/timeZoneSetting', DATE_FORMAT];

/** What the server's menu lists as settings, with what holds now. */
export default function SettingsMenu() {
  const { t } = useI18nFormat();
  const { menuId = '/pages/settings' } = usePageParams('/pages/settings');
  const { user, org, isFull } = useSessionV1();
  const { mayChange } = useRoleType();
  // Others may have changed it; until it has come, the page shows the last one.
  const record = useFetched(`organisation ${user.orgId}`, readOrg);
  const isCurrent = !record.isAsking && !record.hasFailed;
  const locale = useStore(({ app }) => app.locale);
  const { income, currencyName: currency, currencyId, timeFormat, timeFormatId } = org;
  const chooseDateFormat = useDateFormat();
  const [isBusy, submit] = useSubmit();

  const values: Partial<Record<string, string>> = {
    [LANGUAGE]: appTheme.languageList.find(({ value }) => value === locale)?.name,
    '/pages/settings/incomeSetting': incomeText(income, currency),
    '/pages/settings/timeZoneSetting': org.timeZoneName,
    [DATE_FORMAT]: timeFormat ? datePattern(org) : 'YYYY/MM/DD',
  };

  const changeDateFormat = async () => {
    if (isBusy) return;
    const chosen = await chooseDateFormat(timeFormatId);
    if (!chosen || (isCurrent && String(chosen.id) === String(timeFormatId))) return;
    const change = { timeFormat: chosen.timeFormat, timeFormatId: chosen.id };
    // What got no answer may have been saved all the same.
    if (!(await submit(() => saveOrgSettings(change, t('nextLogin'))))) await record.reload();
  };
  const open = (entry: MenuItemV1) =>
    entry.url === DATE_FORMAT
      ? changeDateFormat()
      : openEntry(entry, { timeZoneId: org.timeZoneId ?? 1, income, currency, currencyId, isSetting: true });

  const mayOpen = ({ url }: MenuItemV1) => url === LANGUAGE || (isFull && (mayChange || !ofOrganisation.includes(url)));
  const cards = useEntries({ menuId })
    .filter(({ url }) => isFull || url !== '/pages/userCenter/accountSafe')
    .map((entry) => [
      {
        key: entry.menuId,
        title: entry.name,
        value: values[entry.url],
        open: mayOpen(entry) ? () => open(entry) : undefined,
      },
    ]);
  return (
    <ScrollView>
      <MenuCards cards={cards} />
    </ScrollView>
  );
}
