import { Text, View } from 'react-native';
import type { BurnStatus } from '@/api/firmwareUpgradeApi';
import { CustomIcon } from '@/components/icons/CustomIcon';
import { quantityText } from '@/core/format/formatHelpers';
import { useI18nFormat } from '@/core/i18n/useI18nFormat';
import { myStyleSheet } from '@/core/style/myStyleSheet';
import { ink } from '@/theme/ink';
import { burnStatuses } from './burnStatuses';

interface PartProgressProps {
  progress?: string | number | null;
  /** Without it the progress alone tells how it went. */
  burnStatus?: BurnStatus;
}

/** How much of one firmware part has arrived, and how it went. */
export function PartProgress({ burnStatus, progress }: PartProgressProps) {
  const { t } = useI18nFormat();
  const percent = Math.min(Math.max(Number(progress) || 0, 0), 100);
  const whole = Math.trunc(percent);
  const shown = burnStatus ?? (percent === 100 ? 'BURN_SUCCESS' : 'BURNING');
  const { text, color } = burnStatuses[shown] ?? {};
  const isOver = shown === 'BURN_SUCCESS' || shown === 'BURN_FAILED';
  return (
    <View style={styles.row}>
      <Text style={styles.label}>{t('upgrade.progress')}</Text>
      <View
        role="progressbar"
        aria-label={t('upgrade.progress')}
        aria-valuemin={0}
        aria-valuemax={100}
        aria-valuenow={whole}
        aria-valuetext={burnStatus && text && `${t(text)}, ${quantityText(whole, '%')}`}
        style={styles.track}
      >
        <View style={[styles.bar, { width: `${percent}%` }]} />
      </View>
      <View style={styles.mark}>
        {isOver && (
          <CustomIcon
            name={shown === 'BURN_SUCCESS' ? 'icon_app_success_48' : 'icon_app_fail_48'}
            size={16}
            color={color}
          />
        )}
        {shown === 'BURNING' && (
          <Text style={styles.percent}>
            {quantityText(percent > 0 ? whole : burnStatus ? undefined : progress, '%')}
          </Text>
        )}
      </View>
    </View>
  );
}

const styles = myStyleSheet.create({
  row: { flexDirection: 'row', alignItems: 'center', gap: 8, paddingVertical: 4 },
  label: { flex: 1, fontSize: 14, lineHeight: 20, color: ink.normal },
  track: { width: 136, flexShrink: 1, height: 6, borderRadius: 3, backgroundColor: ink.line, overflow: 'hidden' },
  bar: { height: 6, backgroundColor: ink.violet },
  // As wide as any percentage, so that the bars of all parts stand below each other.
  mark: { minWidth: 36, alignItems: 'flex-end' },
  percent: { fontSize: 14, lineHeight: 20, fontVariant: ['tabular-nums'], color: ink.strong },
});
