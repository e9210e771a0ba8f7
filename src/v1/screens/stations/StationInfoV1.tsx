import { Image, Text, View } from 'react-native';
import { FactRows } from '@/components/cards/FactRows';
import { useHeader } from '@/components/header/useHeader';
import { useOnBackPress } from '@/components/header/useOnBackPress';
import { CustomIcon } from '@/components/icons/CustomIcon';
import { Card } from '@/components/kit/Card';
import { StationPicture } from '@/components/stations/StationPicture';
import { useI18nFormat } from '@/core/i18n/useI18nFormat';
import { returnTo } from '@/core/navigation/answers';
import type { StationRecordV1 } from '@/core/navigation/params/v1/records';
import { navigate } from '@/core/navigation/rootNavigation';
import { usePageParams } from '@/core/navigation/usePageParams';
import { myStyleSheet } from '@/core/style/myStyleSheet';
import { ink } from '@/theme/ink';
import { getStationInfoById } from '@/v1/api/station';
import { themeV1 } from '@/v1/brand/themeV1';
import { useRoleType, useSessionV1 } from '@/v1/core/session';
import { PageV1 } from '@/v1/kit/PageV1';
import { maySaveStation, stationActions } from '@/v1/stations/stationRights';
import { StationShares } from './StationShares';
import { stationFacts } from './stationFacts';
import { useOfStation } from './useOfStation';
import { useSharesV1 } from './useSharesV1';

const here = '/pages/station/stationDetails/stationInfo';

/** What is recorded of a station, and for owners with whom it is shared. */
export default function StationInfoV1() {
  const { t } = useI18nFormat();
  const { stationInfo, previousRoute } = usePageParams(here);
  const { stationId, stationName, share: isShared = false } = stationInfo;
  const { user, isFull } = useSessionV1();
  const mayEdit = isFull && !!stationId && stationActions(user, stationInfo).includes('edit');
  const { isOwner } = useRoleType();
  const station = useOfStation(stationId, getStationInfoById);
  const shares = useSharesV1(isOwner ? stationId : undefined, isShared);
  useHeader({ title: station.value?.name || stationName });
  useOnBackPress(previousRoute ? () => returnTo(previousRoute) : undefined);

  const reload = async () => void (await Promise.all([station.reload(), shares.reload()]));
  return (
    <PageV1 of={{ ...station, reload }}>
      {(record) => (
        <>
          <Photo station={record} />
          <Card>
            <FactRows facts={stationFacts(record, isOwner)} />
            {mayEdit && (
              <CustomIcon
                name="icon_app_edit-primary_18"
                size={18}
                color={themeV1.buttonColor}
                aria-label={t('edit')}
                onPress={() =>
                  navigate('/pages/station/stationDetails/stationInfoEdit', {
                    stationInfo: { id: stationId },
                    previousRoute: here,
                    canSave: maySaveStation(user),
                  })
                }
                style={styles.edit}
              />
            )}
          </Card>
          {isOwner && !!stationId && <StationShares stationId={stationId} isShared={isShared} shares={shares} />}
        </>
      )}
    </PageV1>
  );
}

/** The station's picture with its address along the lower edge. */
const Photo = ({ station: { powerStationPhotos: uri, approximateAddress } }: { station: Partial<StationRecordV1> }) => (
  <View style={styles.photo}>
    {uri ? <Image source={{ uri }} resizeMode="cover" aria-hidden style={styles.image} /> : <StationPicture />}
    <View style={styles.place}>
      <CustomIcon name="icon_app_location_16" size={14} color={ink.paper} />
      <Text selectable style={styles.address}>
        {approximateAddress || '--'}
      </Text>
    </View>
  </View>
);

const styles = myStyleSheet.create({
  photo: { height: 233, borderRadius: 8, overflow: 'hidden' },
  image: { width: '100%', height: '100%' },
  place: {
    position: 'absolute',
    left: 0,
    right: 0,
    bottom: 0,
    flexDirection: 'row',
    alignItems: 'center',
    gap: 6,
    paddingVertical: 8,
    paddingHorizontal: 12,
    backgroundColor: 'rgba(0, 0, 0, 0.5)',
  },
  address: { flex: 1, minWidth: 0, fontSize: 14, lineHeight: 20, fontWeight: 'bold', color: ink.paper },
  edit: { alignSelf: 'flex-end', marginTop: 12 },
});
