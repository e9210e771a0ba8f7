import { useState } from 'react';
import { useOnBackPress } from '@/components/header/useOnBackPress';
import { useFetched } from '@/core/fetch/useFetched';
import { useI18nFormat } from '@/core/i18n/useI18nFormat';
import { navigate } from '@/core/navigation/rootNavigation';
import { usePageParams } from '@/core/navigation/usePageParams';
import { queryFirmwareDevice } from '@/v1/api/firmware';
import { themeV1 } from '@/v1/brand/themeV1';
import { openHomeV1 } from '@/v1/core/session';
import { ListV1 } from '@/v1/kit/ListV1';
import { RecordCard } from '@/v1/kit/RecordCard';
import { SearchV1 } from '@/v1/kit/SearchV1';

/** The devices that newer firmware waits for. */
export default function FirmwareListV1() {
  const { t } = useI18nFormat();
  const { isSiteWizard = false } = usePageParams('/pages/firmware/firmwareList');
  const [text, setText] = useState('');
  const [snOrStation, setSearch] = useState('');
  const devices = useFetched(snOrStation, () => queryFirmwareDevice({ snOrStation }));
  useOnBackPress(isSiteWizard ? () => openHomeV1('/pages/userCenter') : undefined);

  return (
    <>
      <SearchV1
        value={text}
        placeholder={`SN / ${t('powerStationName')}`}
        onChange={setText}
        onSearch={() => (text === snOrStation ? void devices.reload() : setSearch(text))}
      />
      <ListV1 list={devices} keyOf={({ sn }) => sn}>
        {(device) => (
          <RecordCard
            title={device.sn}
            open={() => navigate('/pages/firmware/updateDetails', { firmwareItem: device })}
            rows={[
              { label: t('deviceName'), value: device.deviceName },
              { label: t('deviceType'), value: device.deviceType },
              { label: t('ownedStation'), value: device.stationName },
              { label: t('newNewVersion'), value: device.latestVersion, color: themeV1.fontTheme },
            ]}
          />
        )}
      </ListV1>
    </>
  );
}
