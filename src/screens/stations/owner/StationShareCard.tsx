import dayjs from 'dayjs';
import { useState } from 'react';
import { Text, View } from 'react-native';
import { useChangeOnce } from '@/api/changeOnce';
import { deleteStationShare, getStationList, queryStationSharesSub, type StationShare } from '@/api/ownerStationApi';
import { patience } from '@/api/patience';
import { removeOnce } from '@/api/removeOnce';
import { useDatePattern } from '@/components/history/useDatePattern';
import { CustomIcon } from '@/components/icons/CustomIcon';
import { Button } from '@/components/kit/Button';
import { Card } from '@/components/kit/Card';
import { ConfirmModal } from '@/components/kit/dialogs/ConfirmModal';
import { Empty } from '@/components/kit/Empty';
import { layoutStyles } from '@/components/kit/layoutStyles';
import { PressArea } from '@/components/kit/PressArea';
import { useSendGuard } from '@/components/role/useSendGuard';
import { StateView } from '@/components/state/StateView';
import { ShareItem } from '@/components/stations/ShareItem';
import type { Fetched } from '@/core/fetch/useFetched';
import { useSubmit } from '@/core/fetch/useSubmit';
import { i18nFormat } from '@/core/i18n/i18nCore';
import { useI18nFormat } from '@/core/i18n/useI18nFormat';
import { updateStationList } from '@/core/store/slices/commonSlice';
import { useStoreDispatch } from '@/core/store/store';
import { myStyleSheet } from '@/core/style/myStyleSheet';
import appTheme from '@/theme/appTheme';
import { ink } from '@/theme/ink';
import { AddShareDialog } from './AddShareDialog';

interface StationShareCardProps {
  stationId: string;
  /** The station belongs to somebody else, who shares it with the user. */
  isShare: boolean;
  shares: Fetched<StationShare[]>;
}

/** Who else sees the station: its visitors, or the owner who shares it. */
export function StationShareCard({ stationId, isShare, shares }: StationShareCardProps) {
  const { t } = useI18nFormat();
  const dispatch = useStoreDispatch();
  const { maySend } = useSendGuard();
  const datePattern = useDatePattern();
  const [isAdding, setAdding] = useState(false);
  const [removed, setRemoved] = useState<StationShare>();
  const [isBusy, run] = useSubmit();
  const change = useChangeOnce();
  const list = shares.value ?? [];
  const [before, after] = t('stationShare.shareNumber').split('xxx');

  const askToRemove = (share: StationShare) => maySend() && setRemoved(share);

  const remove = (share: StationShare) =>
    void run(async () => {
      const { toUserId, fromUserId } = share;
      await removeOnce(
        `${stationId} ${toUserId}`,
        () => deleteStationShare({ stationId, toUserId, fromUserId }),
        async () =>
          isShare
            ? (await getStationList({ searchFilter: '' }, patience)).some(({ _id }) => _id === stationId)
            : (await queryStationSharesSub({ stationId })).some((left) => left.toUserId === toUserId),
      );
      // By now the question may be about somebody else.
      setRemoved((asked) => (asked === share ? undefined : asked));
      // A station that was given up is no longer the user's to ask about.
      if (isShare) dispatch(updateStationList(true));
      else void shares.reload();
    });

  return (
    <>
      <Card containerStyle={layoutStyles.container}>
        <View style={styles.header}>
          {isShare ? (
            <Text style={styles.title}>{t('stationShare.owner')}</Text>
          ) : (
            <>
              <Text numberOfLines={2} style={styles.count}>
                {before}
                <Text style={styles.number}>{shares.value ? list.length : '--'}</Text>
                {after}
              </Text>
              <PressArea
                aria-label={t('stationShare.addShare')}
                onPress={() => maySend() && setAdding(true)}
                style={styles.add}
              >
                <CustomIcon name="add-device" size={18} color={appTheme.buttonColor} />
              </PressArea>
            </>
          )}
        </View>
        <StateView isCard of={shares} empty={<Empty text={t('stationShare.noShare')} />}>
          {(known) =>
            known.map((share, place) => (
              <View key={share.toUserId} style={place > 0 && styles.line}>
                <ShareItem
                  share={share}
                  since={share.createTime && dayjs(share.createTime).format(datePattern)}
                  isShare={isShare}
                  onRemove={isShare ? undefined : () => askToRemove(share)}
                />
              </View>
            ))
          }
        </StateView>
      </Card>
      {isShare && list.length > 0 && (
        <Button
          title={t('stationShare.liftStation')}
          isBorder
          containerStyle={styles.lift}
          onPress={() => askToRemove(list[0])}
        />
      )}
      {isAdding && (
        <AddShareDialog
          stationId={stationId}
          change={change}
          onShared={() => void shares.reload()}
          onClose={() => setAdding(false)}
        />
      )}
      <ConfirmModal
        // After a lost answer the list may show that he is gone.
        visible={list.some(({ toUserId }) => toUserId === removed?.toUserId)}
        title={
          isShare
            ? t('stationShare.liftStation')
            : i18nFormat('stationShare.removePerson', { name: removed?.name || removed?.account || '' })
        }
        content={t(isShare ? 'stationShare.liftTips' : 'stationShare.removeTips')}
        confirmText={t(isShare ? 'stationShare.lift' : 'stationShare.remove')}
        isSensitive
        confirmBtnDisabled={isBusy}
        cancel={() => setRemoved(undefined)}
        confirm={() => removed && remove(removed)}
      />
    </>
  );
}

const styles = myStyleSheet.create({
  header: {
    minHeight: 36,
    flexDirection: 'row',
    alignItems: 'center',
    justifyContent: 'space-between',
    marginTop: -4,
    borderBottomWidth: 1,
    borderBottomColor: ink.field,
  },
  title: { fontSize: 16, lineHeight: 24, fontWeight: 'bold', color: ink.strong },
  count: { flex: 1, fontSize: 12, color: ink.strong },
  number: { fontSize: 16, fontWeight: 'bold', color: appTheme.buttonColor },
  add: { width: 60, height: 40, alignItems: 'flex-end', justifyContent: 'center' },
  line: { borderTopWidth: 1, borderTopColor: ink.field },
  lift: { marginTop: 16, marginHorizontal: 16 },
});
