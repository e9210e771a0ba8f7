import { Text } from 'react-native';
import { CheckRing } from '@/components/checks/CheckRing';
import { useMeterCheck } from '@/components/checks/useMeterCheck';
import { Card } from '@/components/kit/Card';
import { ConfirmModal } from '@/components/kit/dialogs/ConfirmModal';
import { Empty } from '@/components/kit/Empty';
import { PressArea } from '@/components/kit/PressArea';
import { RefreshView } from '@/components/kit/RefreshView';
import { useSendGuard } from '@/components/role/useSendGuard';
import { useI18nFormat } from '@/core/i18n/useI18nFormat';
import { usePageParams } from '@/core/navigation/usePageParams';
import { myStyleSheet } from '@/core/style/myStyleSheet';
import appTheme from '@/theme/appTheme';
import { ink } from '@/theme/ink';
import { CheckBand, overBand } from './CheckBand';
import { FindingView } from './FindingView';

/** Lets an inverter check how its meter is wired, and shows what it found. */
export default function MeterDetecResult() {
  const { sn } = usePageParams('/screens/paramsController/meterDetecResult');
  return sn ? <MeterCheck key={sn} sn={sn} /> : <Empty />;
}

function MeterCheck({ sn }: { sn: string }) {
  const { t } = useI18nFormat();
  const { maySend } = useSendGuard();
  const check = useMeterCheck(sn);
  const { finding, isBusy } = check;

  const label = finding
    ? t('ctCheck.finished')
    : isBusy
      ? `${check.secondsLeft}s`
      : t(check.hasRun ? 'ctCheck.againTest' : 'ctCheck.startTest');

  return (
    <>
      <RefreshView hasPullRefresh={false}>
        <CheckBand>
          <PressArea
            disabled={isBusy || !!finding}
            aria-busy={isBusy}
            onPress={() => maySend() && check.start()}
            style={styles.start}
          >
            <CheckRing size={220} isTurning={isBusy && !check.isLate}>
              <Text style={[styles.label, isBusy && styles.seconds]}>{label}</Text>
            </CheckRing>
          </PressArea>
        </CheckBand>
        <Card containerStyle={overBand} contentStyle={styles.card}>
          {finding ? (
            <FindingView finding={finding} />
          ) : (
            <Text role="status" style={styles.text}>
              {t(isBusy ? 'ctCheck.tesingText' : 'ctCheck.startCTTest')}
            </Text>
          )}
        </Card>
      </RefreshView>
      <ConfirmModal
        visible={check.isLate}
        title={t('ctCheck.testTimeout')}
        content={t('ctCheck.taskTimeout')}
        cancelText={t('ctCheck.keepWait')}
        confirmText={t('ctCheck.endDetection')}
        cancel={check.keepWaiting}
        confirm={check.giveUp}
      />
    </>
  );
}

const styles = myStyleSheet.create({
  start: { borderRadius: 110 },
  label: { paddingHorizontal: 8, fontSize: 18, lineHeight: 24, textAlign: 'center', color: appTheme.buttonColor },
  seconds: { fontSize: 32, lineHeight: 40, fontVariant: ['tabular-nums'] },
  card: { paddingVertical: 20 },
  text: { fontSize: 16, lineHeight: 24, textAlign: 'center', color: ink.strong },
});
