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
  /** Stands after the arrows: a unit, say. */
  suffix?: ReactNode;
}

/** A field for a number that arrows count up and down. What is typed goes to the page as it is. */
export function InputNumber({ value = '', step = 1, suffix, onChange, ...others }: InputNumberProps) {
  const arrow = (icon: 'icon_app_arrow-up_16' | 'icon_app_arrow-down_16', name: string, by: number) => {
    const number = parseNumber(typedDecimal(value || '0'));
    return (
      <PressArea
        aria-label={name}
        shade="area"
        disabled={others.disabled || number === undefined}
        onPress={() => number !== undefined && onChange?.(decimalFormatter(floatCalculator.add(number, by)))}
        style={styles.arrow}
      >
        <CustomIcon name={icon} size={14} />
      </PressArea>
    );
  };
  return (
    <TInput
      {...others}
      type="decimal"
      value={value}
      onChange={onChange}
      rightIcon={() => (
        <>
          <View>
            {arrow('icon_app_arrow-up_16', `+${step}`, step)}
            {arrow('icon_app_arrow-down_16', `−${step}`, -step)}
          </View>
          {suffix}
        </>
      )}
    />
  );
}

const styles = myStyleSheet.create({
  arrow: { width: 44, height: 26, alignItems: 'center', justifyContent: 'center' },
});
