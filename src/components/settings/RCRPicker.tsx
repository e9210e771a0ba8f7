import { Text, View } from 'react-native';
import { CustomIcon } from '@/components/icons/CustomIcon';
import { useI18nFormat } from '@/core/i18n/useI18nFormat';
import { myStyleSheet } from '@/core/style/myStyleSheet';
import type { SettingCode } from '@/device/settings/settingTypes';
import appTheme from '@/theme/appTheme';
import { ink } from '@/theme/ink';
import { PercentInput } from './PercentInput';
import { SelectCommand } from './SelectCommand';
import type { CommandProps } from './useCommandFrame';
import type { SettingRow } from './useSettingsPage';

interface RCRPickerProps extends CommandProps {
  /** The rows of the percentages, which this one draws. */
  rowOf: (code: SettingCode) => SettingRow;
}

const relays = ['K1', 'K2', 'K3', 'K4'] as const;
const patterns = ['Default', ...relays] as const;

/** At rest all relays are open, or all closed; each pattern turns the one that it is named after. */
const isClosed = (mode: number, pattern: string, relay: string) => (mode === 0) === (pattern === relay);

/** How a ripple-control receiver is followed: the power that goes with each pattern of its four relays. */
export function RCRPicker({ rowOf, ...props }: RCRPickerProps) {
  const { t } = useI18nFormat();
  const { value } = props.row;
  const hasTable = value !== '' && [0, 1].includes(Number(value ?? Number.NaN));
  if (!hasTable) {
    // What is missing in the table can't be entered before.
    const isNeeded = patterns.some((pattern) => rowOf(`RCRPercent${pattern}`).message);
    return <SelectCommand {...props} row={{ ...props.row, message: isNeeded ? t('base.pleaseSelect') : undefined }} />;
  }

  return (
    <>
      <SelectCommand {...props} />
      <View style={styles.table}>
        <View style={styles.line}>
          {relays.map((relay) => (
            <Text key={relay} style={[styles.relay, styles.head]}>
              {relay}
            </Text>
          ))}
          <Text style={[styles.share, styles.head]}>{t('strategy.percentage')}</Text>
        </View>
        {patterns.map((pattern) => (
          <View key={pattern} style={styles.line}>
            {relays.map((relay) => {
              const isOn = isClosed(Number(value), pattern, relay);
              return (
                <View key={relay} style={[styles.relay, styles.contact]}>
                  <CustomIcon
                    name={isOn ? 'icon_app_RCR-close_16' : 'icon_app_RCR-open_16'}
                    size={16}
                    color={isOn ? appTheme.buttonColor : ink.weak}
                  />
                </View>
              );
            })}
            <View style={styles.share}>
              <PercentInput row={rowOf(`RCRPercent${pattern}`)} />
            </View>
          </View>
        ))}
      </View>
    </>
  );
}

const styles = myStyleSheet.create({
  table: { gap: 10, paddingVertical: 16 },
  line: { flexDirection: 'row', alignItems: 'flex-start' },
  head: { fontSize: 12, lineHeight: 18, textAlign: 'center', color: ink.normal },
  relay: { flex: 1, alignItems: 'center' },
  contact: { paddingTop: 9 },
  share: { flex: 2, alignItems: 'center' },
});
