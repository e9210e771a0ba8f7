import { useState } from 'react';
import { getUpgradeList, type UpgradableDevice } from '@/api/firmwareUpgradeApi';
import { useTabHeader } from '@/components/header/useTabHeader';
import { Empty } from '@/components/kit/Empty';
import { PagedView } from '@/components/state/PagedView';
import { usePagedList } from '@/core/fetch/usePagedList';
import { useI18nFormat } from '@/core/i18n/useI18nFormat';
import { navigate } from '@/core/navigation/rootNavigation';
import { FirmwareCardItem } from './FirmwareCardItem';
import { FirmwareFilterView } from './FirmwareFilterView';

const noFilter = { orgSearch: null, stationName: null, deviceType: null, deviceModel: null };

const openUpgrade = ({ sn, deviceName }: UpgradableDevice) =>
  navigate('/screens/paramsController/firmwareUpdate', {
    sn,
    deviceName,
    routeName: { name: 'firmware', params: { screen: '/firmware/firmwareList', params: null } },
  });

/** The devices that new firmware waits for. */
export default function FirmwareList() {
  const { t } = useI18nFormat();
  const [search, setSearch] = useState<string | null>(null);
  const devices = usePagedList(
    `${search}`,
    async (pageNo) => {
      const { content, totalPageCount } = await getUpgradeList({ ...noFilter, sn: search, pageNo, pageSize: 10 });
      return { rows: content, isLast: pageNo >= totalPageCount };
    },
    ({ sn }) => sn,
  );
  useTabHeader({});

  return (
    <>
      <FirmwareFilterView showClear onChange={(filter) => setSearch(filter.search ?? '')} />
      <PagedView
        of={devices}
        renderItem={({ item }) => <FirmwareCardItem item={item} onPress={() => openUpgrade(item)} />}
        empty={<Empty text={t('base.toBottom')} />}
      />
    </>
  );
}
