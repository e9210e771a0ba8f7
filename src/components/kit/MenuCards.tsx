import type { ReactNode } from 'react';
import { View } from 'react-native';
import { myStyleSheet } from '@/core/style/myStyleSheet';
import { Card } from './Card';
import { TouchRow } from './TouchRow';

export interface MenuEntry {
  key: string;
  /** In words, since a server's menu has no text keys. */
  title: string;
  icon?: ReactNode;
  value?: string;
  /** An entry without it only tells its value. */
  open?(): void;
}

/** A menu: one card for each group, one row for each entry. */
export function MenuCards({ cards }: { cards: readonly (readonly MenuEntry[])[] }) {
  return (
    <View style={styles.cards}>
      {cards.map((entries) => (
        <Card key={entries[0]?.key} contentStyle={styles.card}>
          {entries.map(({ key, title, icon, value, open }, index) => (
            <TouchRow
              key={key}
              title={title}
              Icon={icon && <View style={styles.icon}>{icon}</View>}
              value={value}
              showNext={!!open}
              onPress={open}
              borderBottom={index < entries.length - 1}
            />
          ))}
        </Card>
      ))}
    </View>
  );
}

const styles = myStyleSheet.create({
  cards: { gap: 16, padding: 16 },
  card: { paddingVertical: 0 },
  icon: { marginRight: 12 },
});
