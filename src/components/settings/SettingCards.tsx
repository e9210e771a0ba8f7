import { Text, View } from 'react-native';
import { useI18nFormat } from '@/core/i18n/useI18nFormat';
import { myStyleSheet } from '@/core/style/myStyleSheet';
import type { SettingCode } from '@/device/settings/settingTypes';
import { ink } from '@/theme/ink';
import { Card } from '../kit/Card';
import { PairCommand } from './PairCommand';
import { SettingCommand } from './SettingCommand';
import type { SettingsPage } from './useSettingsPage';

/** One card for each section, one row for each setting. */
export function SettingCards<Code extends SettingCode>({ page }: { page: SettingsPage<Code> }) {
  const { t } = useI18nFormat();
  const { sections, rowOf } = page;

  return (
    <View style={styles.cards}>
      {sections.map(({ title, options }) => (
        <Card key={String(options[0])} contentStyle={styles.card}>
          {title && (
            <Text role="heading" style={styles.title}>
              {t(title)}
            </Text>
          )}
          {options.map((row, index) => {
            const isLast = index === options.length - 1;
            return typeof row === 'string' ? (
              <SettingCommand key={row} code={row as Code} rowOf={rowOf} isLast={isLast} />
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
