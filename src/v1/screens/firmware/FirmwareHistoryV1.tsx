import { useState } from 'react';
import { useOnBackPress } from '@/components/header/useOnBackPress';
import { CustomIcon } from '@/components/icons/CustomIcon';
import { useFetched } from '@/core/fetch/useFetched';
import { useI18nFormat } from '@/core/i18n/useI18nFormat';
import { openForResult, returnTo } from '@/core/navigation/answers';
import type { FilterChoiceV1, FilterGroupV1 } from '@/core/navigation/params/v1/records';
import { navigate } from '@/core/navigation/rootNavigation';
import { usePageParams } from '@/core/navigation/usePageParams';
import { queryFirmwareHistory } from '@/v1/api/firmware';
import { themeV1 } from '@/v1/brand/themeV1';
import { homeOf, openHomeV1, useSessionV1 } from '@/v1/core/session';
import { deviceKindChoices } from '@/v1/devices/deviceCodes';
import { ListV1 } from '@/v1/kit/ListV1';
import { RecordCard } from '@/v1/kit/RecordCard';
import { SearchV1 } from '@/v1/kit/SearchV1';
import { UpgradeChip } from './UpgradeChip';
import { upgradeQuery } from './upgradeQuery';
import { upgradeStates } from './upgradeStates';

/** The upgrades that were ordered, as a tab or as a page of its own. */
export default function FirmwareHistoryV1() {
  const { t } = useI18nFormat();
  const { isSiteWizard = false } = usePageParams('/pages/firmware/history');
  const { user } = useSessionV1();
  const [text, setText] = useState('');
  const [search, setSearch] = useState('');
  const [choice, setChoice] = useState<FilterChoiceV1>({});
  const query = upgradeQuery(choice, search);
  const upgrades = useFetched(JSON.stringify(query), () => queryFirmwareHistory(query));
  useOnBackPress(() => (isSiteWizard ? openHomeV1('/pages/userCenter') : returnTo(homeOf(user))));

  const isFiltered = Object.values(choice).some((chosen) => [chosen].flat().some((id) => id || id === 0));
  const filter = async () => {
    const groups: FilterGroupV1[] = [
      {
        typeId: 'upgradeStatus',
        typeName: t('updateStatus'),
        type: 'checkbox',
        dataList: upgradeStates.map(({ codes, text: name }) => ({ id: codes, name: t(name) })),
      },
      {
        typeId: 'deviceType',
        typeName: t('deviceType'),
        type: 'checkbox',
        dataList: deviceKindChoices.map(({ id, name }) => ({ id, name: t(name) })),
      },
      {
        typeId: 'time',
        typeName: t('date'),
        type: 'timeSelect',
        placeholder: [t('startTime'), t('endTime')],
      },
    ];
    const answer = await openForResult('/pages/filter/index', {
      title: t('base.filter'),
      dataSource: groups,
      defaultSelectIds: choice,
    });
    if (answer) setChoice(answer.isReset ? {} : answer.selectIds);
  };

  return (
    <>
      <SearchV1
        value={text}
        placeholder={`SN / ${t('powerStationName')}`}
        onChange={setText}
        onSearch={() => (text === search ? void upgrades.reload() : setSearch(text))}
        rightIcon={
          <CustomIcon
            name="icon_app_filter_24"
            size={22}
            color={isFiltered ? themeV1.fontTheme : themeV1.labelColor}
            aria-label={t('base.filter')}
            onPress={() => void filter()}
          />
        }
      />
      <ListV1 list={upgrades} keyOf={({ upgradeId }) => upgradeId}>
        {(upgrade) => (
          <RecordCard
            title={upgrade.deviceSn}
            mark={<UpgradeChip status={upgrade.upgradeStatus} />}
            open={() => navigate('/pages/firmware/historyDetails', { firmwareItem: upgrade })}
            rows={[
              { label: t('deviceName'), value: upgrade.deviceName },
              { label: t('deviceType'), value: upgrade.deviceTypeName },
              { label: t('ownedStation'), value: upgrade.stationName },
              { label: t('createTime'), value: upgrade.createTime },
              { label: t('firmwareAfterVersion'), value: upgrade.upgradeVersion },
            ]}
          />
        )}
      </ListV1>
    </>
  );
}
