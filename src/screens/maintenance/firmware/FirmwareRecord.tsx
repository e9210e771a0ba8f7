// biome-ignore-all lint/suspicious/noArrayIndexKey: the parts of an upgrade are told by their order only
import { View } from 'react-native';
import { getUpgradeDetail } from '@/api/firmwareUpgradeApi';
import { NoticeLines } from '@/components/cards/NoticeLines';
import { BurnChip } from '@/components/firmware/BurnChip';
import { PartCard } from '@/components/firmware/PartCard';
import { Card } from '@/components/kit/Card';
import { RefreshView } from '@/components/kit/RefreshView';
import { StateView } from '@/components/state/StateView';
import { useFetched } from '@/core/fetch/useFetched';
import { textKey } from '@/core/i18n/i18nCore';
import { useI18nFormat } from '@/core/i18n/useI18nFormat';
import { usePageParams } from '@/core/navigation/usePageParams';
import { myStyleSheet } from '@/core/style/myStyleSheet';
import { upgradeTime } from './upgradeTime';

/** One upgrade, and how far each part of its firmware is. */
export default function FirmwareRecord() {
  const { taskId } = usePageParams('/screens/common/settings/upgrade/FirmwareRecord');
  const { t } = useI18nFormat();
  const upgrade = useFetched(taskId, () => getUpgradeDetail({ taskId }));

  return (
    <RefreshView onRefresh={upgrade.reload}>
      <StateView of={upgrade}>
        {(task) => (
          <View style={styles.cards}>
            <Card>
              <NoticeLines
                title={task.sn}
                sign={<BurnChip status={task.result} />}
                hasLine
                rows={[
                  { label: t('device.baseInfo.deviceName'), value: task.deviceName },
                  { label: t('device.deviceType'), value: task.deviceModel },
                  { label: t('device.baseInfo.stationName'), value: task.stationName },
                  { label: t('notice.creatTime'), value: upgradeTime(task.createTime), isWhole: true },
                  { label: t('pre.upgrade.version'), value: task.preVersion },
                  { label: t('updated.version'), value: task.afterVersion, isWhole: true },
                ]}
              />
            </Card>
            {(task.burnInfos ?? []).map(({ startTime, endTime, ...part }, index) => (
              <PartCard
                key={index}
                title={t(textKey(`firmware${index + 1}`))}
                startTime={upgradeTime(startTime)}
                endTime={upgradeTime(endTime)}
                {...part}
              />
            ))}
          </View>
        )}
      </StateView>
    </RefreshView>
  );
}

const styles = myStyleSheet.create({ cards: { gap: 12, padding: 16 } });
