import type { FirmwareUpgradeRecord, UpgradableDevice } from '@/api/firmwareUpgradeApi';
import { NoticeLines } from '@/components/cards/NoticeLines';
import { BurnChip } from '@/components/firmware/BurnChip';
import { versionLabel } from '@/components/firmware/versionLabel';
import { Card } from '@/components/kit/Card';
import { useI18nFormat } from '@/core/i18n/useI18nFormat';
import { myStyleSheet } from '@/core/style/myStyleSheet';
import { ink } from '@/theme/ink';
import { upgradeTime } from './upgradeTime';

type FirmwareCardItemProps = { onPress: () => void } & (
  | { item: UpgradableDevice; isFirmwareHistory?: false }
  | { item: FirmwareUpgradeRecord; isFirmwareHistory: true }
);

/** A device that waits for new firmware, or one that got it. */
export function FirmwareCardItem({ onPress, ...row }: FirmwareCardItemProps) {
  const { t } = useI18nFormat();
  const { sn, deviceName, deviceModel, stationName } = row.item;
  const versions = row.isFirmwareHistory
    ? [
        { label: t('notice.creatTime'), value: upgradeTime(row.item.createTime), isWhole: true },
        { label: t('updated.version'), value: row.item.afterVersion },
      ]
    : [
        {
          label: versionLabel(t('directConnection.quickSetting.latestVersion')),
          value: row.item.lastestVersion,
          color: ink.violet,
        },
      ];
  return (
    <Card onPress={onPress} containerStyle={styles.card}>
      <NoticeLines
        title={sn}
        sign={row.isFirmwareHistory && <BurnChip status={row.item.status} />}
        hasLine={row.isFirmwareHistory}
        rows={[
          { label: t('device.baseInfo.deviceName'), value: deviceName },
          { label: t('device.deviceType'), value: deviceModel },
          { label: t('device.baseInfo.stationName'), value: stationName, isWhole: true },
          ...versions,
        ]}
      />
    </Card>
  );
}

const styles = myStyleSheet.create({ card: { width: 'auto', marginHorizontal: 16, marginBottom: 12 } });
