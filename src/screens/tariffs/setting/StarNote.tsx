import type { ReactNode } from 'react';
import { Text } from 'react-native';
import { myStyleSheet } from '@/core/style/myStyleSheet';
import { ink } from '@/theme/ink';

/** A remark behind a red star. */
export const StarNote = ({ children }: { children: ReactNode }) => (
  <Text style={styles.note}>
    <Text aria-hidden style={styles.star}>
      {'* '}
    </Text>
    {children}
  </Text>
);

const styles = myStyleSheet.create({
  note: { fontSize: 12, lineHeight: 18, color: ink.normal },
  star: { color: ink.error },
});
