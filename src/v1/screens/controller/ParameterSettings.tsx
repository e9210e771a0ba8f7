import { useHeader } from '@/components/header/useHeader';
import { Empty } from '@/components/kit/Empty';
import { useSubmit } from '@/core/fetch/useSubmit';
import { useI18nFormat } from '@/core/i18n/useI18nFormat';
import { usePageParams } from '@/core/navigation/usePageParams';
import { CommandCards } from '@/v1/controller/CommandCards';
import { needCategoryMap } from '@/v1/controller/needCategoryMap';
import { useDeviceSettings } from '@/v1/controller/useDeviceSettings';
import { PageV1 } from '@/v1/kit/PageV1';
import { TButtonV1 } from '@/v1/kit/TButtonV1';

/** The settings of one category. */
export default function ParameterSettings() {
  const {
    title,
    parameterKeyList: codes,
    navKey = '',
    isProtected = false,
    ...road
  } = usePageParams('/pages/controller/parameterSettings');
  const { t } = useI18nFormat();
  const page = useDeviceSettings(road, { codes });
  const { rows, changes, isLocked } = page;
  const [isBusy, run] = useSubmit();
  useHeader({ title });

  const groups = needCategoryMap[navKey]?.map(({ typeName, settingCodeList }) => ({
    title: typeName && t(typeName),
    codes: settingCodeList,
  }));
  const confirm = () => run(() => page.send(changes, isProtected ? { protectParam: true } : undefined));
  const foot = <TButtonV1 title={t('confirm')} loading={isBusy} disabled={!changes.length} onPress={confirm} />;

  return (
    <PageV1 of={page} foot={!isLocked && foot}>
      {() => (rows.length ? <CommandCards groups={groups ?? [{ codes }]} rows={rows} /> : <Empty />)}
    </PageV1>
  );
}
