import type { StyleProp, ViewStyle } from 'react-native';
import { DateTabs } from '@/components/filters/DateTabs';
import { useI18nFormat } from '@/core/i18n/useI18nFormat';
import type { PricesInView } from './usePriceDay';

interface DaySwitchProps {
  prices: Pick<PricesInView, 'isToday' | 'showToday'>;
  style?: StyleProp<ViewStyle>;
}

export function DaySwitch({ prices: { isToday, showToday }, style }: DaySwitchProps) {
  const { t } = useI18nFormat();
  return (
    <DateTabs
      tabs={[
        { name: t('week.today'), dateType: 'today' },
        { name: t('week.tomorrow'), dateType: 'tomorrow' },
      ]}
      active={isToday ? 0 : 1}
      disabled={false}
      onPress={(index) => showToday(index === 0)}
      style={style}
    />
  );
}
