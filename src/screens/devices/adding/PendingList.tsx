/*
 * Shows the waiting devices as rows on a card, with one button that finishes the whole list. It
 * keeps no state of its own: ticks, names and the busy flag come in as props, and changes go back
 * through the callbacks.
 */
import { View } from 'react-native';
import { BodyWithFooter } from '@/components/forms/BodyWithFooter';
import { Button } from '@/components/kit/Button';
import { Card } from '@/components/kit/Card';
import { layoutStyles } from '@/components/kit/layoutStyles';
import { useSafeBottomHeight } from '@/components/kit/useSafeBottomHeight';
import { useSendGuard } from '@/components/role/useSendGuard';
import { useI18nFormat } from '@/core/i18n/useI18nFormat';
import type { PendingDeviceEntry } from '@/core/navigation/params/station';
import { myStyleSheet } from '@/core/style/myStyleSheet';
import { ink } from '@/theme/ink';
import { PendingRow } from './PendingRow';

interface PendingListProps {
  /**
   * Rows are keyed by their place in this list. That works because a row keeps no state, which
   * would stay with the place and not with the device.
   */
  devices: readonly PendingDeviceEntry[];
  /** They are being sent. */
  isBusy: boolean;
  /**
   * Runs only when the send guard agrees at the moment of the press.
   */
  onFinish: () => void;
  onRename: (device: PendingDeviceEntry) => void;
  /** For a list from which the user chooses. */
  onToggle?: (device: PendingDeviceEntry) => void;
}

/** The devices that wait to be added to a station, above the button that adds them. */
export function PendingList({ devices, isBusy, onFinish, onRename, onToggle }: PendingListProps) {
  const { t } = useI18nFormat();
  const { maySend } = useSendGuard();
  const marginBottom = useSafeBottomHeight();
  // Without `onToggle` the rows get undefined, not a wrapper, and so show no tick box.
  return (
    <BodyWithFooter
      footer={
        <Button
          title={t('base.finish')}
          loading={isBusy}
          onPress={() => maySend() && onFinish()}
          containerStyle={[styles.button, { marginBottom }]}
        />
      }
    >
      <Card containerStyle={layoutStyles.root} contentStyle={styles.content}>
        {devices.map((device, place) => (
          // biome-ignore lint/suspicious/noArrayIndexKey: a device that was found may lack a serial number
          <View key={place} style={place > 0 && styles.line}>
            <PendingRow
              device={device}
              isLocked={isBusy}
              onToggle={onToggle && (() => onToggle(device))}
              onRename={() => onRename(device)}
            />
          </View>
        ))}
      </Card>
    </BodyWithFooter>
  );
}

/**
 * The line goes above every row but the first, so three devices have two lines.
 */
const styles = myStyleSheet.create({
  button: { marginHorizontal: 16 },
  content: { paddingVertical: 0 },
  line: { borderTopWidth: 1, borderTopColor: ink.field },
});
