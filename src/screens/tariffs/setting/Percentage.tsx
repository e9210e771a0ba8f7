import { useRef, useState } from 'react';
import { inUnit } from '@/core/format/formatHelpers';
import { parseNumber } from '@/core/format/parseNumber';
import { useI18nFormat } from '@/core/i18n/useI18nFormat';
import { regexMap } from '../shared/PriceSource';
import { type ConditionProps, limitText, normalFrom } from './condition';
import { NumberInput } from './NumberInput';
import { PriceLevels } from './PriceLevels';
import { pushThreshold } from './pushThreshold';

const limits = {
  abovePercentage: { other: 'belowPercentage', step: -1, pattern: regexMap.isInt1To100, range: '[1, 100]' },
  belowPercentage: { other: 'abovePercentage', step: 1, pattern: regexMap.isInt0To99, range: '[0, 99]' },
} as const;

type Limit = keyof typeof limits;

/** Which shares of the day's price range count as dear and as cheap. */
export function Percentage({ rule, disabled, onChange }: ConditionProps) {
  const { t } = useI18nFormat();
  /** The other limit before typing began: a "3" on its way to "30" must not move it for good. */
  const before = useRef<{ other?: number | null }>(undefined);

  /** What was typed in place of a number stays to be seen; the rule has nothing there. */
  const [noNumbers, setNoNumbers] = useState<Partial<Record<Limit, string>>>({});

  const isGood = (code: Limit) => limits[code].pattern.test(String(rule[code] ?? ''));
  const change = (code: Limit, typed: string) => {
    const { other, step, pattern } = limits[code];
    before.current ??= { other: rule[other] };
    const held = before.current.other ?? null;
    const value = parseNumber(typed) ?? null;
    setNoNumbers((shown) => ({ ...shown, [code]: value === null ? typed : undefined }));
    const isUsable = value !== null && pattern.test(String(value));
    onChange({ [code]: value, [other]: isUsable ? pushThreshold(value, held, step) : held });
  };
  const input = (code: Limit, title: string) => (
    <NumberInput
      title={title}
      isLast={code === 'belowPercentage'}
      suffix="%"
      isRequired
      disabled={disabled}
      value={noNumbers[code] ?? rule[code]}
      error={
        rule[code] !== undefined && !isGood(code)
          ? `${t('directConnection.basicParams.range')}: ${limits[code].range}`
          : ''
      }
      onChange={(typed) => change(code, typed)}
      onLeave={() => {
        before.current = undefined;
      }}
    />
  );
  const usable = (code: Limit) => (isGood(code) ? rule[code] : null);
  const above = usable('abovePercentage');
  const shown = (limit?: number | null) => inUnit(limitText(limit), '%');

  return (
    <PriceLevels
      high={input('abovePercentage', t('AIMode.Above'))}
      normal={{
        caption: t('AIMode.Intermediate'),
        text: `${shown(normalFrom(usable('belowPercentage'), above))}  -  ${shown(above)}`,
      }}
      low={input('belowPercentage', t('AIMode.Below'))}
    />
  );
}
