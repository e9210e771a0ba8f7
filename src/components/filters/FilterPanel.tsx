/*
 * Lays a card with filter inputs over the page, starting at the height of the page's header. The
 * card repeats the header on top, so it seems to grow out of the one beneath. Edits go to the
 * parent one key at a time and come back through the record; nothing is kept here, so resetting,
 * confirming and closing are up to the parent as well.
 */
import type { ReactNode } from 'react';
import { type StyleProp, View, type ViewStyle } from 'react-native';
import { Button } from '@/components/kit/Button';
import { Card } from '@/components/kit/Card';
import { KeyboardView } from '@/components/kit/KeyboardView';
import { ModalWindow } from '@/components/kit/ModalWindow';
import { useI18nFormat } from '@/core/i18n/useI18nFormat';
import { myStyleSheet } from '@/core/style/myStyleSheet';
import * as keyboard from '@/platform/keyboard';
import appTheme from '@/theme/appTheme';
import { ink } from '@/theme/ink';
import { FilterOption, type SearchFilterOption } from './FilterOption';
import type { FilterRecord } from './filterRecord';

interface FilterPanelProps {
  /** The page's own header, over which the panel lies; undefined hides the panel. */
  top?: number;
  /**
   * Drawn inside the card, because the window covers the page's own header.
   */
  header: ReactNode;
  history?: ReactNode;
  /**
   * The keys must be unique: each one identifies the row and its entry in `value`.
   */
  options: readonly SearchFilterOption[];
  value: FilterRecord;
  /**
   * Gets a single entry; the parent merges it into the record.
   */
  onEdit: (key: string, value: unknown) => void;
  /**
   * Called when the window asks to close. The two buttons do not call it, so their handlers must
   * close the panel where that is wanted.
   */
  onClose: () => void;
  onReset: () => void;
  onAffirm: () => void;
  isAffirmDisabled: boolean;
  cardNoShadow?: boolean;
  panelCardContainerStyle?: StyleProp<ViewStyle>;
  panelUnderlayStyle?: StyleProp<ViewStyle>;
}

/** The filters of a list, hanging down from its header over the dimmed page. */
export function FilterPanel({
  top,
  header,
  history,
  options,
  value,
  onEdit,
  onClose,
  onReset,
  onAffirm,
  isAffirmDisabled,
  cardNoShadow,
  panelCardContainerStyle,
  panelUnderlayStyle,
}: FilterPanelProps) {
  const { t } = useI18nFormat();
  // Visibility is checked against undefined, so a `top` of 0 still opens the panel. The footer
  // claims touches that land beside its buttons, and releasing one puts the keyboard away; the
  // buttons, lying deeper, get their touches first.
  return (
    <ModalWindow visible={top !== undefined} onClose={onClose}>
      <View style={[styles.place, { top }]}>
        <View style={styles.dim} />
        {/* A browser enters the first part that can take the focus: not the search box, which would bring up the keyboard. */}
        <View tabIndex={-1} style={styles.panel}>
          <View style={[styles.underlay, panelUnderlayStyle]} />
          <Card
            noShadow={cardNoShadow}
            containerStyle={[styles.card, panelCardContainerStyle]}
            contentStyle={styles.content}
          >
            {header}
            {history}
            <KeyboardView style={styles.options} contentContainerStyle={styles.optionRows}>
              {options.map((option) => (
                <FilterOption
                  key={option.key}
                  option={option}
                  value={value[option.key]}
                  onChange={(entry) => onEdit(option.key, entry)}
                />
              ))}
            </KeyboardView>
            <View style={styles.footer} onStartShouldSetResponder={() => true} onResponderRelease={keyboard.dismiss}>
              <Button title={t('base.reset')} isBorder height={40} containerStyle={styles.button} onPress={onReset} />
              <Button
                title={t('base.affirm')}
                height={40}
                containerStyle={styles.button}
                disabled={isAffirmDisabled}
                onPress={onAffirm}
              />
            </View>
          </Card>
        </View>
      </View>
    </ModalWindow>
  );
}

/**
 * `box-none` and `none` let presses beside the card fall through to the window behind. Panel,
 * card, content and options may all shrink, so a long list scrolls while header and buttons stay
 * in view; if one of them could not, the buttons would be pushed off the screen. `flex: 0` keeps a
 * short list from stretching the card. The outline of 0 hides the browser's focus ring on the
 * panel.
 */
const styles = myStyleSheet.create({
  place: { position: 'absolute', left: 0, right: 0, bottom: 0, pointerEvents: 'box-none' },
  dim: { ...myStyleSheet.absoluteFillObject, backgroundColor: ink.shade, pointerEvents: 'none' },
  panel: { flexShrink: 1, outlineStyle: 'solid', outlineWidth: 0, pointerEvents: 'box-none' },
  underlay: {
    position: 'absolute',
    top: -16,
    bottom: -16,
    left: 0,
    right: 0,
    backgroundColor: appTheme.bgColor,
    pointerEvents: 'none',
  },
  card: { flexShrink: 1 },
  content: { flexShrink: 1, padding: 0 },
  options: { flex: 0, flexShrink: 1 },
  optionRows: { gap: 20, paddingHorizontal: 16, paddingTop: 10 },
  footer: { flexDirection: 'row', gap: 16, paddingHorizontal: 16, paddingTop: 20, paddingBottom: 36 },
  button: { flex: 1 },
});
