import type { ReactNode } from 'react';
import { Text } from 'react-native';
import { useAccent } from '@/components/kit/accent';
import { Card } from '@/components/kit/Card';
import { ConfirmModal } from '@/components/kit/dialogs/ConfirmModal';
import { PressArea } from '@/components/kit/PressArea';
import { useI18nFormat } from '@/core/i18n/useI18nFormat';
import { myStyleSheet } from '@/core/style/myStyleSheet';
import { ink } from '@/theme/ink';
import { LiveText } from '../kit/LiveText';
import { BandView, CheckBand, overBand } from './CheckBand';
import { CheckRing } from './CheckRing';
import { FindingView } from './FindingView';
import type { useMeterCheck } from './useMeterCheck';

interface MeterCheckViewProps {
  check: ReturnType<typeof useMeterCheck>;
  /** Whether the user may go on; tells those who may not. */
  maySend: () => boolean;
  /** Offers another check after this one, and tells what was found in plain words and characters. */
  isRepeatable?: boolean;
  /** Stands above what was found. */
  children?: ReactNode;
}

/** Lets an inverter check how its meter is wired, and shows what it found. */
export function MeterCheckView({ check, maySend, isRepeatable = false, children }: MeterCheckViewProps) {
  const { t } = useI18nFormat();
  const { buttonColor } = useAccent();
  const { finding, isBusy } = check;

  const isOver = !!finding && !isRepeatable;
  const label = isOver
    ? t('ctCheck.finished')
    : isBusy
      ? `${check.secondsLeft}s`
      : t(check.hasRun ? 'ctCheck.againTest' : 'ctCheck.startTest');

  return (
    <>
      <BandView>
        <CheckBand>
          <PressArea
            disabled={isBusy || isOver}
            aria-busy={isBusy}
            onPress={() => maySend() && check.start()}
            style={styles.start}
          >
            <CheckRing size={220} isTurning={isBusy && !check.isLate}>
              <Text style={[styles.label, { color: buttonColor }, isBusy && styles.seconds]}>{label}</Text>
            </CheckRing>
          </PressArea>
        </CheckBand>
        <Card containerStyle={overBand} contentStyle={styles.card}>
          {children}
          {finding ? (
            <FindingView finding={finding} isPlain={isRepeatable} />
          ) : (
            <LiveText role="status" style={styles.text}>
              {t(isBusy ? 'ctCheck.tesingText' : 'ctCheck.startCTTest')}
            </LiveText>
          )}
        </Card>
      </BandView>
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
  label: { paddingHorizontal: 8, fontSize: 18, lineHeight: 24, textAlign: 'center' },
  seconds: { fontSize: 32, lineHeight: 40, fontVariant: ['tabular-nums'] },
  card: { gap: 8, paddingVertical: 20 },
  text: { fontSize: 16, lineHeight: 24, textAlign: 'center', color: ink.strong },
});
