import { Text, View } from 'react-native';
import { myStyleSheet } from '@/core/style/myStyleSheet';
import { DeviceTypeValue } from '@/device/identity/deviceSnRules';
import type { DeviceCategory } from '@/device/identity/serialCategory';
import { ink } from '@/theme/ink';
import type { CustomIconName } from '../icons/CustomIcon';
import { OdmIcon } from '../icons/OdmIcon';
import { TouchView } from '../kit/TouchView';
import { useIsLargeText } from '../kit/useIsLargeText';

interface DeviceTile {
  key: string;
  /** Whose picture it has. */
  category: DeviceCategory;
  title?: string;
  text?: string;
  onPress: () => void;
}

/** Devices, or kinds of them, two in a row; with large text each has a line of its own. */
export function DeviceTiles({ tiles }: { tiles: readonly DeviceTile[] }) {
  const isLarge = useIsLargeText();
  return (
    <View style={styles.grid}>
      {tiles.map(({ key, category, title, text, onPress }) => (
        <TouchView
          key={key}
          shade="area"
          onPress={onPress}
          contentStyle={[styles.tile, isLarge && styles.alone]}
          style={[styles.content, isLarge && styles.line]}
        >
          <OdmIcon name={DeviceTypeValue[category].icon as CustomIconName} size={isLarge ? 56 : 74} />
          <View style={isLarge ? styles.beside : styles.below}>
            <Text style={[styles.title, isLarge && styles.left]}>{title}</Text>
            {text !== undefined && <Text style={[styles.text, isLarge && styles.left]}>{text}</Text>}
          </View>
        </TouchView>
      ))}
    </View>
  );
}

const styles = myStyleSheet.create({
  grid: { flexDirection: 'row', flexWrap: 'wrap', justifyContent: 'space-between', rowGap: 16 },
  tile: { width: '47.5%', borderRadius: 8, backgroundColor: ink.tint, overflow: 'hidden' },
  alone: { width: '100%' },
  content: { alignItems: 'center', gap: 4, paddingVertical: 16, paddingHorizontal: 8 },
  line: { flexDirection: 'row', gap: 16, paddingVertical: 8, paddingHorizontal: 16 },
  below: { alignSelf: 'stretch', gap: 4 },
  beside: { flex: 1, gap: 4 },
  left: { textAlign: 'left' },
  title: { fontSize: 12, lineHeight: 18, color: ink.strong, textAlign: 'center' },
  text: { fontSize: 12, lineHeight: 18, color: ink.normal, textAlign: 'center' },
});
