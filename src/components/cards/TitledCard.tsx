import type { ReactNode } from 'react';
import { type StyleProp, Text, type ViewStyle } from 'react-native';
import { Card } from '@/components/kit/Card';
import { myStyleSheet } from '@/core/style/myStyleSheet';
import { ink } from '@/theme/ink';

interface TitledCardProps {
  title: string;
  style?: StyleProp<ViewStyle>;
  children?: ReactNode;
}

/** A group of values under its name. */
export const TitledCard = ({ title, style, children }: TitledCardProps) => (
  <Card containerStyle={style} contentStyle={styles.content}>
    <Text role="heading" style={styles.title}>
      {title}
    </Text>
    {children}
  </Card>
);

const styles = myStyleSheet.create({
  // The last row brings the rest of the room along.
  content: { paddingBottom: 4 },
  title: { fontSize: 16, lineHeight: 24, fontWeight: 'bold', color: ink.strong, textAlign: 'center' },
});
