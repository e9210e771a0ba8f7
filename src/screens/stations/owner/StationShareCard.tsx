import dayjs from 'dayjs';
import { useState } from 'react';
import { Image, Text, View } from 'react-native';
import { deleteStationShare, type StationShare } from '@/api/ownerStationApi';
import { CustomIcon } from '@/components/icons/CustomIcon';
import { Button } from '@/components/kit/Button';
import { Card } from '@/components/kit/Card';
import { ConfirmModal } from '@/components/kit/dialogs/ConfirmModal';
import { Empty } from '@/components/kit/Empty';
import { layoutStyles } from '@/components/kit/layoutStyles';
import { PressArea } from '@/components/kit/PressArea';
import { StateView } from '@/components/state/StateView';
import type { Fetched } from '@/core/fetch/useFetched';
import { useSubmit } from '@/core/fetch/useSubmit';
import { i18nFormat } from '@/core/i18n/i18nCore';
import { useI18nFormat } from '@/core/i18n/useI18nFormat';
import { updateStationList } from '@/core/store/slices/commonSlice';
import { useStore, useStoreDispatch } from '@/core/store/store';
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
  const [isAdding, setAdding] = useState(false);
  const [removed, setRemoved] = useState<StationShare>();
  const [isBusy, run] = useSubmit();
  const list = shares.value ?? [];
  const [before, after] = t('stationShare.shareNumber').split('xxx');

  const remove = ({ toUserId, fromUserId }: StationShare) =>
    void run(async () => {
      await deleteStationShare({ stationId, toUserId, fromUserId });
      setRemoved(undefined);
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
              <Text numberOfLines={1} style={styles.count}>
                {before}
                <Text style={styles.number}>{shares.value ? list.length : '--'}</Text>
                {after}
              </Text>
              <PressArea aria-label={t('stationShare.addShare')} onPress={() => setAdding(true)} style={styles.add}>
                <CustomIcon name="add-device" size={18} color={appTheme.buttonColor} />
              </PressArea>
            </>
          )}
        </View>
        <StateView isCard of={shares} empty={<Empty text={t('stationShare.noShare')} />}>
          {(known) =>
            known.map((share, place) => (
              <View key={share.toUserId} style={place > 0 && styles.line}>
                <ShareItem share={share} isShare={isShare} onRemove={() => setRemoved(share)} />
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
          onPress={() => setRemoved(list[0])}
        />
      )}
      {isAdding && (
        <AddShareDialog stationId={stationId} onShared={() => void shares.reload()} onClose={() => setAdding(false)} />
      )}
      <ConfirmModal
        visible={!!removed}
        title={
          isShare
            ? t('stationShare.liftStation')
            : i18nFormat('stationShare.removePerson', { name: removed?.name ?? '' })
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

interface ShareItemProps {
  share: StationShare;
  isShare: boolean;
  onRemove: () => void;
}

function ShareItem({ share: { name, account, imageUrl, createTime }, isShare, onRemove }: ShareItemProps) {
  const { t } = useI18nFormat();
  const datePattern = useStore(({ app }) => app.dateType) || 'YYYY.MM.DD';
  const facts = [
    { label: t(isShare ? 'station.ownerMail' : 'station.visitorMail'), value: account },
    { label: t('station.shareDate'), value: createTime && dayjs(createTime).format(datePattern) },
  ];
  return (
    <View style={styles.item}>
      <View style={styles.person}>
        {imageUrl ? (
          <Image source={{ uri: imageUrl }} style={styles.avatar} aria-hidden />
        ) : (
          <CustomIcon name="morentouxiang" size={54} color={ink.faint} />
        )}
        {!isShare && (
          <PressArea
            aria-label={i18nFormat('stationShare.removePerson', { name })}
            onPress={onRemove}
            hitSlop={10}
            style={styles.remove}
          >
            <Text numberOfLines={1} style={styles.removeText}>
              {t('stationShare.remove')}
            </Text>
          </PressArea>
        )}
      </View>
      <View style={styles.facts}>
        <Text numberOfLines={1} style={styles.name}>
          {name}
        </Text>
        {facts.map(({ label, value }) => (
          <Text key={label} style={styles.fact}>
            {`${label}   `}
            <Text style={styles.value}>{value || '--'}</Text>
          </Text>
        ))}
      </View>
    </View>
  );
}

const styles = myStyleSheet.create({
  header: {
    height: 36,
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
  item: { minHeight: 134, flexDirection: 'row', alignItems: 'center' },
  person: { width: '30%', alignItems: 'center' },
  avatar: { width: 50, height: 50, borderRadius: 25 },
  remove: {
    minWidth: 68,
    height: 24,
    justifyContent: 'center',
    marginTop: 10,
    paddingHorizontal: 8,
    borderWidth: 1,
    borderColor: appTheme.buttonColor,
    borderRadius: 12,
  },
  removeText: { fontSize: 11, color: appTheme.buttonColor, textAlign: 'center' },
  facts: { flex: 1, paddingLeft: 16 },
  name: { marginBottom: 12, fontSize: 16, lineHeight: 22, fontWeight: 'bold', color: ink.strong },
  fact: { fontSize: 12, lineHeight: 18, color: ink.normal },
  value: { color: ink.strong },
});
