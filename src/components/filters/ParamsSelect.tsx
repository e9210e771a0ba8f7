import { type StyleProp, Text, type ViewStyle } from 'react-native';
import { PopupSelect } from '@/components/forms/PopupSelect';
import type { PopupGroup, PopupOption } from '@/components/forms/popupOptions';
import { NextArrow } from '@/components/kit/rowParts';
import { i18nFormat } from '@/core/i18n/i18nCore';
import { useI18nFormat } from '@/core/i18n/useI18nFormat';
import { myStyleSheet } from '@/core/style/myStyleSheet';
import { ink } from '@/theme/ink';

interface ParamsSelectProps<Option extends PopupOption> {
  /** Options, or groups of them with `orderByGroup`; the chosen ones may then have two different units. */
  options?: readonly Option[] | readonly PopupGroup<Option>[];
  orderByGroup?: boolean;
  /** So many options at most, if their number matters. */
  mostChosen?: number;
  value?: readonly Option[];
  /** Gives the list a button that empties the choice. */
  isReset?: boolean;
  title?: string;
  placeholder?: string;
  /** Stands above the options. */
  tip?: string;
  style?: StyleProp<ViewStyle>;
  onChange?: (chosen: Option[]) => void;
  /** Called when the list opens. */
  onClick?: () => void;
}

/** The row above a chart in which the user chooses its series, at least one. */
export function ParamsSelect<Option extends PopupOption>({
  value = [],
  title,
  placeholder,
  tip,
  style,
  ...list
}: ParamsSelectProps<Option>) {
  const { t } = useI18nFormat();
  const count = value.length;
  return (
    <PopupSelect
      {...list}
      value={value}
      maxCount={2}
      minCount={1}
      title={title ?? t('paramsSelect.title')}
      before={tip && <Text style={styles.tip}>{tip}</Text>}
      style={[styles.row, style]}
    >
      <Text style={styles.label}>{t('base.params')}</Text>
      <Text numberOfLines={2} style={[styles.choice, !count && styles.placeholder]}>
        {count ? i18nFormat('paramsSelect.selected', { count }) : (placeholder ?? t('base.pleaseSelect'))}
      </Text>
      <NextArrow />
    </PopupSelect>
  );
}

const styles = myStyleSheet.create({
  row: { width: '100%', minHeight: 50, flexDirection: 'row', alignItems: 'center' },
  label: { fontSize: 14, color: ink.strong },
  choice: { flex: 1, marginLeft: 12, fontSize: 14, color: ink.normal, textAlign: 'right' },
  placeholder: { color: ink.weak },
  tip: {
    paddingHorizontal: 16,
    paddingVertical: 8,
    fontSize: 16,
    lineHeight: 22,
    fontWeight: 'bold',
    color: ink.strong,
  },
});
