import { type ReactNode, useState } from 'react';
import { Text, useWindowDimensions, View } from 'react-native';
import type { MeterCheckStatus } from '@/api/deviceTestApi';
import { CustomIcon } from '@/components/icons/CustomIcon';
import { useAccent } from '@/components/kit/accent';
import { Button } from '@/components/kit/Button';
import { Card } from '@/components/kit/Card';
import { RemindModal } from '@/components/kit/dialogs/RemindModal';
import { LiveText } from '@/components/kit/LiveText';
import { Step } from '@/components/kit/Step';
import { useSafeBottomHeight } from '@/components/kit/useSafeBottomHeight';
import { deviceStatusMap } from '@/core/enums/domainMaps';
import { useSubmit } from '@/core/fetch/useSubmit';
import { i18nFormat } from '@/core/i18n/i18nCore';
import { useI18nFormat } from '@/core/i18n/useI18nFormat';
import { myStyleSheet } from '@/core/style/myStyleSheet';
import { partProblem } from '@/device/checks/meterCheck';
import { ink } from '@/theme/ink';
import { BandView, CheckBand, overBand } from './CheckBand';
import { CheckRing } from './CheckRing';
import { checkedParts } from './checkedParts';
import { MeterWiringPicture } from './MeterWiringPicture';

interface MeterCheckStepsProps {
  askStatus: () => Promise<MeterCheckStatus>;
  /** Whether the user may go on; tells those who may not. */
  maySend: () => boolean;
  /** All is ready and the check can begin. */
  onReady: () => void;
  /** Stands above each step. */
  children?: ReactNode;
}

/** Makes sure that inverter, battery and meter are ready for the check of the meter, one after the other. */
export function MeterCheckSteps({ askStatus, maySend, onReady, children }: MeterCheckStepsProps) {
  const { t } = useI18nFormat();
  const { buttonColor } = useAccent();
  const paddingBottom = useSafeBottomHeight();
  const { height } = useWindowDimensions();
  const [place, setPlace] = useState(0);
  const [isReady, setReady] = useState(false);
  const [isChecking, run] = useSubmit();
  const [reason, setReason] = useState('');
  const [isReasonOpen, setReasonOpen] = useState(false);
  const step = checkedParts.at(place);

  const check = ({ part }: (typeof checkedParts)[number]) => {
    if (!maySend()) return;
    void run(async () => {
      const status = await askStatus();
      const problem = partProblem(part, status);
      setReady(!problem);
      if (!problem) return;
      const statusText = deviceStatusMap()[status.deviceStatus]?.name ?? '--';
      setReason(i18nFormat(`ctCheck.${problem}`, { statusText }));
      setReasonOpen(true);
    });
  };
  const goOn = () => {
    setReady(false);
    setPlace(place + 1);
  };

  return (
    <>
      <BandView>
        {step ? (
          <>
            <CheckBand title={t(step.title)}>
              <CheckRing size={Math.min(200, height / 4)} isTurning={isChecking}>
                <CustomIcon name={step.icon} size={64} color={buttonColor} />
              </CheckRing>
            </CheckBand>
            <Card containerStyle={overBand} contentStyle={styles.card}>
              {children}
              {isReady && (
                <View style={styles.success}>
                  <CustomIcon name="chenggong" size={20} color={ink.good} />
                  <LiveText role="status" style={styles.successText}>
                    {t(step.success)}
                  </LiveText>
                </View>
              )}
              <Button title={t('ctCheck.checkText')} isBorder loading={isChecking} onPress={() => check(step)} />
              <Text style={styles.text}>{t(step.text)}</Text>
            </Card>
          </>
        ) : (
          <>
            <CheckBand />
            <Card containerStyle={overBand} contentStyle={styles.card}>
              {children}
              <Text role="heading" style={styles.title}>
                {t('ctCheck.meterCable')}
              </Text>
              <MeterWiringPicture />
              <Text style={styles.text}>{t('ctCheck.lineCheckDesc')}</Text>
            </Card>
          </>
        )}
      </BandView>
      <View style={[styles.foot, { paddingBottom }]}>
        <Step stepNum={checkedParts.length + 1} current={place + 1} />
        {step ? (
          <Button title={t('nextStep')} disabled={!isReady || isChecking} onPress={goOn} />
        ) : (
          <Button title={t('ctCheck.startCTTest')} onPress={onReady} />
        )}
      </View>
      <RemindModal
        visible={isReasonOpen}
        title={t('remind')}
        content={reason}
        onBackdropPress={() => setReasonOpen(false)}
      />
    </>
  );
}

const styles = myStyleSheet.create({
  card: { gap: 16, paddingVertical: 20 },
  success: { flexDirection: 'row', alignItems: 'center', justifyContent: 'center', gap: 8 },
  successText: { flexShrink: 1, fontSize: 14, lineHeight: 20, color: ink.strong },
  title: { fontSize: 16, lineHeight: 24, fontWeight: 'bold', textAlign: 'center', color: ink.strong },
  text: { fontSize: 14, lineHeight: 20, textAlign: 'center', color: ink.normal },
  foot: { gap: 16, paddingHorizontal: 16, paddingTop: 12 },
});
