import { type ReactNode, useEffect, useEffectEvent, useRef, useState } from 'react';
import type { StyleProp, View, ViewStyle } from 'react-native';
import { afterPress } from '@/platform/afterPress';
import * as keyboard from '@/platform/keyboard';
import { FilterHeader } from './FilterHeader';
import type { SearchFilterOption } from './FilterOption';
import { FilterPanel } from './FilterPanel';
import { type FilterRecord, isEmptyValue, withFilter } from './filterRecord';
import { useChange } from './useChange';

interface SearchFilterProps {
  options?: readonly SearchFilterOption[];
  /** The filters in force, as last reported. Kept in the page's state: another record replaces what is being edited. */
  value?: FilterRecord;
  onChange?: (value: FilterRecord) => void;
  /** Of the search box. */
  placeholder?: string;
  showClear?: boolean;
  hideFilter?: boolean;
  /** Stands in the panel between the search box and the options. */
  historyAccount?: ReactNode;
  /** The search box on the page is entered. */
  onFocus?: () => void;
  /** A search box is left while the panel is open. */
  onBlur?: () => void;
  /** Tells whether the panel is open, at first and at each change. */
  onVisible?: (isOpen: boolean) => void;
  headerStyle?: StyleProp<ViewStyle>;
  cardNoShadow?: boolean;
  panelCardContainerStyle?: StyleProp<ViewStyle>;
  panelUnderlayStyle?: StyleProp<ViewStyle>;
}

/** A range of which only the first day is known cannot be applied. */
const lacksEnd = (dateTime: unknown) => Array.isArray(dateTime) && dateTime.length < 2;

/** The search box at the head of a list, whose icon opens a panel with further filters. */
export function SearchFilter({
  options = [],
  value,
  onChange,
  historyAccount,
  onFocus,
  onBlur,
  onVisible,
  placeholder,
  showClear,
  hideFilter,
  headerStyle,
  ...panelLook
}: SearchFilterProps) {
  const header = useRef<View>(null);
  /** Where the panel lies on the screen; undefined while it is closed. */
  const [panelTop, setPanelTop] = useState<number>();
  const isOpen = panelTop !== undefined;

  const [edited, setEdited] = useState(value ?? {});
  useChange(value, () => value && setEdited(value));

  const tellVisible = useEffectEvent((isShown: boolean) => onVisible?.(isShown));
  useEffect(() => tellVisible(isOpen), [isOpen]);

  const edit = (key: string, entry: unknown) => setEdited(withFilter(edited, key, entry));

  const open = () => {
    keyboard.dismiss();
    header.current?.measure((_x, _y, _width, _height, _pageX, pageY) => setPanelTop(pageY));
  };

  const close = () => {
    keyboard.dismiss();
    setPanelTop(undefined);
    if (value && !historyAccount) setEdited(value);
  };

  const reset = () => {
    setEdited({});
    onChange?.({});
    close();
  };

  const affirm = () => {
    onChange?.(edited);
    close();
  };

  const leaveSearch = () => {
    keyboard.dismiss();
    afterPress(() => onChange?.(edited));
  };

  const searchBox = {
    text: edited.search,
    placeholder,
    showClear,
    isOpen,
    isFiltered: !isEmptyValue(value),
    onChangeText: (text: string) => edit('search', text),
    style: headerStyle,
  };

  return (
    <>
      <FilterHeader
        {...searchBox}
        ref={header}
        hideFilter={hideFilter}
        onFocus={onFocus}
        onBlur={isOpen ? onBlur : leaveSearch}
        onFilterPress={open}
      />
      <FilterPanel
        {...panelLook}
        top={panelTop}
        header={<FilterHeader {...searchBox} onFocus={onFocus} onBlur={onBlur} onFilterPress={close} />}
        history={historyAccount}
        options={options}
        value={edited}
        onEdit={edit}
        onClose={close}
        onReset={reset}
        onAffirm={affirm}
        isAffirmDisabled={lacksEnd(edited.dateTime)}
      />
    </>
  );
}
