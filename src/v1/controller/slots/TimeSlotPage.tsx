import { Text, View } from 'react-native';
import { CustomIcon } from '@/components/icons/CustomIcon';
import { Card } from '@/components/kit/Card';
import { PressArea } from '@/components/kit/PressArea';
import { useI18nFormat } from '@/core/i18n/useI18nFormat';
import type { DeviceRecordV1 } from '@/core/navigation/params/v1/records';
import { myStyleSheet } from '@/core/style/myStyleSheet';
import { themeV1 } from '../../brand/themeV1';
import { AddButton } from '../../kit/AddButton';
import { PageV1 } from '../../kit/PageV1';
import { TButtonV1 } from '../../kit/TButtonV1';
import { CommandRow } from '../CommandRow';
import type { SlotLayout, TimeSlotV1 } from './slotRules';
import { type TimeSlots, useTimeSlots } from './useTimeSlots';

interface TimeSlotPageProps {
  deviceInfo: DeviceRecordV1;
  isOnline?: boolean;
  layout: SlotLayout;
}

/** The periods of the day that a device keeps, to be added, changed and deleted one by one. */
export function TimeSlotPage({ layout, ...road }: TimeSlotPageProps) {
  const { t } = useI18nFormat();
  const slots = useTimeSlots(road, layout);
  const canAdd = road.isOnline && (slots.state === 'value' || slots.state === 'empty');
  return (
    <>
      <PageV1 of={slots}>
        {(list) => (
          <>
            {list.map((slot) => (
              <SlotCard key={slot.id} slot={slot} slots={slots} isOnline={road.isOnline} />
            ))}
            {canAdd && <View style={styles.belowButton} />}
          </>
        )}
      </PageV1>
      {canAdd && <AddButton label={t('base.add')} onPress={slots.add} />}
    </>
  );
}

function SlotCard({ slot, slots, isOnline }: { slot: TimeSlotV1; slots: TimeSlots; isOnline?: boolean }) {
  const { t } = useI18nFormat();
  const { fields, isBusy, canSave, toggle, save, remove } = slots;
  const isOpen = slot.id === slots.open?.id;
  const title = slots.titleOf(slot);
  return (
    <Card contentStyle={styles.card}>
      <View style={styles.head}>
        {isOpen && isOnline && (
          <PressArea shade="icon" hitSlop={10} aria-label={`${t('delete')}: ${title}`} onPress={remove}>
            <CustomIcon name="icon_app_delete_24" size={24} color={themeV1.errTipsColor} />
          </PressArea>
        )}
        <Text role="heading" style={styles.title}>
          {title}
        </Text>
        <PressArea shade="icon" hitSlop={14} aria-label={title} aria-expanded={isOpen} onPress={() => toggle(slot)}>
          <CustomIcon name={isOpen ? 'icon_app_arrow-up_16' : 'icon_app_arrow-down_16'} size={16} />
        </PressArea>
      </View>
      {isOpen && (
        <View style={styles.fields}>
          {fields.rows.map((row, index) => (
            <CommandRow key={row.item.settingCode} row={row} isLast={index === fields.rows.length - 1} />
          ))}
          {isOnline && (
            <TButtonV1
              title={t('save')}
              loading={isBusy}
              disabled={!canSave}
              onPress={save}
              containerStyle={styles.save}
            />
          )}
        </View>
      )}
    </Card>
  );
}

const styles = myStyleSheet.create({
  card: { paddingVertical: 0 },
  head: { flexDirection: 'row', alignItems: 'center', gap: 12, minHeight: 64, paddingVertical: 12 },
  title: {
    flex: 1,
    fontSize: themeV1.lFontSize,
    lineHeight: 22,
    fontWeight: 'bold',
    fontVariant: ['tabular-nums'],
    color: themeV1.fontPrimary,
  },
  fields: { borderTopWidth: 1, borderColor: themeV1.listLineColor },
  // Narrow enough for the button that floats over the page.
  save: { paddingVertical: 16, marginHorizontal: 44 },
  belowButton: { height: 64 },
});
