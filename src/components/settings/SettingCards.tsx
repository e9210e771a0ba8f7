import { memo } from 'react';
import { Text, View } from 'react-native';
import { useI18nFormat } from '@/core/i18n/useI18nFormat';
import { myStyleSheet } from '@/core/style/myStyleSheet';
import { withHeld } from '@/device/settings/settingsView';
import { settingTexts } from '@/device/settings/settingTexts';
import type { SettingCode } from '@/device/settings/settingTypes';
import { ink } from '@/theme/ink';
import { Card } from '../kit/Card';
import { PairCommand } from './PairCommand';
import { SettingCommand } from './SettingCommand';
import type { SettingRow, SettingsPage } from './useSettingsPage';

interface RowProps {
  code: SettingCode;
  rowOf: (code: SettingCode) => SettingRow;
  isLast: boolean;
  /** All that the row shows. */
  look: string;
}

/** Drawn again only when it shows something else: whoever types waits for one row, not for the whole page. */
const Row = memo(
  ({ look: _, ...row }: RowProps) => <SettingCommand {...row} />,
  (before, after) => before.look === after.look,
);

function lookOf(code: SettingCode, rowOf: RowProps['rowOf']): string {
  const rows = withHeld([code]).map(rowOf);
  return JSON.stringify(
    rows.map(({ setting, context, value, message, isDisabled }) => [
      [value, message, isDisabled],
      settingTexts(setting, context),
    ]),
  );
}

/** One card for each section, one row for each setting. */
export function SettingCards<Code extends SettingCode>({ page }: { page: SettingsPage<Code> }) {
  const { t } = useI18nFormat();
  const rowOf = (code: SettingCode): SettingRow => page.rowOf(code as Code);

  return (
    <View style={styles.cards}>
      {page.sections.map(({ title, options }) => (
        <Card key={String(options[0])} contentStyle={styles.card}>
          {title && (
            <Text role="heading" style={styles.title}>
              {t(title)}
            </Text>
          )}
          {options.map((row, index) => {
            const isLast = index === options.length - 1;
            return typeof row === 'string' ? (
              <Row key={row} code={row} rowOf={rowOf} isLast={isLast} look={`${isLast} ${lookOf(row, rowOf)}`} />
            ) : (
              <PairCommand key={row[0]} rows={[rowOf(row[0]), rowOf(row[1])]} isLast={isLast} />
            );
          })}
        </Card>
      ))}
    </View>
  );
}

const styles = myStyleSheet.create({
  cards: { gap: 16, padding: 16 },
  card: { paddingVertical: 0 },
  title: { paddingTop: 16, fontSize: 14, lineHeight: 20, fontWeight: 'bold', color: ink.strong },
});
