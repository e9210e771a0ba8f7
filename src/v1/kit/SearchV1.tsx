import type { ComponentProps } from 'react';
import { View } from 'react-native';
import { Search } from '@/components/kit/Search';
import { myStyleSheet } from '@/core/style/myStyleSheet';
import { themeV1 } from '../brand/themeV1';

/** The search box above a legacy list: `onSearch` answers the keyboard's search key. */
export const SearchV1 = (props: ComponentProps<typeof Search>) => (
  <View style={styles.band}>
    <Search {...props} />
  </View>
);

const styles = myStyleSheet.create({
  band: {
    flexDirection: 'row',
    paddingVertical: 8,
    paddingHorizontal: themeV1.contentPadding,
    backgroundColor: themeV1.whiteColor,
  },
});
