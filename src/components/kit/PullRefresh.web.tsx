import { type ReactNode, useRef, useState } from 'react';
import { ActivityIndicator, type StyleProp, View, type ViewStyle } from 'react-native';
import { CustomIcon } from '@/components/icons/CustomIcon';
import { useI18nFormat } from '@/core/i18n/useI18nFormat';
import { myStyleSheet } from '@/core/style/myStyleSheet';
import appTheme from '@/theme/appTheme';
import { useAccent } from './accent';
import { PressArea } from './PressArea';
import type { PullRefreshProps } from './PullRefresh.types';
import { PULL_LIMIT, usePull } from './usePull';

interface FromScrollView {
  style?: StyleProp<ViewStyle>;
  /** The scroll view itself. */
  children?: ReactNode;
}

/** The `refreshControl` of scroll views and lists. The sign that a pull brings out is also a button for the keyboard. */
export function PullRefresh({ refreshing, onRefresh, style, children }: PullRefreshProps & FromScrollView) {
  const { t } = useI18nFormat();
  const { buttonColor } = useAccent();
  const frame = useRef<View>(null);
  const [hasFocus, setHasFocus] = useState(false);
  const refresh = () => onRefresh?.();
  const distance = usePull(frame, !refreshing, refresh);
  const isShown = refreshing || hasFocus || distance > 0;

  return (
    <View ref={frame} style={style}>
      <PressArea
        aria-label={t('base.refresh')}
        aria-busy={refreshing}
        disabled={refreshing}
        onPress={refresh}
        onFocus={() => setHasFocus(true)}
        onBlur={() => setHasFocus(false)}
        style={[
          styles.sign,
          !isShown && styles.hidden,
          { transform: [{ translateY: Math.min(distance / 2, PULL_LIMIT) }, { rotate: `${distance * 2}deg` }] },
        ]}
      >
        {refreshing ? (
          <ActivityIndicator color={buttonColor} aria-hidden />
        ) : (
          <CustomIcon name="icon_app_refresh_24" size={20} color={buttonColor} />
        )}
      </PressArea>
      {children}
    </View>
  );
}

const styles = myStyleSheet.create({
  sign: {
    position: 'absolute',
    zIndex: 1,
    top: 8,
    alignSelf: 'center',
    width: 40,
    height: 40,
    alignItems: 'center',
    justifyContent: 'center',
    borderRadius: 20,
    backgroundColor: appTheme.whiteColor,
    boxShadow: '0 2px 8px rgba(0, 0, 0, 0.16)',
  },
  hidden: { opacity: 0, pointerEvents: 'none' },
});
