import { type ReactNode, useState } from 'react';
import { ScrollView, type StyleProp, Text, View, type ViewStyle } from 'react-native';
import { textKey } from '@/core/i18n/i18nCore';
import { useI18nFormat } from '@/core/i18n/useI18nFormat';
import { myStyleSheet } from '@/core/style/myStyleSheet';
import { showToast } from '@/core/toast/Toast';
import appTheme from '@/theme/appTheme';
import { ink } from '@/theme/ink';
import { useAccent } from '../kit/accent';
import { LoadingAnimation } from '../kit/LoadingAnimation';
import { PressArea } from '../kit/PressArea';
import { ChoiceRow } from '../kit/pickers/ChoiceRow';
import { choiceLook } from '../kit/pickers/choiceLook';
import { PopupRow } from './PopupRow';
import { chosenOptions, isChosen, type PopupGroup, type PopupOption, toggleOption } from './popupOptions';

export interface PopupListProps<Option extends PopupOption> {
  /** Options, or groups of them with `orderByGroup`. */
  options?: readonly Option[] | readonly PopupGroup<Option>[];
  orderByGroup?: boolean;
  /** What is chosen now, told by `key`. */
  value?: readonly Option[];
  /** 1 lets a tap replace the choice. With groups a larger number limits the different units, else nothing. */
  maxCount?: number;
  /** With so many chosen, a tap on another one does nothing. */
  mostChosen?: number;
  minCount?: number;
  title?: string;
  hideHeader?: boolean;
  showHeaderBtn?: boolean;
  hideHeaderCancelBtn?: boolean;
  /** With a single choice, a tap then chooses at once. */
  hideHeaderConfirmBtn?: boolean;
  /** The left button empties the selection instead of leaving the list. */
  isReset?: boolean;
  /** Without one every row has a mark to tick. */
  layout?: 'single' | 'single:title+desc';
  loading?: boolean;
  loadingText?: string;
  before?: ReactNode;
  after?: ReactNode;
  itemHeight?: number;
  /** Laid over the style of the list's box. */
  setHeightStyle?: StyleProp<ViewStyle>;
  onChange: (chosen: Option[]) => void;
  onDismiss: () => void;
}

/** The content of an option drawer; made anew at each opening, so that it starts from the present choice. */
export function PopupList<Option extends PopupOption>({
  options = [],
  orderByGroup = false,
  value = [],
  maxCount = 2,
  mostChosen = Number.POSITIVE_INFINITY,
  minCount = 0,
  title = '',
  hideHeader = false,
  showHeaderBtn = true,
  hideHeaderCancelBtn = false,
  hideHeaderConfirmBtn = false,
  isReset = false,
  layout,
  loading = false,
  loadingText,
  before,
  after,
  itemHeight,
  setHeightStyle,
  onChange,
  onDismiss,
}: PopupListProps<Option>) {
  const { t } = useI18nFormat();
  const { buttonColor } = useAccent();
  const groups = orderByGroup
    ? (options as readonly PopupGroup<Option>[])
    : [{ group: '', name: '', options: options as readonly Option[] }];
  const [selection, setSelection] = useState(() =>
    chosenOptions(
      value,
      groups.flatMap((group) => group.options),
    ),
  );
  const isSingle = maxCount === 1;
  const choosesAtOnce = isSingle && (hideHeader || !showHeaderBtn || hideHeaderConfirmBtn);

  const commit = (chosen: Option[]) => {
    const isEmpty = groups.every((group) => !group.options.length);
    if (chosen.length >= minCount) onChange(chosen);
    else if (isEmpty) onDismiss();
    else showToast(t('paramsSelect.minChoose'));
  };

  const choose = (option: Option) => {
    if (selection.length >= mostChosen && !isChosen(selection, option)) return;
    const next = isSingle ? [option] : toggleOption(selection, option, orderByGroup ? maxCount : undefined);
    if (!next) return showToast(t('paramsSelect.maxChooseUnit'));
    setSelection(next);
    if (choosesAtOnce) commit(next);
  };

  const renderOption = (option: Option) => {
    const description = option.desc && (option.isMoreLang ? t(textKey(option.desc)) : option.desc);
    const row = { description, isMarked: isChosen(selection, option), onPress: () => choose(option) };
    if (layout) {
      const minHeight = itemHeight ?? (layout === 'single' ? 48 : 73);
      return <ChoiceRow key={option.key} text={option.header} {...row} minHeight={minHeight} look={choiceLook} />;
    }
    return <PopupRow key={option.key} option={option} {...row} isSingle={isSingle} minHeight={itemHeight} />;
  };

  return (
    <>
      {!hideHeader && (
        <View style={[styles.header, layout === 'single:title+desc' && styles.tallHeader]}>
          {showHeaderBtn && (
            <SheetButton
              text={t(isReset ? 'base.reset' : 'base.cancelTxt')}
              isHidden={hideHeaderCancelBtn}
              color={ink.weak}
              onPress={() => (isReset ? setSelection([]) : onDismiss())}
            />
          )}
          <Text role="heading" android_hyphenationFrequency="normal" maxFontSizeMultiplier={1.2} style={styles.title}>
            {title}
          </Text>
          {showHeaderBtn && (
            <SheetButton
              text={t('base.okTxt')}
              isHidden={hideHeaderConfirmBtn}
              color={buttonColor}
              onPress={() => commit(selection)}
              align="flex-end"
            />
          )}
        </View>
      )}
      {before}
      {loading && <LoadingAnimation text={loadingText} />}
      <ScrollView style={[styles.list, setHeightStyle]}>
        <View role={isSingle ? 'radiogroup' : 'group'} aria-label={title}>
          {groups.map(({ group, name, options: members }) => (
            <View key={group}>
              {orderByGroup && (
                <Text role="heading" style={styles.group}>
                  {name}
                </Text>
              )}
              <View style={orderByGroup && styles.members}>{members.map(renderOption)}</View>
            </View>
          ))}
        </View>
      </ScrollView>
      {after}
    </>
  );
}

interface SheetButtonProps {
  text: string;
  color: string;
  /** Keeps the button's place, so that the title stays in the middle. */
  isHidden: boolean;
  onPress: () => void;
  align?: 'flex-end';
}

function SheetButton({ text, color, isHidden, onPress, align }: SheetButtonProps) {
  if (isHidden) return <View style={styles.headerButton} />;
  return (
    <PressArea onPress={onPress} activeOpacity={0.5} style={[styles.headerButton, { alignItems: align }]}>
      <Text maxFontSizeMultiplier={1.2} style={[styles.headerText, { color }]}>
        {text}
      </Text>
    </PressArea>
  );
}

const styles = myStyleSheet.create({
  header: { flexDirection: 'row', alignItems: 'center', minHeight: 44, paddingHorizontal: 16 },
  tallHeader: { minHeight: 60, borderBottomWidth: 1, borderColor: appTheme.lineColor },
  headerButton: { minWidth: 72, minHeight: 44, justifyContent: 'center' },
  headerText: { fontSize: 14, lineHeight: 20 },
  title: {
    flex: 1,
    minWidth: 0,
    paddingVertical: 6,
    fontSize: 16,
    lineHeight: 22,
    fontWeight: 'bold',
    textAlign: 'center',
    color: ink.strong,
  },
  list: { flexGrow: 0 },
  group: { paddingHorizontal: 16, fontSize: 14, lineHeight: 48, fontWeight: 'bold', color: ink.strong },
  members: { paddingLeft: 16 },
});
