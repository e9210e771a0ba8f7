import { useState } from 'react';
import { startAfciCheck } from '@/api/deviceTestApi';
import { BandView } from '@/components/checks/CheckBand';
import { DeviceLine } from '@/components/devices/DeviceLine';
import { CustomIcon } from '@/components/icons/CustomIcon';
import { Button } from '@/components/kit/Button';
import { Card } from '@/components/kit/Card';
import { LiveText } from '@/components/kit/LiveText';
import { useSendGuard } from '@/components/role/useSendGuard';
import { useSubmit } from '@/core/fetch/useSubmit';
import { useI18nFormat } from '@/core/i18n/useI18nFormat';
import { usePageParams } from '@/core/navigation/usePageParams';
import { myStyleSheet } from '@/core/style/myStyleSheet';
import { ink } from '@/theme/ink';
import { ArcFaultScene } from './ArcFaultScene';
import { arcFaultVerdict } from './arcFaultVerdict';

/** Lets an inverter test its own arc-fault detection. */
export default function AFCITest() {
  const { t } = useI18nFormat();
  const { sn, disable = false } = usePageParams('/screens/paramsController/AFCITest');
  const { isLocked, maySend } = useSendGuard();
  const [isTesting, run] = useSubmit();
  const [hasPassed, setPassed] = useState<boolean>();

  const start = () => {
    if (!maySend()) return;
    setPassed(undefined);
    void run(async (signal) => {
      await startAfciCheck(sn);
      setPassed((await arcFaultVerdict(sn, signal)) === 'Success');
    });
  };

  return (
    <BandView>
      <ArcFaultScene isTesting={isTesting} />
      <DeviceLine sn={sn} style={styles.device} />
      {isTesting || hasPassed === undefined ? (
        <Button
          title={t(isTesting ? 'ctCheck.tesingText' : 'ctCheck.startTest')}
          aria-busy={isTesting}
          disabled={disable && !isLocked}
          onPress={isTesting ? undefined : start}
          containerStyle={styles.foot}
        />
      ) : (
        <Card containerStyle={styles.foot} contentStyle={styles.result}>
          <CustomIcon
            name={hasPassed ? 'icon_app_success_48' : 'icon_app_fail_48'}
            size={48}
            color={hasPassed ? ink.good : ink.error}
          />
          <LiveText role="status" style={styles.text}>
            {t(hasPassed ? 'afci.rightRes' : 'afci.failRes')}
          </LiveText>
          <Button title={t('ctCheck.againTest')} onPress={start} containerStyle={styles.again} />
        </Card>
      )}
    </BandView>
  );
}

const styles = myStyleSheet.create({
  device: { textAlign: 'center', marginTop: 16, marginHorizontal: 16 },
  foot: { alignSelf: 'stretch', marginTop: 16, marginHorizontal: 16 },
  result: { alignItems: 'center', gap: 12 },
  text: { fontSize: 16, lineHeight: 22, textAlign: 'center', color: ink.strong },
  again: { alignSelf: 'stretch' },
});
