import type { ReactNode } from 'react';
import { PopupSelect } from '@/components/forms/PopupSelect';
import type { PopupOption } from '@/components/forms/popupOptions';
import { Button } from '@/components/kit/Button';
import { useI18nFormat } from '@/core/i18n/useI18nFormat';
import { myStyleSheet } from '@/core/style/myStyleSheet';
import { SearchTips } from '../shared/SearchTips';

interface DeviceListDrawerProps {
  /** The devices found so far. */
  options?: readonly PopupOption[];
  value?: PopupOption;
  loading?: boolean;
  onSearch?: () => void;
  onChange?: (chosen: PopupOption[]) => void;
  /** What is pressed to open the list. */
  children: ReactNode;
}

/** A list of inverters in a drawer: a press chooses one, and a button looks for them. */
export function DeviceListDrawer({ options = [], value, onSearch, ...list }: DeviceListDrawerProps) {
  const { t } = useI18nFormat();
  return (
    <PopupSelect
      {...list}
      options={options}
      value={value && [value]}
      maxCount={1}
      hideHeaderConfirmBtn
      title={t('login.deviceList')}
      loadingText={t('login.deviceListLoading')}
      itemHeight={80}
      setHeightStyle={options.length ? styles.list : styles.empty}
      after={
        <>
          {!options.length && <SearchTips />}
          <Button title={t('login.searchDevice')} onPress={onSearch} containerStyle={styles.button} />
        </>
      }
    />
  );
}

const styles = myStyleSheet.create({
  list: { height: 383 },
  empty: { height: 220 },
  button: { margin: 16 },
});
