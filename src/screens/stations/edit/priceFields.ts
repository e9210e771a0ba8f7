import type { FormFieldOption } from '@/components/forms/formFieldOption';
import type { FieldTexts } from '@/components/forms/useFieldTexts';
import { isValidkWhPrice } from '@/core/format/inputValidators';
import type { TextKey } from '@/i18n/dictionary';

/** What a kWh brings when it is sold, and what it costs when it is bought. */
export function priceFields(
  t: (key: TextKey) => string,
  { required }: FieldTexts,
): FormFieldOption<'eleValence' | 'elePrice'>[] {
  const field = { type: 'inputNumber', isShown: true, isRequired: true, textAlign: 'center' } as const;
  const within =
    (name: TextKey, rule: TextKey) =>
    (price = '') =>
      price === '' ? required(t(name)) : isValidkWhPrice(price, t(rule));
  return [
    {
      ...field,
      key: 'eleValence',
      title: t('overView.unitProfit'),
      message: t('overView.unitProfitTips'),
      verify: within('overView.unitProfit', 'overView.unitProfitMaxRule'),
    },
    {
      ...field,
      key: 'elePrice',
      title: t('overView.kWhPrice'),
      message: t('overView.kWhPriceTips'),
      verify: within('overView.kWhPrice', 'overView.kWhPriceMaxRule'),
    },
  ];
}
