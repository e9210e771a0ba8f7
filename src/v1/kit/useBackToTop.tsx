import { useEffect, useRef, useState } from 'react';
import type { NativeScrollEvent, NativeSyntheticEvent } from 'react-native';
import { CustomIcon } from '@/components/icons/CustomIcon';
import { PressArea } from '@/components/kit/PressArea';
import type { RowListHandle } from '@/components/kit/RowList.types';
import { useSafeBottomHeight } from '@/components/kit/useSafeBottomHeight';
import { useI18nFormat } from '@/core/i18n/useI18nFormat';
import { myStyleSheet } from '@/core/style/myStyleSheet';
import { themeV1 } from '../brand/themeV1';

const SHOWN_MS = 2000;

/** The way back to the top of a long list: shown below its first screen while it is scrolled, and a moment longer. */
export function useBackToTop() {
  const { t } = useI18nFormat();
  const list = useRef<RowListHandle>(null);
  const [isShown, setShown] = useState(false);
  const hiding = useRef<ReturnType<typeof setTimeout>>(undefined);
  const bottom = useSafeBottomHeight() + 60;
  useEffect(() => () => clearTimeout(hiding.current), []);

  const onScroll = ({ nativeEvent }: NativeSyntheticEvent<NativeScrollEvent>) => {
    clearTimeout(hiding.current);
    setShown(nativeEvent.contentOffset.y > nativeEvent.layoutMeasurement.height);
    hiding.current = setTimeout(() => setShown(false), SHOWN_MS);
  };
  const button = isShown && (
    <PressArea
      aria-label={t('backToTop')}
      onPress={() => list.current?.scrollToOffset({ offset: 0, animated: true })}
      style={[styles.button, { bottom }]}
    >
      <CustomIcon name="icon_app_highest_20" size={24} color={themeV1.iconColor} />
    </PressArea>
  );
  return { scrolling: { flatListRef: list, onScroll, scrollEventThrottle: 100 }, button };
}

const styles = myStyleSheet.create({
  button: {
    position: 'absolute',
    right: 22,
    width: 44,
    height: 44,
    alignItems: 'center',
    justifyContent: 'center',
    borderRadius: 22,
    backgroundColor: themeV1.whiteColor,
    boxShadow: '0 2px 8px rgb(0 0 0 / 20%)',
  },
});
