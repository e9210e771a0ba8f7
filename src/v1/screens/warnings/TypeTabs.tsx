import { View } from 'react-native';
import { StatusTile } from '@/components/filters/StatusTile';
import { Icon } from '@/components/icons/Icon';
import { getColorWithOpacity } from '@/components/kit/getColorWithOpacity';
import { useI18nFormat } from '@/core/i18n/useI18nFormat';
import { myStyleSheet } from '@/core/style/myStyleSheet';
import type { WarnQueryV1 } from '@/v1/api/warning';
import { themeV1 } from '@/v1/brand/themeV1';

type Type = WarnQueryV1['warnType'];

interface TypeTabsProps {
  chosen: Type;
  /** Nothing while they are not known. */
  counts?: { faultNum?: number; protectNum?: number } | null;
  onChoose: (type: Type) => void;
}

/** All warnings, faults and protections, each with their number. */
export function TypeTabs({ chosen, counts, onChoose }: TypeTabsProps) {
  const { t } = useI18nFormat();
  const { faultNum, protectNum } = counts ?? {};
  const isWhole = typeof faultNum === 'number' && typeof protectNum === 'number';
  const tabs = [
    {
      type: '',
      label: 'all',
      count: isWhole ? faultNum + protectNum : null,
      color: themeV1.buttonColor,
      icon: 'icon-tixingshixin',
    },
    { type: 1, label: 'broken', count: faultNum, color: themeV1.statusColor2, icon: 'icon-jinggao1' },
    { type: 2, label: 'rotectionType', count: protectNum, color: themeV1.statusColor1, icon: 'icon-24gf-shieldCheck' },
  ] as const;
  return (
    <View role="tablist" style={styles.row}>
      {tabs.map(({ type, label, count, color, icon }) => (
        <StatusTile
          key={type}
          label={t(label)}
          count={count ?? '--'}
          look={{ color, bgColor: getColorWithOpacity(color, 0.2) }}
          isChosen={type === chosen}
          icon={<Icon name={icon} size={16} color={color} />}
          onPress={() => onChoose(type)}
          style={styles.tile}
        />
      ))}
    </View>
  );
}

const styles = myStyleSheet.create({
  row: { flexDirection: 'row', gap: 8 },
  tile: { flex: 1 },
});
