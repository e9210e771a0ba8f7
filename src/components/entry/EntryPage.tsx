import type { ReactNode } from 'react';
import { View } from 'react-native';
import { useSafeAreaInsets } from 'react-native-safe-area-context';
import { useAccent } from '@/components/kit/accent';
import { KeyboardView } from '@/components/kit/KeyboardView';
import { myStyleSheet } from '@/core/style/myStyleSheet';
import { LoginBackground } from '@/theme/pictures/LoginBackground';

/** The frame of the pages that are seen before the first home page: the edition's picture, and a column over it. */
export function EntryPage({ children }: { children: ReactNode }) {
  const { top, bottom } = useSafeAreaInsets();
  const { buttonColor } = useAccent();
  return (
    <View style={styles.page}>
      <LoginBackground color={buttonColor} />
      <KeyboardView contentContainerStyle={[styles.column, { paddingTop: top + 8, paddingBottom: bottom + 20 }]}>
        {children}
      </KeyboardView>
    </View>
  );
}

const styles = myStyleSheet.create({
  page: { flex: 1 },
  column: { flexGrow: 1, width: '100%', maxWidth: 480, alignSelf: 'center', paddingHorizontal: 16 },
});
