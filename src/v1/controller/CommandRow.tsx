import type { ReactNode } from 'react';
import { Text, View } from 'react-native';
import { FieldRow } from '@/components/forms/FieldRow';
import { ValueRow } from '@/components/forms/ValueRow';
import { Switch } from '@/components/kit/Switch';
import { decimalFormatter } from '@/core/format/formatHelpers';
import { myStyleSheet } from '@/core/style/myStyleSheet';
import { dismiss } from '@/platform/keyboard';
import { themeV1 } from '../brand/themeV1';
import { choose, chooseTime } from '../kit/questions';
import { NumberRow } from './NumberRow';
import type { Command } from './useCommands';

/** Their pages tell more than one value. */
const withoutValue = ['onoffsetting', 'chargedischarge', 'chargedischargev2', 'autoTest'];

const withUnit = (text: string, unit?: string) => [text || '--', unit].filter(Boolean).join(' ');

interface CommandRowProps {
  row: Command | undefined;
  /** Leaves out the line below. */
  isLast?: boolean;
  /** Stands below the row and goes with it. */
  children?: ReactNode;
}

/** A setting in the row of its kind; nothing without one. */
export function CommandRow({ row, isLast, children }: CommandRowProps) {
  return (
    row && (
      <>
        <Kind row={row} isLast={isLast} />
        {children}
      </>
    )
  );
}

function Kind({ row, isLast }: { row: Command; isLast?: boolean }) {
  const { item, value, name, options, message, isLocked, change, open } = row;
  const { settingCode, settingName, settingValueType, settingValueUnit, extraDesc } = item;
  const frame = {
    layout: 'setting',
    title: settingName || '--',
    requiredWidth: 0,
    isLast,
    error: message,
    message: extraDesc || undefined,
  } as const;

  const ask = async (question: () => Promise<string | undefined>) => {
    dismiss();
    const answer = await question();
    if (answer !== undefined) change(answer);
  };
  const fixed = { disabled: isLocked, icon: isLocked ? null : undefined };

  switch (settingValueType) {
    case 'boolean': {
      const turn = () => change(value === '1' ? '0' : '1');
      const control = (
        <>
          {value === '' && <Text style={styles.unknown}>--</Text>}
          <View style={isLocked && styles.locked}>
            <Switch value={value === '1'} disabled={isLocked} onSwitchChange={turn} aria-label={frame.title} />
          </View>
        </>
      );
      return <FieldRow {...frame} end={control} />;
    }
    case 'select': {
      const chooseOption = async () => {
        const option = await choose(options, ({ code }) => String(code) === value);
        return option && String(option.code);
      };
      return (
        <ValueRow
          {...frame}
          {...fixed}
          text={withUnit(name, settingValueUnit)}
          disabled={isLocked || !options.length}
          onPress={() => ask(chooseOption)}
        />
      );
    }
    case 'hhmm':
      return (
        <ValueRow
          {...frame}
          {...fixed}
          text={value || '--'}
          onPress={() => ask(() => chooseTime('HH:mm', { now: value || '00:00' }))}
        />
      );
    case 'custom':
      return (
        <ValueRow
          {...frame}
          text={withoutValue.includes(settingCode) ? '' : withUnit(name, settingValueUnit)}
          onPress={open}
        />
      );
    case 'int':
    case 'float':
    case 'BigDecimal':
      return isLocked ? (
        <ValueRow {...frame} {...fixed} text={withUnit(decimalFormatter(value), settingValueUnit)} />
      ) : (
        <NumberRow {...frame} row={row} />
      );
    default:
      return null;
  }
}

const styles = myStyleSheet.create({
  unknown: { fontSize: 16, lineHeight: 24, color: themeV1.fontSecondary },
  locked: { opacity: 0.4 },
});
