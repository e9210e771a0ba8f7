import { useEffect, useState } from 'react';
import { Animated, PanResponder, Pressable } from 'react-native';
import { CustomIcon } from '@/components/icons/CustomIcon';
import { useI18nFormat } from '@/core/i18n/useI18nFormat';
import { navigate } from '@/core/navigation/rootNavigation';
import { StorageUtils } from '@/core/session/sessionGlobals';
import { myStyleSheet } from '@/core/style/myStyleSheet';
import { createLog } from '@/platform/log';
import { windowHeight } from '@/platform/windowSize';
import appTheme from '@/theme/appTheme';
import { ink } from '@/theme/ink';
import { LOWEST, placeButton } from './placeButton';

const log = createLog('FeedbackButton');

const STORED_PLACE = 'feedBackBtn';
/** A finger that moves less is tapping. */
const TAP_LIMIT = 5;

/** The button's distance from the window's bottom: follows the finger, and is remembered when it lifts. */
function createDrag() {
  const distance = new Animated.Value(LOWEST);
  let atRest = LOWEST;
  let wasDragged = false;

  async function place(dy: number): Promise<void> {
    const stored = await StorageUtils.get(STORED_PLACE).catch(() => null);
    atRest = placeButton(typeof stored === 'number' ? stored : LOWEST, dy, windowHeight);
    distance.setValue(atRest);
    await StorageUtils.add(STORED_PLACE, atRest).catch(() => log.warn('The button keeps its place only for now.'));
  }

  const { panHandlers } = PanResponder.create({
    onStartShouldSetPanResponderCapture: () => {
      wasDragged = false;
      return false;
    },
    onMoveShouldSetPanResponder: (_, { dx, dy }) => Math.max(Math.abs(dx), Math.abs(dy)) > TAP_LIMIT,
    onPanResponderGrant: () => {
      wasDragged = true;
    },
    onPanResponderMove: (_, { dy }) => distance.setValue(atRest - dy),
    onPanResponderRelease: (_, { dy }) => void place(dy),
    onPanResponderTerminate: (_, { dy }) => void place(dy),
  });
  // A browser takes the end of a drag for a click.
  return { distance, place, panHandlers, isTap: () => !wasDragged };
}

/** A tab at the right edge of the window that opens the feedback form; the user can drag it up and down. */
export function FeedbackButton() {
  const { t } = useI18nFormat();
  const [{ distance, place, panHandlers, isTap }] = useState(createDrag);
  useEffect(() => void place(0), [place]);

  return (
    <Animated.View
      {...panHandlers}
      style={[styles.place, { transform: [{ translateY: Animated.multiply(distance, -1) }] }]}
    >
      <Pressable
        role="button"
        aria-label={t('setting.feedback')}
        onPress={() => isTap() && navigate('/setting/feedback')}
        style={styles.button}
      >
        <CustomIcon name="feedback" size={25} color={ink.paper} />
      </Pressable>
    </Animated.View>
  );
}

const styles = myStyleSheet.create({
  place: { position: 'absolute', right: 0, bottom: 0, userSelect: 'none' },
  button: {
    width: 55,
    height: 55,
    alignItems: 'center',
    justifyContent: 'center',
    borderWidth: 3,
    borderRightWidth: 0,
    borderColor: ink.paper,
    borderTopLeftRadius: 35,
    borderBottomLeftRadius: 35,
    backgroundColor: appTheme.buttonColor,
  },
});
