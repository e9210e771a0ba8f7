import { type ReactNode, useEffect, useState } from 'react';
import { RemindModal } from '@/components/kit/dialogs/RemindModal';
import { type Fetched, useFetched } from '@/core/fetch/useFetched';
import { useLatest } from '@/core/fetch/useLatest';
import { useI18nFormat } from '@/core/i18n/useI18nFormat';
import type { DeviceValues } from '@/device/capabilities/DeviceValues';
import { checkSetting } from '@/device/settings/checkSetting';
import { commandsOf, refusalOf } from '@/device/settings/commandsOf';
import type { Command, SettingEdits } from '@/device/settings/commandTypes';
import { settingMessageText } from '@/device/settings/settingMessageText';
import {
  afterChange,
  afterReading,
  afterSending,
  noChanges,
  readSettings,
  type SettingChanges,
  type SettingsWork,
  viewOfWork,
  withoutGivenUp,
} from '@/device/settings/settingsWork';
import { settingTexts } from '@/device/settings/settingTexts';
import type {
  CurrentValue,
  SettingCode,
  SettingContext,
  SettingDefinition,
  SettingSection,
} from '@/device/settings/settingTypes';
import type { Reading, SettingsSource } from '@/device/settings/source';
import type { TextKey } from '@/i18n/dictionary';
import { on } from '@/platform/eventBus';
import { useCommandSheet } from './useCommandSheet';

/** "offline": nothing can be changed now; "readOnly": not by this user, who gets no Confirm button. */
export type Access = 'offline' | 'readOnly' | undefined;

/** All that a row shows of its setting, and the way to change it. */
export interface SettingRow<Code extends SettingCode = SettingCode> {
  code: Code;
  setting: SettingDefinition;
  context: SettingContext;
  /** The context of the page by now, for a press in a row that was drawn earlier. */
  contextNow(): SettingContext;
  /** As it is typed or chosen, else as the device holds it. */
  value: CurrentValue;
  /** Why the value cannot be sent. */
  message?: string;
  isDisabled: boolean;
  change(value: string | number): void;
  /** For a row whose own page may have written. */
  reload(): void;
}

interface SettingsPageOptions<Code extends SettingCode> {
  source: SettingsSource<Code>;
  sections: readonly SettingSection<NoInfer<Code>>[];
  access?: Access;
  /** What can be changed on the slave of a parallel system: all when not given, and none makes the page read-only. */
  slaveCan?: readonly SettingCode[];
  /** Changes these instead of what the device holds: a slot that is still to be written. */
  values?: DeviceValues;
  /** What was changed when the page was left, to go on with. */
  changes?: SettingChanges;
}

export interface SettingsPage<Code extends SettingCode = SettingCode> extends Fetched<Reading> {
  access: Access;
  /** What is shown of them on the device at hand. */
  sections: readonly SettingSection<Code>[];
  rowOf(code: Code): SettingRow<Code>;
  context: SettingContext;
  edits: SettingEdits;
  /** What was changed here, also while nothing has been read yet. */
  changes: SettingChanges;
  isValid: boolean;
  /** Something is changed, and it can be sent. */
  canConfirm: boolean;
  /** Drops the changes and reads again; `reload` keeps them. */
  refresh(): Promise<void>;
  /** What is to be written for the changes, or for all that is given. */
  commands(edits?: SettingEdits): readonly Command[];
  /** Refuses or sends, then settles. Ends with the sheet. */
  confirm(): Promise<void>;
  /** Whoever sends the changes tells by this what has failed: it stays changed. Reads again. */
  settle(failed: readonly string[]): void;
  sheet: ReactNode;
}

/** What was done on the page of a device since it was read. */
interface Stored {
  key: string;
  since: Reading;
  work: SettingsWork;
}

const nothingRead: Reading = { values: {} };

/** One device's settings: reads them, holds what is changed and sends it. Pages add a table of sections. */
export function useSettingsPage<Code extends SettingCode>({
  source,
  sections,
  access: given,
  slaveCan,
  values,
  changes,
}: SettingsPageOptions<Code>): SettingsPage<Code> {
  const { t } = useI18nFormat();
  const { settingMap } = source;
  // Another device or other settings are another page.
  const key = `${source.key} ${sections.flatMap(({ options }) => options)}`;
  const fetched = useFetched(values ? null : key, (signal) => readSettings(source, sections, signal), {
    asksOnce: true,
  });
  const { isDirect } = source;
  /** Read before the connection was lost: the device at hand may have changed since. */
  const [outdated, setOutdated] = useState<Reading>();
  const isOutdated = !!outdated && outdated === fetched.value;
  const doubt = useLatest(() => setOutdated(fetched.value));
  useEffect(() => (isDirect ? on('reconnect', doubt) : undefined), [isDirect, doubt]);
  const readAgain = useLatest(() => void fetched.reload());
  useEffect(() => {
    if (isOutdated) readAgain();
  }, [isOutdated, readAgain]);
  const read = values ? { values } : fetched.value;
  const since = read ?? nothingRead;

  const [stored, setStored] = useState<Stored>();
  const workOf = (before?: Stored): SettingsWork => {
    if (before?.key !== key) return afterReading(source, since, before ? undefined : changes);
    return before.since === since ? before.work : afterReading(source, since, before.work);
  };
  const work = workOf(stored);
  const view = viewOfWork(source, read ? sections : [], work);
  const { codes, context, edits } = view;
  if (fetched.value && stored?.key === key && stored.since !== since) {
    setStored({ key, since, work: withoutGivenUp(work, edits) });
  }

  const change = (code: Code, value: string | number) => {
    setStored((before) => ({ key, since, work: afterChange(source, sections, workOf(before), code, value) }));
    if ('isWritten' in settingMap[code]) void fetched.reload();
  };

  const latest = useLatest(() => ({ context, change, key, since, workOf }));

  const isSlave = context.deviceRole === 1;
  const access = isSlave && slaveCan?.length === 0 ? 'readOnly' : given;
  const canChange = (code: Code) =>
    (!access || (access === 'offline' && 'opensOffline' in settingMap[code])) &&
    !(isSlave && slaveCan && !slaveCan.includes(code)) &&
    !settingTexts(settingMap[code], context).showOnly;

  /** Also tells of what the device holds, though never of its decimals. */
  const messageOf = (code: Code) => {
    const text = String(context.current(code) ?? '');
    const isTyped = edits[code] !== undefined;
    const isMissing = !isTyped && !text;
    if (!canChange(code) || (isMissing && !('isNeeded' in settingMap[code]))) return undefined;
    const message = checkSetting(settingMap[code], text, context, isTyped);
    return message && settingMessageText(message);
  };
  // Some pages also write what nobody has changed.
  const isValid = !isOutdated && codes.every((code) => !messageOf(code));

  const { send, sheet } = useCommandSheet(source);
  const [refusal, setRefusal] = useState<TextKey>();
  const commands = (changes = edits) => commandsOf(codes, changes, settingMap, context, work.unsure);
  const settle = (failed: readonly string[]) => {
    const now = latest();
    // Another device may be on the page by now.
    if (now.key === key) {
      setStored((before) => {
        return { key, since: now.since, work: afterSending(now.workOf(before), edits, failed) };
      });
    }
    void fetched.reload();
  };
  const confirm = async () => {
    const reason = refusalOf(edits, context);
    if (reason) return setRefusal(reason);
    settle(await send(commands(), () => void fetched.reload()));
  };

  return {
    ...fetched,
    ...(values && { state: 'value' as const, value: read }),
    ...(read && !view.sections.length && { state: 'empty' as const }),
    access,
    sections: view.sections,
    rowOf: (code) => ({
      code,
      setting: settingMap[code],
      context,
      contextNow: () => latest().context,
      value: context.current(code),
      message: messageOf(code),
      isDisabled: !canChange(code),
      change: (value) => latest().change(code, value),
      reload: () => void fetched.reload(),
    }),
    context,
    edits,
    changes: work,
    isValid,
    canConfirm: !access && isValid && Object.keys(edits).length > 0,
    refresh: () => {
      setStored((before) => ({ key, since, work: { ...workOf(before), ...noChanges } }));
      return fetched.reload();
    },
    commands,
    confirm,
    settle,
    sheet: (
      <>
        {sheet}
        <RemindModal
          visible={!!refusal}
          title={t('base.tip')}
          content={refusal && t(refusal)}
          buttonText={t('confirm')}
          onBackdropPress={() => setRefusal(undefined)}
        />
      </>
    ),
  };
}
