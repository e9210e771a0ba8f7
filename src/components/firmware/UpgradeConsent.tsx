import { useIsFocused } from '@react-navigation/native';
import { useEffect, useEffectEvent, useState } from 'react';
import { View } from 'react-native';
import { isUpgrading } from '@/api/firmwareUpgradeApi';
import { Button } from '@/components/kit/Button';
import { ConfirmModal } from '@/components/kit/dialogs/ConfirmModal';
import { TickLine } from '@/components/kit/TickLine';
import { useSafeBottomHeight } from '@/components/kit/useSafeBottomHeight';
import { useSubmit } from '@/core/fetch/useSubmit';
import { useI18nFormat } from '@/core/i18n/useI18nFormat';
import { myStyleSheet } from '@/core/style/myStyleSheet';
import { ink } from '@/theme/ink';
import { orderOnce } from './orderOnce';

interface UpgradeConsentProps {
  /** The device, or those that are upgraded together. */
  sns: readonly string[];
  /** Orders the upgrade that the page shows now. */
  order: () => Promise<unknown>;
  /** The upgrade has been ordered, and the page is in front, perhaps again. */
  onOrdered: () => void;
  /** Without it the upgrade can't be put off. */
  onDecline?: () => void;
  /** Whether the last question can be answered with no. */
  hasCancel?: boolean;
}

/** The foot of a page that offers new firmware: the owner's consent, a last question, and one order at a time. */
export function UpgradeConsent({ sns, order, onOrdered, onDecline, hasCancel = true }: UpgradeConsentProps) {
  const { t } = useI18nFormat();
  const paddingBottom = useSafeBottomHeight();
  const [isAgreed, setAgreed] = useState(false);
  // The page may be renewed while the question is open: what counts is what was seen before.
  const [asked, ask] = useState<typeof order>();
  const [isBusy, run] = useSubmit();
  const [isOrdered, setOrdered] = useState(false);
  const isFocused = useIsFocused();

  const upgrade = async () => {
    await run(() => orderOnce(sns, asked!, isUpgrading).then(() => setOrdered(true)));
    ask(undefined);
  };
  const goOn = useEffectEvent(onOrdered);
  useEffect(() => {
    if (isOrdered && isFocused) goOn();
  }, [isOrdered, isFocused]);

  return (
    <View style={[styles.foot, { paddingBottom }]}>
      <TickLine text={t('firmwareUpdateRemind')} isChecked={isAgreed} onChange={setAgreed} />
      <View style={styles.buttons}>
        {onDecline && (
          <Button
            title={t('directConnection.quickSetting.notNow')}
            isBorder
            onPress={onDecline}
            containerStyle={styles.button}
          />
        )}
        <Button
          title={t('directConnection.quickSetting.upgradeNow')}
          disabled={!isAgreed}
          loading={isBusy}
          onPress={() => ask(() => order)}
          containerStyle={styles.button}
        />
      </View>
      <ConfirmModal
        visible={!!asked}
        title={t('base.tip')}
        content={t('firmwareUpdateSecondConfirmInfo')}
        cancelBtn={hasCancel}
        cancel={isBusy ? undefined : () => ask(undefined)}
        confirm={() => void upgrade()}
        confirmBtnDisabled={isBusy}
      />
    </View>
  );
}

const styles = myStyleSheet.create({
  foot: { gap: 4, paddingTop: 4, paddingHorizontal: 16, backgroundColor: ink.paper },
  buttons: { flexDirection: 'row', gap: 12 },
  button: { flex: 1 },
});
