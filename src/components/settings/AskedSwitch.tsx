import { type ReactNode, startTransition, useState } from 'react';
import { View } from 'react-native';
import { ConfirmModal } from '@/components/kit/dialogs/ConfirmModal';
import { Switch } from '@/components/kit/Switch';
import { TouchRow } from '@/components/kit/TouchRow';
import { useI18nFormat } from '@/core/i18n/useI18nFormat';
import { myStyleSheet } from '@/core/style/myStyleSheet';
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
  isOn: boolean;
  disabled?: boolean;
  questions: { on: TextKey; off: TextKey };
  /** Whether there is anything to ask; tells the user why not. */
  check?: () => Promise<boolean>;
  /** Reads the device again. */
  reload: () => Promise<unknown>;
  borderBottom?: boolean;
}

/** A switch of a device that is sent as soon as the user is sure, and then shows what the device says. */
export function AskedSwitch({
  to,
  field,
  title,
  Icon,
  isOn,
  disabled = false,
  questions,
  check,
  reload,
  borderBottom,
}: AskedSwitchProps) {
  const { t } = useI18nFormat();
  const { send, sheet } = useCommandSheet(to);
  // Kept until the end: a reading that arrives meanwhile must not turn the question round.
  const [asked, setAsked] = useState<boolean>();
  const [isAsking, setAsking] = useState(false);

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
    await send([{ field, value: Number(asked), lines: [{ code: field, title, value }] }], () => void reload());
    await reload();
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
