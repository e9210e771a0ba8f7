import { useState } from 'react';
import { ValueRow } from '@/components/forms/ValueRow';
import { ScrollPicker } from '@/components/kit/pickers/ScrollPicker';
import { useI18nFormat } from '@/core/i18n/useI18nFormat';
import { dismiss } from '@/platform/keyboard';
import { getHourOptions } from '../shared/PriceSource';
import { type ConditionProps, limitText } from './condition';
import { PriceLevels } from './PriceLevels';

type Count = 'highPriceCounts' | 'lowPriceCounts';

const DAY = 24;
const names = ['HighPriceHours', 'NormalPriceHours', 'LowPriceHours'] as const;

/** How many hours of the day count as dear and as cheap. */
export function Duration({ rule, source, disabled, onChange }: ConditionProps) {
  const { t } = useI18nFormat();
  const { highPriceCounts: high, lowPriceCounts: low } = rule;
  const [count, setCount] = useState<Count>('highPriceCounts');
  const [isOpen, setOpen] = useState(false);
  const known = getHourOptions(source);
  const hours = known.length ? known : getHourOptions();
  const isKnown = typeof high === 'number' && typeof low === 'number';

  const choose = (chosen: number) => {
    setOpen(false);
    const other = count === 'highPriceCounts' ? 'lowPriceCounts' : 'highPriceCounts';
    const left = rule[other];
    onChange({ [count]: chosen, [other]: typeof left === 'number' ? Math.min(left, DAY - chosen) : left });
  };
  const row = (code: Count, title: string) => (
    <ValueRow
      title={title}
      isLast={code === 'lowPriceCounts'}
      isRequired
      disabled={disabled}
      text={limitText(rule[code])}
      isActive={isOpen && count === code}
      onPress={() => {
        dismiss();
        setCount(code);
        setOpen(true);
      }}
    />
  );

  return (
    <>
      <PriceLevels
        names={names}
        high={row('highPriceCounts', t('AIMode.HighPriceHours.Tips'))}
        normal={{ caption: t('AIMode.NormalPriceHours.Tips'), text: limitText(isKnown ? DAY - high - low : null) }}
        low={row('lowPriceCounts', t('AIMode.LowPriceHours.Tips'))}
      />
      <ScrollPicker
        visible={isOpen}
        options={hours.map(limitText)}
        index={hours.indexOf(rule[count] ?? -1)}
        onChange={(place) => choose(hours[place])}
        onCancel={() => setOpen(false)}
      />
    </>
  );
}
