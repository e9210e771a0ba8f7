import { type ReactNode, startTransition, useState } from 'react';
import { View } from 'react-native';
import { ConfirmModal } from '@/components/kit/dialogs/ConfirmModal';
import { Switch } from '@/components/kit/Switch';
import { TouchRow } from '@/components/kit/TouchRow';
import type { Fetched } from '@/core/fetch/useFetched';
import { useLatest } from '@/core/fetch/useLatest';
import { useI18nFormat } from '@/core/i18n/useI18nFormat';
import { myStyleSheet } from '@/core/style/myStyleSheet';
import type { DeviceValues } from '@/device/capabilities/DeviceValues';
import type { RegisterField } from '@/device/protocol/registerAddressMap';
import type { RegisterAccess } from '@/device/settings/source';
import type { TextKey } from '@/i18n/dictionary';
import { useCommandSheet } from './useCommandSheet';

interface AskedSwitchProps {
  to: RegisterAccess;
  /** 1 is on, 0 is off. */
  field: RegisterField;
  title: string;
  Icon?: ReactNode;
  /** What the device says. */
  device: Pick<Fetched<DeviceValues>, 'value' | 'reload'>;
  disabled?: boolean;
  questions: { on: TextKey; off: TextKey };
  /** Whether there is anything to ask; tells the user why not. */
  check?: () => Promise<boolean>;
  borderBottom?: boolean;
}

/** A switch of a device that is sent as soon as the user is sure, and then shows what the device says. */
export function AskedSwitch({
  to,
  field,
  title,
  Icon,
  device,
  disabled = false,
  questions,
  check,
  borderBottom,
}: AskedSwitchProps) {
  const { t } = useI18nFormat();
  const { send, sheet } = useCommandSheet(to);
  // Kept until the end: a reading that arrives meanwhile must not turn the question round.
  const [asked, setAsked] = useState<boolean>();
  const [isAsking, setAsking] = useState(false);
  const { value: reading, reload } = device;
  const latest = useLatest(() => reading);
  // What the device has taken counts until it can be read again.
  const [written, setWritten] = useState<{ since: unknown; isOn: boolean }>();
  const isOn = written && written.since === reading ? written.isOn : Number(reading?.[field]) === 1;

  const ask = async () => {
    if (asked !== undefined) return;
    setAsked(!isOn);
    if (!check || (await check())) setAsking(true);
    else setAsked(undefined);
  };

  const cancel = () => {
    setAsking(false);
    setAsked(undefined);
  };

  const confirm = async () => {
    setAsking(false);
    const value = t(asked ? 'paramsSetting.switchOn' : 'paramsSetting.switchOff');
    const settle = (failed: readonly string[]) => {
      if (!failed.length) setWritten({ since: latest(), isOn: !!asked });
      return reload();
    };
    const command = { field, value: Number(asked), lines: [{ code: field, title, value }] };
    const failed = await send([command], (missed) => void settle(missed));
    if (failed.length) {
      // Nothing counts as switched while the device is still being asked, and the next press may come before it has told.
      setAsked(undefined);
      return settle(failed);
    }
    await settle(failed);
    // Together with what was read, which is drawn in a transition too.
    startTransition(() => setAsked(undefined));
  };

  return (
    <>
      <TouchRow
        title={title}
        Icon={Icon}
        showNext={false}
        borderBottom={borderBottom}
        end={
          <View style={disabled && styles.disabled}>
            <Switch value={asked ?? isOn} disabled={disabled} aria-label={title} onSwitchChange={() => void ask()} />
          </View>
        }
      />
      <ConfirmModal
        visible={isAsking}
        title={t('remind')}
        content={t((asked ?? !isOn) ? questions.on : questions.off)}
        cancel={cancel}
        confirm={() => void confirm()}
      />
      {sheet}
    </>
  );
}

const styles = myStyleSheet.create({ disabled: { opacity: 0.4 } });
