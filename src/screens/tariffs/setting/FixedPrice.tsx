import { ValueRow } from '@/components/forms/ValueRow';
import { useI18nFormat } from '@/core/i18n/useI18nFormat';
import { openForResult } from '@/core/navigation/answers';
import { usePageParams } from '@/core/navigation/usePageParams';
import { type ConditionProps, limitText, normalFrom } from './condition';
import { PriceLevels } from './PriceLevels';
import { pushThreshold } from './pushThreshold';

const limits = {
  abovePrice: { other: 'belowPrice', step: -0.01, title: 'AIMode.HighPrice', caption: 'AIMode.Above' },
  belowPrice: { other: 'abovePrice', step: 0.01, title: 'AIMode.LowPrice', caption: 'AIMode.Below' },
} as const;

/** From which price on electricity counts as dear, and up to which as cheap. */
export function FixedPrice({ rule, unit, disabled, onChange }: ConditionProps) {
  const { t } = useI18nFormat();
  const { sn } = usePageParams('/screens/paramsController/IntelligentMode/AdvancedSetting');

  const edit = async (priceType: keyof typeof limits) => {
    const { other, step, title } = limits[priceType];
    const price = await openForResult<number>('/screens/paramsController/IntelligentMode/AdvancedSetting/InputPrice', {
      priceType,
      price: rule[priceType],
      title: t(title),
      sn,
      unit,
    });
    if (price !== undefined) onChange({ [priceType]: price, [other]: pushThreshold(price, rule[other], step) });
  };
  const row = (priceType: keyof typeof limits) => (
    <ValueRow
      title={`${t(limits[priceType].caption)} (${unit})`}
      isRequired
      disabled={disabled}
      isLast={priceType === 'belowPrice'}
      text={limitText(rule[priceType])}
      onPress={() => void edit(priceType)}
    />
  );

  return (
    <PriceLevels
      high={row('abovePrice')}
      normal={{
        caption: t('AIMode.Intermediate'),
        text: `${limitText(normalFrom(rule.belowPrice, rule.abovePrice))} ${unit}  -  ${limitText(rule.abovePrice)} ${unit}`,
      }}
      low={row('belowPrice')}
    />
  );
}
