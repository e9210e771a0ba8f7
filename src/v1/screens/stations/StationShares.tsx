import { Text, View } from 'react-native';
import { removeOnce } from '@/api/removeOnce';
import { Card } from '@/components/kit/Card';
import { StateView } from '@/components/state/StateView';
import { ShareItem } from '@/components/stations/ShareItem';
import type { Fetched } from '@/core/fetch/useFetched';
import { useI18nFormat } from '@/core/i18n/useI18nFormat';
import type { IdV1 } from '@/core/navigation/params/v1/records';
import { myStyleSheet } from '@/core/style/myStyleSheet';
import { showToast } from '@/core/toast/Toast';
import { ink } from '@/theme/ink';
import { queryOwnerStationList, queryShareTo, type StationShareV1, unbindStationShare } from '@/v1/api/station';
import { themeV1 } from '@/v1/brand/themeV1';
import { openHomeV1, useSessionV1 } from '@/v1/core/session';
import { askToDelete } from '@/v1/kit/askToDelete';
import { ask } from '@/v1/kit/questions';
import { TButtonV1 } from '@/v1/kit/TButtonV1';

interface StationSharesProps {
  stationId: IdV1;
  /** The station belongs to somebody else, who shares it with the user. */
  isShared: boolean;
  shares: Fetched<StationShareV1[]>;
}

const nameOf = ({ firstName, username, email }: StationShareV1) => firstName || username || (email ?? '').split('@')[0];

/** The visitors of an owner's station, or who shares it with him; either can end it. */
export function StationShares({ stationId, isShared, shares }: StationSharesProps) {
  const { t } = useI18nFormat();
  const { user, isFull } = useSessionV1();
  const [before, after] = t('shareToDesc').split('xxx');
  const [sharer] = shares.value ?? [];

  /** `isListed` tells whether it goes on, should the answer get lost. */
  const end = (
    { fromUserId, toUserId }: Pick<StationShareV1, 'fromUserId' | 'toUserId'>,
    isListed: () => Promise<boolean>,
  ) =>
    removeOnce(
      `${stationId} ${toUserId}`,
      () => unbindStationShare({ email: '', fromUserId, stationId, toUserId }),
      isListed,
    );

  const leave = async () => {
    const hasLeft = await ask({
      title: t('unbindPlant'),
      text: t('vistorUnbindInfo'),
      yes: t('jiechu'),
      isDestructive: true,
      work: () =>
        end({ fromUserId: sharer.fromUserId, toUserId: user.id }, async () =>
          (await queryOwnerStationList()).some(({ id }) => String(id) === String(stationId)),
        ),
    });
    if (!hasLeft) return;
    // The station is no longer the user's to ask about.
    openHomeV1('/pages/station');
    showToast(t('untieSuccess'));
  };

  const remove = async (share: StationShareV1) => {
    const isRemoved = await askToDelete({
      title: t('removeTexttt'),
      text: t('ownerUnbindInfo'),
      label: t('visitorEmail'),
      name: share.email,
      work: () =>
        end(share, async () => (await queryShareTo({ stationId })).some(({ toUserId }) => toUserId === share.toUserId)),
    });
    if (!isRemoved) return;
    showToast(t('untieSuccess'));
    await shares.reload();
  };

  return (
    <>
      <Card>
        {!isShared && (
          <Text style={styles.count}>
            {before}
            <Text style={styles.number}>{shares.value?.length ?? '--'}</Text>
            {after}
          </Text>
        )}
        <StateView isCard of={shares} empty={<View />}>
          {(list) =>
            list.map((share) => (
              <ShareItem
                key={`${share.fromUserId} ${share.toUserId}`}
                share={{ name: nameOf(share), account: share.email, imageUrl: share.avatarPath }}
                since={share.createTime}
                isShare={isShared}
                onRemove={isFull && !isShared ? () => void remove(share) : undefined}
              />
            ))
          }
        </StateView>
      </Card>
      {isFull && isShared && sharer && (
        <TButtonV1 title={t('unbindPlant')} buttonStyle={styles.leave} onPress={() => void leave()} />
      )}
    </>
  );
}

const styles = myStyleSheet.create({
  leave: { backgroundColor: themeV1.errTipsColor },
  count: { fontSize: 14, lineHeight: 24, color: ink.strong },
  number: { fontSize: 18, fontWeight: 'bold', color: themeV1.buttonColor },
});
