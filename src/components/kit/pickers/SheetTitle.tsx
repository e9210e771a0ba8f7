import { Text, View } from 'react-native';
import { myStyleSheet } from '@/core/style/myStyleSheet';
import type { ChoiceLook } from './choiceLook';

/** The title bar of a list in a sheet. */
export function SheetTitle({ title, height, look }: { title: string; height: number; look: ChoiceLook }) {
  return (
    <View style={[styles.bar, { minHeight: height, borderColor: look.lineColor }]}>
      <Text role="heading" style={[styles.title, { color: look.textColor }]}>
        {title}
      </Text>
    </View>
  );
}

const styles = myStyleSheet.create({
  bar: { justifyContent: 'center', paddingHorizontal: 16, borderBottomWidth: 1 },
  title: { fontSize: 18, lineHeight: 24, textAlign: 'center' },
});
