import type { ReactElement, ReactNode } from 'react';
import { type RefreshControlProps, View } from 'react-native';
import { KeyboardView } from '@/components/kit/KeyboardView';
import { useSafeBottomHeight } from '@/components/kit/useSafeBottomHeight';
import { myStyleSheet } from '@/core/style/myStyleSheet';
import { themeV1 } from '../brand/themeV1';
import { FootV1 } from './FootV1';
import { LockedFields } from './LockedFields';

interface FormPageV1Props {
  children: ReactNode;
  /** Something is being sent: no field can be changed. */
  isBusy?: boolean;
  /** Buttons that stay in view below the page. */
  foot?: ReactNode;
  refreshControl?: ReactElement<RefreshControlProps>;
}

/** A scrolling legacy page whose fields stay above the keyboard. */
export function FormPageV1({ children, isBusy = false, foot, refreshControl }: FormPageV1Props) {
  const paddingBottom = useSafeBottomHeight();
  return (
    <View style={styles.page}>
      <KeyboardView
        tabIndex={0}
        refreshControl={refreshControl}
        contentContainerStyle={[styles.content, !foot && { paddingBottom }]}
      >
        <LockedFields value={isBusy}>{children}</LockedFields>
      </KeyboardView>
      {foot && <FootV1>{foot}</FootV1>}
    </View>
  );
}

const styles = myStyleSheet.create({
  page: { flex: 1 },
  content: { flexGrow: 1, gap: 12, padding: themeV1.contentPadding },
});
