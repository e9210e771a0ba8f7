import type { ComponentProps } from 'react';
import { View } from 'react-native';
import { CustomIcon } from '@/components/icons/CustomIcon';
import { Search } from '@/components/kit/Search';
import { useI18nFormat } from '@/core/i18n/useI18nFormat';
import { myStyleSheet } from '@/core/style/myStyleSheet';
import { themeV1 } from '../brand/themeV1';

interface HeaderSearchProps
  extends Pick<ComponentProps<typeof Search>, 'value' | 'placeholder' | 'onChange' | 'onSearch'> {
  isFiltered: boolean;
  openFilter: () => void;
}

/** A search box with the way to the filters beside it, in place of a page's title. */
export function HeaderSearch({ isFiltered, openFilter, ...search }: HeaderSearchProps) {
  const { t } = useI18nFormat();
  return (
    <View style={styles.row}>
      <Search backgroundColor={themeV1.whiteColor} {...search} />
      <CustomIcon
        name="icon_app_filter_24"
        size={24}
        color={isFiltered ? themeV1.buttonColor : themeV1.iconColor}
        aria-label={t('base.filter')}
        onPress={openFilter}
      />
    </View>
  );
}

const styles = myStyleSheet.create({ row: { width: '100%', flexDirection: 'row', alignItems: 'center', gap: 16 } });
