/*
 * Draws one waiting device with its picture and facts, and an icon for renaming it. Given
 * `onToggle`, the facts become a checkbox that also tells where the device came from; without it
 * they can't be pressed. The row only reports presses, so the tick and the name change when the
 * caller passes a new `device`.
 */
import { Text, View } from 'react-native';
import { CustomIcon, type CustomIconName } from '@/components/icons/CustomIcon';
import { OdmIcon } from '@/components/icons/OdmIcon';
import { PressArea } from '@/components/kit/PressArea';
import { TickBox } from '@/components/kit/TickBox';
import { textKey } from '@/core/i18n/i18nCore';
import { useI18nFormat } from '@/core/i18n/useI18nFormat';
import type { PendingDeviceEntry } from '@/core/navigation/params/station';
import { myStyleSheet } from '@/core/style/myStyleSheet';
import { DeviceTypeValue } from '@/device/identity/deviceSnRules';
import appTheme from '@/theme/appTheme';
import { ink } from '@/theme/ink';

interface PendingRowProps {
  /**
   * Fields may be missing, since the cloud can find a device without a serial number. A missing
   * name or number is shown as dashes.
   */
  device: PendingDeviceEntry;
  /** While it is sent, nothing about it can be changed. */
  isLocked: boolean;
  onRename: () => void;
  /** For a list from which the user chooses. */
  onToggle?: () => void;
}

const looks: Record<string, { icon: string } | undefined> = DeviceTypeValue;

/** A device that waits to be added to a station. */
export function PendingRow({ device, isLocked, onRename, onToggle }: PendingRowProps) {
  const { t } = useI18nFormat();
  // An entry without `checked` counts as not ticked, so the checkbox always has a definite state.
  const { sn, deviceName, deviceSource, deviceType, meterType, type, checked = false } = device;
  // Only this exact source counts as typed. An entry with no source is labelled as found.
  const isTyped = deviceSource === 'MANUL_ENTRY';

  // Built once for both wrappers below. A `deviceType` of undefined leaves its line out, while an
  // empty one shows dashes. The purpose has a line only for meters, and `onlineMeter` is looked up
  // as `device.onlineMeter`.
  const content = (
    <>
      {onToggle && <TickBox isChecked={checked} />}
      <View style={styles.picture}>
        <OdmIcon name={(looks[type ?? '']?.icon ?? '') as CustomIconName} size={74} />
      </View>
      <View style={styles.texts}>
        <Text numberOfLines={2} style={styles.name}>
          {deviceName || '--'}
        </Text>
        <Text style={styles.text}>{sn || '--'}</Text>
        {deviceType !== undefined && <Text style={styles.text}>{deviceType || '--'}</Text>}
        {type === 'SMART_DEVICE_METER' && (
          <Text style={styles.text}>{meterType ? t(textKey(`device.${meterType}`)) : '--'}</Text>
        )}
        {onToggle && (
          <Text style={[styles.source, isTyped ? styles.typed : styles.found]}>
            {t(isTyped ? 'device.manulEntry' : 'device.autofind')}
          </Text>
        )}
      </View>
    </>
  );

  // The rename icon lies beside the press area, so touching it doesn't change the tick. While
  // locked it is drawn without a handler.
  return (
    <View style={styles.row}>
      {onToggle ? (
        <PressArea
          role="checkbox"
          aria-checked={checked}
          aria-label={[deviceName, sn].filter(Boolean).join(' ')}
          shade="row"
          disabled={isLocked}
          onPress={onToggle}
          style={styles.device}
        >
          {content}
        </PressArea>
      ) : (
        <View style={styles.device}>{content}</View>
      )}
      {isLocked ? (
        <CustomIcon name="bianji" color={ink.disabled} />
      ) : (
        <CustomIcon
          name="bianji"
          color={appTheme.buttonColor}
          aria-label={`${t('device.edit')}: ${deviceName || sn}`}
          onPress={onRename}
        />
      )}
    </View>
  );
}

/**
 * The picture's width equals the icon's size of 74, and `texts` takes the remaining width.
 */
const styles = myStyleSheet.create({
  row: { flexDirection: 'row', alignItems: 'center', gap: 16 },
  device: { flex: 1, flexDirection: 'row', alignItems: 'center', gap: 12, paddingVertical: 16 },
  picture: { width: 74, minHeight: 74 },
  texts: { flex: 1, gap: 2 },
  name: { fontSize: 16, lineHeight: 22, fontWeight: 'bold', color: ink.strong },
  text: { fontSize: 12, lineHeight: 18, color: ink.normal, fontVariant: ['tabular-nums'] },
  source: {
    alignSelf: 'flex-start',
    borderWidth: 1,
    borderRadius: 4,
    paddingHorizontal: 6,
    fontSize: 12,
    lineHeight: 18,
  },
  typed: { color: ink.good, borderColor: ink.good },
  found: { color: ink.coral, borderColor: ink.coral },
});
