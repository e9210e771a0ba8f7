import type { ReactNode } from 'react';
import { View } from 'react-native';
import { CustomIcon } from '@/components/icons/CustomIcon';
import { PressArea } from '@/components/kit/PressArea';
import { floatCalculator } from '@/core/format/floatCalculator';
import { decimalFormatter } from '@/core/format/formatHelpers';
import { parseNumber } from '@/core/format/parseNumber';
import { typedDecimal } from '@/core/format/typedDecimal';
import { myStyleSheet } from '@/core/style/myStyleSheet';
import type { FormInputProps } from './FormInput';
import { TInput } from './TInput';

interface InputNumberProps extends Omit<FormInputProps, 'type' | 'rightIcon' | 'onPress'> {
  /** What a press on an arrow adds or takes away. */
  step?: number;
  isShowStep?: boolean;
  /** What the arrows do in place of counting by `step`. */
  add?: () => void;
  minus?: () => void;
  /** Stands after the arrows: a unit, say. */
  suffix?: ReactNode;
}

/** A field for a number that arrows count up and down. What is typed goes to the page as it is. */
export function InputNumber({
  value = '',
  step = 1,
  isShowStep = true,
  add,
  minus,
  suffix,
  onChange,
  ...others
}: InputNumberProps) {
  const number = parseNumber(typedDecimal(value || '0'));
  const count = (by: number) =>
    number === undefined ? undefined : () => onChange?.(decimalFormatter(floatCalculator.add(number, by)));
  const arrow = (icon: 'icon_app_arrow-up_16' | 'icon_app_arrow-down_16', name: string, press?: () => void) => (
    <PressArea aria-label={name} shade="area" disabled={others.disabled || !press} onPress={press} style={styles.arrow}>
      <CustomIcon name={icon} size={14} />
    </PressArea>
  );
  return (
    <TInput
      {...others}
      type="decimal"
      value={value}
      onChange={onChange}
      rightIcon={() => (
        <>
          {isShowStep && (
            <View>
              {arrow('icon_app_arrow-up_16', `+${step}`, add ?? count(step))}
              {arrow('icon_app_arrow-down_16', `−${step}`, minus ?? count(-step))}
            </View>
          )}
          {suffix}
        </>
      )}
    />
  );
}

const styles = myStyleSheet.create({
  arrow: { width: 44, height: 26, alignItems: 'center', justifyContent: 'center' },
});
