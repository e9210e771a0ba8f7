/*
 * Shows a menu that rises from the bottom edge, with a scrolling list of choices above a fixed
 * cancel row. The sheet keeps no state: visible comes from the owner, and every way out runs
 * through onBackdropPress, where the owner has to set visible to false. Colours, sizes and the
 * cancel text's key come from look, so another look restyles the sheet without touching the
 * layout.
 */
import { ScrollView, Text, View } from 'react-native';
import { useSafeAreaInsets } from 'react-native-safe-area-context';
import { useI18nFormat } from '@/core/i18n/useI18nFormat';
import { myStyleSheet } from '@/core/style/myStyleSheet';
import { ink } from '@/theme/ink';
import { type KitLook, kitLook } from './kitLook';
import { ModalWindow } from './ModalWindow';
import { PressArea } from './PressArea';

export interface MenuItem {
  /**
   * Serves as the React key of the row, so it must be unique within one menu.
   */
  id: string | number;
  name: string;
  /**
   * Replaces the look's primary colour for this row's text; left out or empty, the primary colour
   * stays.
   */
  color?: string;
}

interface BottomSheetPlusProps<Item extends MenuItem> {
  visible: boolean;
  menuList?: readonly Item[];
  menuOnClick?: (item: Item) => void;
  /** Called by the backdrop, the cancel row and after every choice: the owner hides the sheet. */
  onBackdropPress?: () => void;
  look?: KitLook;
}

/**
 * The default for menuList, used only when that prop is undefined; an empty array draws no rows
 * and leaves just the cancel row. Its colour is taken from kitLook at load, whatever look is
 * passed later.
 */
const sampleMenu: readonly MenuItem[] = [
  { id: 'id1', name: 'menu1', color: kitLook.errTipsColor },
  { id: 'id2', name: 'menu2' },
];

/** A menu at the bottom of the screen. */
export function BottomSheetPlus<Item extends MenuItem>({
  visible,
  menuList = sampleMenu as readonly Item[],
  menuOnClick,
  onBackdropPress,
  look = kitLook,
}: BottomSheetPlusProps<Item>) {
  const { t } = useI18nFormat();
  // The inset sets the height of a white strip under the cancel row, which keeps that row clear of
  // the system's area at the bottom edge.
  const { bottom } = useSafeAreaInsets();
  const { bgColor, whiteColor, contentPadding } = look;
  const textStyle = { fontSize: look.mFontSize, color: look.fontPrimary };

  // Reports the item before asking the owner to hide the sheet, so the owner still has its menu
  // state when the choice arrives. Both callbacks are optional.
  const choose = (item: Item) => {
    menuOnClick?.(item);
    onBackdropPress?.();
  };

  return (
    <ModalWindow visible={visible} onClose={onBackdropPress} style={styles.screen}>
      <View style={[styles.box, { backgroundColor: bgColor }]}>
        <ScrollView role="menu" style={styles.rows} bounces={false}>
          {menuList.map((item, index) => (
            <PressArea
              key={item.id}
              role="menuitem"
              shade="area"
              onPress={() => choose(item)}
              style={[
                styles.row,
                { padding: contentPadding, backgroundColor: whiteColor, borderColor: bgColor },
                index > 0 && styles.nextRow,
              ]}
            >
              <Text style={[styles.text, textStyle, item.color && { color: item.color }]}>{item.name}</Text>
            </PressArea>
          ))}
        </ScrollView>
        <PressArea shade="area" onPress={onBackdropPress} style={[styles.cancel, { backgroundColor: whiteColor }]}>
          <Text style={[textStyle, { color: look.fontTheme }]}>{t(look.cancelText)}</Text>
        </PressArea>
        <View style={{ height: bottom, backgroundColor: whiteColor }} />
      </View>
    </ModalWindow>
  );
}

/**
 * The box stops at 80% of the height. rows may shrink but not grow, so a short menu fits its
 * content, while a long one scrolls and leaves the cancel row in view. nextRow draws a line
 * between rows and none above the first.
 */
const styles = myStyleSheet.create({
  screen: { justifyContent: 'flex-end', backgroundColor: ink.shade },
  box: {
    width: '100%',
    maxWidth: 640,
    alignSelf: 'center',
    maxHeight: '80%',
    borderTopLeftRadius: 8,
    borderTopRightRadius: 8,
    overflow: 'hidden',
  },
  rows: { flexGrow: 0, flexShrink: 1 },
  row: { alignItems: 'center', justifyContent: 'center' },
  nextRow: { borderTopWidth: 1 },
  text: { textAlign: 'center' },
  cancel: { minHeight: 50, marginTop: 5, alignItems: 'center', justifyContent: 'center' },
});
