import { useRef, useState } from 'react';
import { ScrollView, type StyleProp, View, type ViewStyle } from 'react-native';
import { textKey } from '@/core/i18n/i18nCore';
import { useI18nFormat } from '@/core/i18n/useI18nFormat';
import { BottomSheet } from './BottomSheet';
import { ChoiceRow } from './ChoiceRow';
import { type ChoiceLook, choiceLook } from './choiceLook';
import { descriptionOf, fieldValueOf, labelOf, type PickerItem, type PickerResult } from './pickerItem';
import { SheetTitle } from './SheetTitle';

interface PickerProps<Value> {
  columns: readonly PickerItem[];
  visible: boolean;
  title?: string;
  /** The row marked when the sheet opens: the first when missing, none with -1. */
  defaultIndex?: number;
  /** Least height of a row. */
  itemHeight?: number;
  keyName?: string;
  valueName?: string;
  confirm?: (result: PickerResult<number, Value>) => void;
  /** Called by the backdrop, and shortly after a choice: the page hides the sheet. */
  onBackdropPress?: () => void;
  viewContainer?: StyleProp<ViewStyle>;
  look?: ChoiceLook;
}

/** How long the new mark is seen before the sheet closes. */
const SHOW_CHOICE_MS = 100;

/** A list in a sheet; a tap on a row chooses it. */
export function Picker<Value = string | number>({
  columns,
  visible,
  title,
  defaultIndex = 0,
  itemHeight = 48,
  keyName = 'name',
  valueName = 'id',
  confirm,
  onBackdropPress,
  viewContainer,
  look = choiceLook,
}: PickerProps<Value>) {
  const { t } = useI18nFormat();
  const list = useRef<ScrollView>(null);
  const [marked, setMarked] = useState(defaultIndex);

  const start = visible ? defaultIndex : undefined;
  const [openedAt, setOpenedAt] = useState(start);
  if (start !== openedAt) {
    setOpenedAt(start);
    if (start !== undefined) setMarked(start);
  }

  const isChosen = useRef(false);
  const choose = (item: PickerItem, index: number) => {
    if (isChosen.current) return;
    isChosen.current = true;
    setMarked(index);
    confirm?.({ value: [fieldValueOf<Value>(item, valueName)], label: [labelOf(item, keyName)], index });
    setTimeout(() => {
      isChosen.current = false;
      onBackdropPress?.();
    }, SHOW_CHOICE_MS);
  };

  return (
    <BottomSheet visible={visible} onBackdropPress={onBackdropPress} color={look.sheetColor}>
      {title && <SheetTitle title={title} height={60} look={look} />}
      <ScrollView ref={list} bounces={false}>
        <View role="radiogroup" aria-label={title} style={viewContainer}>
          {columns.map((item, index) => {
            const description = descriptionOf(item);
            const isMarked = index === marked;
            return (
              <ChoiceRow
                // biome-ignore lint/suspicious/noArrayIndexKey: the rows keep their places
                key={index}
                // Labels of settings are keys; a label that is no key comes back as it is.
                text={t(textKey(labelOf(item, keyName)))}
                description={description && t(textKey(description))}
                isMarked={isMarked}
                onPress={() => choose(item, index)}
                // A marked row far down comes into view.
                onLayout={({ nativeEvent: { layout } }) =>
                  isMarked && list.current?.scrollTo({ y: layout.y - 2 * layout.height, animated: false })
                }
                minHeight={itemHeight}
                look={look}
              />
            );
          })}
        </View>
      </ScrollView>
    </BottomSheet>
  );
}
