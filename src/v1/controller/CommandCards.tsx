import { Text } from 'react-native';
import { Card } from '@/components/kit/Card';
import { myStyleSheet } from '@/core/style/myStyleSheet';
import { themeV1 } from '../brand/themeV1';
import { CommandRow } from './CommandRow';
import type { Command } from './useCommands';

export interface CommandGroup {
  title?: string;
  codes: readonly string[];
}

interface CommandCardsProps {
  groups: readonly CommandGroup[];
  rows: readonly Command[];
}

/** Settings in one card for each group that has any to show. */
export const CommandCards = ({ groups, rows }: CommandCardsProps) =>
  groups.map(({ title, codes }) => {
    const own = rows.filter(({ item }) => codes.includes(item.settingCode));
    if (!own.length) return null;
    return (
      <Card key={codes[0]} contentStyle={styles.card}>
        {title && (
          <Text role="heading" style={styles.title}>
            {title}
          </Text>
        )}
        {own.map((row, index) => (
          <CommandRow key={row.item.settingCode} row={row} isLast={index === own.length - 1} />
        ))}
      </Card>
    );
  });

const styles = myStyleSheet.create({
  card: { paddingVertical: 0 },
  title: { paddingTop: 16, fontSize: 14, lineHeight: 20, fontWeight: 'bold', color: themeV1.fontPrimary },
});
