import { View } from 'react-native';
import type { FilterRecord } from '@/components/filters/filterRecord';
import { SearchFilter } from '@/components/filters/SearchFilter';
import { burnStatuses } from '@/components/firmware/burnStatuses';
import { useI18nFormat } from '@/core/i18n/useI18nFormat';
import { myStyleSheet } from '@/core/style/myStyleSheet';
import type { TextKey } from '@/i18n/dictionary';
import { ink } from '@/theme/ink';

interface FirmwareFilterViewProps {
  value?: FilterRecord;
  onChange: (value: FilterRecord) => void;
  showClear?: boolean;
  /** Only the search box. */
  hideFilter?: boolean;
}

const deviceTypes: Record<string, TextKey> = {
  STORAGE_INVERTER: 'device.storageInverter',
  GRID_INVERTER: 'device.gridInverter',
  SMART_DEVICE_COLLECTOR: 'device.collector',
  SMART_DEVICE_METER: 'device.smartMeter',
};

/** Searches upgrades by station and serial number, and narrows them by state, kind of device and date. */
export function FirmwareFilterView({ hideFilter = true, ...others }: FirmwareFilterViewProps) {
  const { t } = useI18nFormat();
  return (
    <View style={styles.band}>
      <SearchFilter
        {...others}
        hideFilter={hideFilter}
        placeholder={`${t('overView.siteName')}/SN`}
        options={[
          {
            key: 'status',
            title: t('upgrade.status'),
            use: 'multi-wide-checkbox',
            options: Object.entries(burnStatuses).map(([value, { text }]) => ({ value, text: t(text) })),
            style: choiceStyle,
          },
          {
            key: 'deviceTypes',
            title: t('device.deviceType'),
            use: 'multi-wide-checkbox',
            options: Object.entries(deviceTypes).map(([value, text]) => ({ value, text: t(text) })),
            style: choiceStyle,
          },
          { key: 'dateTime', title: t('warn.dateTime'), use: 'range-date' },
        ]}
      />
    </View>
  );
}

const styles = myStyleSheet.create({
  band: { marginBottom: 12, backgroundColor: ink.paper },
  choices: { padding: 12, borderRadius: 8, backgroundColor: ink.chip },
  choice: { backgroundColor: ink.paper },
});
const choiceStyle = { content: styles.choices, item: styles.choice };
