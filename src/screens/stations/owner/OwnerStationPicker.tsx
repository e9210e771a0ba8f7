import type { OwnerStationCard } from '@/api/ownerStationApi';
import { HeaderMenu } from '@/components/header/HeaderMenu';
import { HeaderMenuItem } from '@/components/header/HeaderMenuItem';
import { CustomIcon } from '@/components/icons/CustomIcon';
import { NextArrow } from '@/components/kit/rowParts';
import { useI18nFormat } from '@/core/i18n/useI18nFormat';
import { navigate } from '@/core/navigation/rootNavigation';
import { updateOwnerSelectStation } from '@/core/store/slices/userSlice';
import { useStore, useStoreDispatch } from '@/core/store/store';
import { ink } from '@/theme/ink';

interface OwnerStationPickerProps {
  visible: boolean;
  stationList?: readonly Pick<OwnerStationCard, '_id' | 'stationName'>[];
  onClose: () => void;
}

/** Changes the station that the owner's pages show. */
export function OwnerStationPicker({ visible, stationList = [], onClose }: OwnerStationPickerProps) {
  const { t } = useI18nFormat();
  const dispatch = useStoreDispatch();
  const selectedId = useStore(({ user }) => user.ownerSelectStation.id) ?? stationList[0]?._id;

  const manage = () => {
    onClose();
    navigate('owner/station/manage');
  };

  return (
    <HeaderMenu
      visible={visible}
      onClose={onClose}
      side="left"
      footer={<HeaderMenuItem text={t('overView.plantManagement')} sign={<NextArrow />} hasLine onPress={manage} />}
    >
      {stationList.map(({ _id, stationName }, place) => {
        const isChosen = _id === selectedId;
        return (
          <HeaderMenuItem
            key={_id}
            text={stationName}
            isChosen={isChosen}
            sign={isChosen && <CustomIcon name="icon_app_check_16" size={16} color={ink.chosen} />}
            hasLine={place > 0}
            onPress={() => {
              dispatch(updateOwnerSelectStation({ id: _id, name: stationName }));
              onClose();
            }}
          />
        );
      })}
    </HeaderMenu>
  );
}
