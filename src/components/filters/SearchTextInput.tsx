import type { Ref } from 'react';
import type { TextInput } from 'react-native';
import { CustomIcon } from '@/components/icons/CustomIcon';
import { myStyleSheet } from '@/core/style/myStyleSheet';
import appTheme from '@/theme/appTheme';
import { TextBox, type TextBoxProps } from './TextBox';

interface SearchTextInputProps extends Omit<TextBoxProps, 'inputRef'> {
  /** Leaves the place of the search glyph empty. */
  noIcon?: boolean;
  searchInputRef?: Ref<TextInput>;
}

/** The search box of lists. What it does not know itself goes to the text field. */
export function SearchTextInput({
  noIcon = false,
  searchInputRef,
  inputStyle,
  placeholderStyle,
  ...others
}: SearchTextInputProps) {
  return (
    <TextBox
      role="searchbox"
      keyboardType="email-address"
      {...others}
      inputRef={searchInputRef}
      inputStyle={[styles.text, inputStyle]}
      placeholderStyle={[styles.text, placeholderStyle]}
      textStart={40}
      icon={
        !noIcon && <CustomIcon name="icon_app_search_20" size={20} color={appTheme.grayIconColor} style={styles.icon} />
      }
    />
  );
}

const styles = myStyleSheet.create({
  icon: { position: 'absolute', left: 12, pointerEvents: 'none' },
  text: { fontSize: 12 },
});
