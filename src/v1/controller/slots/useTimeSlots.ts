import { useEffect, useRef, useState } from 'react';
import { type Fetched, useFetched } from '@/core/fetch/useFetched';
import { useLatest } from '@/core/fetch/useLatest';
import { useSubmit } from '@/core/fetch/useSubmit';
import { i18nFormat } from '@/core/i18n/i18nCore';
import { useI18nFormat } from '@/core/i18n/useI18nFormat';
import type { DeviceRecordV1 } from '@/core/navigation/params/v1/records';
import { showToast } from '@/core/toast/Toast';
import type { TextKey } from '@/i18n/dictionary';
import { getSettingConfigData } from '../../api/deviceSetting';
import { ask } from '../../kit/questions';
import type { Edits } from '../commands';
import { sendSettings } from '../sendSettings';
import { useCatalogue } from '../useCatalogue';
import { type Commands, useCommands } from '../useCommands';
import { useNotices } from '../useNotices';
import { isAsSent, type SentSlot, slotCatalogue, slotCheck, slotItems } from './slotFields';
import { freeSlot, type SlotLayout, slotsInUse, type TimeSlotV1 } from './slotRules';

/** A new period has no place on the device until it is saved. */
const NEW = 'new';

interface Road {
  deviceInfo: DeviceRecordV1;
  isOnline?: boolean;
}

/** The periods in use, a new one last. One of them is open at a time. */
export interface TimeSlots extends Fetched<readonly TimeSlotV1[]> {
  titleOf: (slot: TimeSlotV1) => string;
  open?: TimeSlotV1;
  fields: Commands;
  isBusy: boolean;
  canSave: boolean;
  toggle: (slot: TimeSlotV1) => void;
  add: () => void;
  save: () => void;
  remove: () => Promise<void>;
}

export function useTimeSlots({ deviceInfo, isOnline = false }: Road, layout: SlotLayout): TimeSlots {
  const { deviceSn } = deviceInfo;
  const { start, end, isStrict = false } = layout;
  const { t } = useI18nFormat();
  const [isBusy, run] = useSubmit();
  const refuse = (reason: TextKey) => showToast({ title: t(reason), duration: 3000 });

  // What is changed belongs to one opening of one period; all of a new one is the user's.
  const [opening, setOpening] = useState<{ count: number; slot?: TimeSlotV1; preset?: Edits }>({ count: 0 });
  const show = (slot?: TimeSlotV1) =>
    setOpening(({ count }) => ({ count: count + 1, slot, preset: slot?.id === NEW ? layout.fresh : undefined }));
  // With other times it is another period: what was changed isn't meant for it.
  const isOpened = (slot: TimeSlotV1) =>
    slot.id === opening.slot?.id && [start, end].every((code) => slot[code] === opening.slot?.[code]);

  const offered = useCatalogue(deviceInfo);
  const read = () => getSettingConfigData({ sn: deviceSn });
  const unconfirmed = useRef<SentSlot>(undefined);
  const reading = useFetched(deviceSn, async (signal) => {
    const device = await read();
    if (!device) throw new Error('The device has told nothing');
    const sent = unconfirmed.current;
    if (!sent || signal.aborted) return device;
    unconfirmed.current = undefined;
    const slot = slotsInUse(device, layout).find(({ id }) => id === sent.id);
    const isOurs = slot && isAsSent(slot, sent);
    // A new period that has arrived in part has its place: the next try goes there too.
    if (isOurs) setOpening((before) => ({ ...before, slot }));
    else if (slot || sent.before) refuse('timeGroupsChanged');
    return device;
  });
  const latest = useLatest(() => reading.value);
  // After something was sent nobody knows what the device holds until it has been read again.
  const [outdated, setOutdated] = useState<unknown>();
  const device = reading.value === outdated ? undefined : reading.value;

  const held = device ? slotsInUse(device, layout) : [];
  const slots = opening.slot?.id === NEW && device ? [...held, opening.slot] : held;
  const open = slots.find(isOpened);
  const isGone = !!device && !!opening.slot && !open;
  useEffect(() => {
    if (!isGone) return;
    showToast({ title: i18nFormat('timeGroupsChanged'), duration: 3000 });
    setOpening(({ count }) => ({ count: count + 1 }));
  }, [isGone]);

  const codes = open ? layout.codes(offered.value ?? {}) : [];
  const catalogue = slotCatalogue(offered.value ?? {}, codes);
  const others = held.filter(({ id }) => id !== open?.id);
  const fields = useCommands(
    {
      key: String(opening.count),
      deviceInfo,
      catalogue,
      values: open?.id === NEW ? {} : open,
      preset: opening.preset,
      isLocked: !isOnline || isBusy,
    },
    { codes, check: slotCheck(catalogue, others, layout), keepsHidden: true },
  );
  useNotices(device && { ...open, run_status: device.run_status }, ['run_status', ...codes]);

  const hasFault = fields.rows.some(({ message }) => message);
  const hasTimes = !!fields.rowOf(start) && !!fields.rowOf(end);
  const canSave = hasTimes && fields.changes.length > 0 && !(isStrict && hasFault);

  const send = (work: 'save' | 'delete') =>
    run(async (signal) => {
      // Somebody else may have taken the place, or changed what would be written again.
      const now = await read();
      if (!now) return refuse('valuesNotRead');
      if (!open || signal.aborted) return;
      const known = (list: readonly TimeSlotV1[]) =>
        JSON.stringify(list.map((slot) => [slot.id, ...codes.map((code) => slot[code])]));
      const inUse = slotsInUse(now, layout);
      if (known(inUse) !== known(held)) {
        refuse('timeGroupsChanged');
        return reading.reload();
      }
      const id = open.id === NEW ? freeSlot(now, layout) : open.id;
      if (id === undefined) return refuse(layout.tooMany);
      const target = { ...deviceInfo, modelTypeCode: deviceInfo.modelType };
      const more = { ...layout.flags, timeArrayId: id, cycleenableflag: now.cycleenableflag };
      const items = slotItems(fields.rows, offered.value ?? {}, { catalogue, values: open, edits: {} });
      const { isAllSuccess, failedKeyList } = await sendSettings(target, items, more, work);
      setOutdated(latest());
      if (isAllSuccess) show();
      else if (work === 'save') {
        unconfirmed.current = { id, items, failedKeyList, before: open.id === NEW ? undefined : open };
      }
      await reading.reload();
    });

  const isUnsaved = open?.id === NEW || (isStrict && canSave);
  const stateOf = (): TimeSlots['state'] => {
    if (offered.state !== 'value') return offered.state;
    if (device) return slots.length ? 'value' : 'empty';
    return reading.hasFailed && !reading.isAsking ? 'problem' : 'loading';
  };
  return {
    ...reading,
    value: device && slots,
    state: stateOf(),
    hasFailed: reading.hasFailed || offered.hasFailed,
    titleOf: (slot) =>
      [`${slot[start] ?? '--'} - ${slot[end] ?? '--'}`, layout.describe?.(slot, catalogue)].filter(Boolean).join('  '),
    open,
    fields,
    isBusy,
    canSave,
    toggle: (slot) => {
      if (isBusy) return;
      if (isUnsaved) refuse('saveTimeGroupRemind');
      else show(slot.id === open?.id ? undefined : slot);
    },
    add: () => {
      if (isBusy || !device) return;
      const listed = isStrict ? slots : held;
      if (listed.length >= layout.most || freeSlot(device, layout) === undefined) refuse(layout.tooMany);
      else if (isUnsaved) refuse('saveTimeGroupRemind');
      else show({ ...layout.fresh, id: NEW, enable: false });
    },
    save: () => void (hasFault ? refuse('checkConfigValue') : send('save')),
    remove: async () => {
      if (!open || isBusy) return;
      const times = `${open[start]}-${open[end]}`;
      const text = open.id === NEW ? t('deleteNewTIme') : t('deleteTimeGroupRemind').replaceAll('xxx', times);
      if (!(await ask({ title: t('deleteConfirm'), text, isDestructive: true }))) return;
      if (open.id === NEW) show();
      else await send('delete');
    },
    reload: async () => {
      // Where nothing could be read, what was typed waits for the next try.
      if (device) show();
      await Promise.all([offered.reload(), reading.reload()]);
    },
  };
}
