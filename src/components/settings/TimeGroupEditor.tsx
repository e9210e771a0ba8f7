import { useI18nFormat } from '@/core/i18n/useI18nFormat';
import { showToast } from '@/core/toast/Toast';
import type { SettingCode } from '@/device/settings/settingTypes';
import type { SettingsDevice } from '@/device/settings/source';
import { type TimeGroupForm, timeGroupCommands, timeGroupSource } from '@/device/settings/timeGroupForm';
import { fieldOf, type GroupField, groupsOf } from '@/device/settings/timeGroups';
import type { TextKey } from '@/i18n/dictionary';
import { SettingsList } from './SettingsList';
import { useCommandSheet } from './useCommandSheet';
import { useSettingsPage } from './useSettingsPage';

interface TimeGroupEditorProps<Other extends GroupField> {
  device: SettingsDevice;
  form: TimeGroupForm<Other>;
  /** Counted from 1. */
  number: number;
  /** Called when the device has taken all of it. */
  onSaved?: () => void;
}

/** One period of the day with all that belongs to it. */
export function TimeGroupEditor<Other extends GroupField>({
  device,
  form,
  number,
  onSaved,
}: TimeGroupEditorProps<Other>) {
  const { t } = useI18nFormat();
  const source = timeGroupSource(device, form, number);
  const page = useSettingsPage({ source, sections: [{ options: Object.keys(source.settingMap) as SettingCode[] }] });
  const { send, sheet } = useCommandSheet(source);

  const groups = groupsOf(form, page.value?.values ?? {});
  const shown = (code: SettingCode) => page.rowOf(code).value ?? '';
  const codes = page.sections.flatMap(({ options }) => options.flat() as SettingCode[]);
  const commands = page.commands(Object.fromEntries(codes.map((code) => [code, shown(code)])));
  const missing = commands.filter(({ value }) => !Number.isInteger(value));
  const questions = missing.map(({ field }) => form.questions?.find(([name]) => fieldOf(name, number) === field)?.[1]);

  const refuse = (reason: TextKey) => showToast({ title: t(reason), type: 'error', duration: 3000 });
  const confirm = async () => {
    const [question] = questions;
    if (question) return refuse(question);
    const [startTime, endTime] = [form.start, form.end].map((name) => String(shown(fieldOf(name, number))));
    const isOnAfterwards = !form.keepsRest || groups[number - 1]?.wasOn;
    if (isOnAfterwards && startTime === endTime) {
      return refuse('directConnection.chargeManager.startAndEndTimeCannotRepeated');
    }
    const others = groups.filter((group) => group.wasOn && group.number !== number);
    if (others.length && endTime < startTime) {
      return refuse('directConnection.chargeManager.endTimeGreaterThanStartTime');
    }
    if (others.some((other) => form.collide({ startTime, endTime }, other))) {
      return refuse('directConnection.chargeManager.daySelectError');
    }
    const listed = commands.map((command) =>
      form.keepsRest && !(command.field in page.edits) ? { ...command, lines: undefined } : command,
    );
    const failed = await send(timeGroupCommands(form, number, listed, groups), page.reload);
    if (onSaved && !failed.length) return onSaved();
    page.settle(failed);
  };

  const isWhole = groups.length > 0 && questions.every(Boolean);
  const isWorthSaving = !form.needsChange || Object.keys(page.edits).length > 0;
  return <SettingsList page={{ ...page, canConfirm: page.isValid && isWhole && isWorthSaving, confirm, sheet }} />;
}
