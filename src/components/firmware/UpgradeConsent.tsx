import { useState } from 'react';
import { Text, View } from 'react-native';
import { Button } from '@/components/kit/Button';
import { ConfirmModal } from '@/components/kit/dialogs/ConfirmModal';
import { PressArea } from '@/components/kit/PressArea';
import { TickBox } from '@/components/kit/TickBox';
import { useSafeBottomHeight } from '@/components/kit/useSafeBottomHeight';
import { useSubmit } from '@/core/fetch/useSubmit';
import { useI18nFormat } from '@/core/i18n/useI18nFormat';
import { myStyleSheet } from '@/core/style/myStyleSheet';
import { ink } from '@/theme/ink';
import { useOrderOnce } from './useOrderOnce';

interface UpgradeConsentProps {
  /** The device, or one of those that are upgraded together. */
  sn: string;
  /** Orders the upgrade. */
  order: () => Promise<unknown>;
  /** The upgrade has been ordered, and the page is still in front. */
  onOrdered: () => void;
  /** Without it the upgrade can't be put off. */
  onDecline?: () => void;
  /** Whether the last question can be answered with no. */
  hasCancel?: boolean;
}

/** The foot of a page that offers new firmware: the owner's consent, a last question, and one order at a time. */
export function UpgradeConsent({ sn, order, onOrdered, onDecline, hasCancel = true }: UpgradeConsentProps) {
  const { t } = useI18nFormat();
  const paddingBottom = useSafeBottomHeight();
  const [isAgreed, setAgreed] = useState(false);
  const [isAsking, ask] = useState(false);
  const [isBusy, run] = useSubmit();
  const orderOnce = useOrderOnce(sn, order);

  const upgrade = async () => {
    const isDone = await run(orderOnce);
    ask(false);
    if (isDone) onOrdered();
  };

  return (
    <View style={[styles.foot, { paddingBottom }]}>
      <PressArea
        role="checkbox"
        aria-checked={isAgreed}
        shade="row"
        onPress={() => setAgreed(!isAgreed)}
        style={styles.consent}
      >
        <View style={styles.box}>
          <TickBox isChecked={isAgreed} />
        </View>
        <Text style={styles.text}>{t('firmwareUpdateRemind')}</Text>
      </PressArea>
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
          onPress={() => ask(true)}
          containerStyle={styles.button}
        />
      </View>
      <ConfirmModal
        visible={isAsking}
        title={t('base.tip')}
        content={t('firmwareUpdateSecondConfirmInfo')}
        cancelBtn={hasCancel}
        cancel={isBusy ? undefined : () => ask(false)}
        confirm={() => void upgrade()}
        confirmBtnDisabled={isBusy}
      />
    </View>
  );
}

const styles = myStyleSheet.create({
  foot: { gap: 8, paddingTop: 8, paddingHorizontal: 16, backgroundColor: ink.paper },
  consent: { flexDirection: 'row', gap: 12, minHeight: 44, paddingVertical: 8 },
  // In the middle of the first line.
  box: { height: 20, justifyContent: 'center' },
  text: { flex: 1, fontSize: 14, lineHeight: 20, color: ink.strong },
  buttons: { flexDirection: 'row', gap: 12 },
  button: { flex: 1 },
});
