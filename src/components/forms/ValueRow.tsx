import type { ReactNode } from 'react';
import { Text } from 'react-native';
import { myStyleSheet } from '@/core/style/myStyleSheet';
import appTheme from '@/theme/appTheme';
import { ink } from '@/theme/ink';
import { NextArrow } from '../kit/rowParts';
import { FieldRow } from './FieldRow';
import { fieldEnd } from './fieldEnd';
import type { FieldProps } from './formFieldOption';

interface ValueRowProps extends Omit<FieldProps, 'value' | 'onChange'> {
  /** The value in words; empty while there is none. */
  text: string;
  /** Its list, picker or page is open. */
  isActive?: boolean;
  onPress?: () => void;
  /** Stands at the right end unless there is a suffix. */
  icon?: ReactNode;
}

/** The row of all fields that are chosen, not typed. */
export function ValueRow({
  text,
  isActive = false,
  onPress,
  disabled = false,
  readOnly = false,
  placeholder,
  placeholderAndSuffix,
  mode,
  suffix,
  icon = <NextArrow />,
  ...row
}: ValueRowProps) {
  const isCompact = row.layout === 'compact';
  const isEmpty = !text && !isActive;
  const end: ReactNode = !placeholder && isEmpty && placeholderAndSuffix;

  return (
    <FieldRow
      {...row}
      isOpen={!isEmpty}
      isFocused={isActive}
      press={
        onPress && {
          shade: 'row',
          'aria-label': [row.title, text].filter(Boolean).join(': '),
          disabled: disabled || readOnly,
          onPress,
        }
      }
      end={
        end || fieldEnd({ placeholder: isEmpty ? placeholder : undefined, suffix: suffix ?? (mode !== 'view' && icon) })
      }
    >
      {!isEmpty && (
        <Text
          numberOfLines={2}
          style={[
            styles.text,
            isCompact && styles.compact,
            (disabled || readOnly) && mode !== 'view' && styles.fixed,
            isActive && styles.active,
          ]}
        >
          {text}
        </Text>
      )}
    </FieldRow>
  );
}

const styles = myStyleSheet.create({
  text: { minHeight: 24, fontSize: 16, lineHeight: 24, color: ink.strong },
  compact: { flex: 1, fontSize: 14, textAlign: 'right', color: ink.normal },
  fixed: { color: ink.weak },
  active: { color: appTheme.buttonColor },
});
