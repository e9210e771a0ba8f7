/*
 * Wraps a form in a ScrollView that moves the focused input out from under the keyboard. The
 * keyboard's events store its top edge and how much of the view it covers; the covered height
 * becomes a spacer at the end, and the new top edge triggers revealInput. A focus change while the
 * keyboard is up calls revealInput directly.
 */
import { memo, type Ref, useEffect, useImperativeHandle, useRef, useState } from 'react';
import { Keyboard, Platform, ScrollView, type ScrollViewProps, TextInput, View } from 'react-native';
import { myStyleSheet } from '@/core/style/myStyleSheet';

// iOS tells it before the keyboard slides in.
const SHOWN = Platform.OS === 'ios' ? 'keyboardWillShow' : 'keyboardDidShow';

/**
 * Means that no keyboard is up; no real edge can equal it.
 */
const NO_KEYBOARD = Number.POSITIVE_INFINITY;

interface KeyboardViewProps extends ScrollViewProps {
  /** Room kept between the focused input and the keyboard. */
  extraHeight?: number;
  ref?: Ref<ScrollView>;
}

/** The scrolling body of a form: keeps the focused input above the keyboard. */
export const KeyboardView = memo(function KeyboardView({
  ref,
  extraHeight = 100,
  style,
  children,
  ...others
}: KeyboardViewProps) {
  const scrollView = useRef<ScrollView>(null);
  // Hands the caller the same ScrollView that this component uses itself.
  useImperativeHandle(ref, () => scrollView.current as ScrollView);
  // A ref, because the offset changes with each scroll event and needs no new render.
  const scrolled = useRef(0);
  const [keyboardTop, setKeyboardTop] = useState(NO_KEYBOARD);
  const [coveredHeight, setCoveredHeight] = useState(0);

  useEffect(() => {
    const subscriptions = [
      Keyboard.addListener(SHOWN, ({ endCoordinates: { screenY } }) => {
        scrollView.current?.getNativeScrollRef()?.measureInWindow((_x, y, _width, height) => {
          // A view from 100 to 800 with the keyboard's top at 500 is covered by 300; a view that
          // ends above the keyboard gives 0.
          setCoveredHeight(Math.max(0, y + height - screenY));
          setKeyboardTop(screenY);
        });
      }),
      Keyboard.addListener('keyboardDidHide', () => {
        setCoveredHeight(0);
        setKeyboardTop(NO_KEYBOARD);
      }),
    ];
    return () => {
      for (const subscription of subscriptions) subscription.remove();
    };
  }, []);

  const revealInput = () => {
    // A first focus comes before the keyboard's position is known; the effect below then does the
    // work.
    if (keyboardTop === NO_KEYBOARD) return;
    TextInput.State.currentlyFocusedInput()?.measureInWindow((_x, y, _width, height) => {
      // An input at 450 with height 40 and extraHeight 100 needs room down to 590. With the
      // keyboard at 500, 90 is hidden, so an offset of 200 becomes 290.
      const hidden = y + height + extraHeight - keyboardTop;
      if (hidden > 0) scrollView.current?.scrollTo({ y: scrolled.current + hidden });
    });
  };
  // biome-ignore lint/correctness/useExhaustiveDependencies: the keyboard has come up or changed its height
  useEffect(revealInput, [keyboardTop]);

  // The spacer gives the last inputs room to scroll up. onScroll stands after others so that the
  // offset is recorded before the caller's own handler runs.
  return (
    <ScrollView
      ref={scrollView}
      keyboardShouldPersistTaps="handled"
      showsVerticalScrollIndicator={false}
      {...others}
      onScroll={(event) => {
        scrolled.current = event.nativeEvent.contentOffset.y;
        others.onScroll?.(event);
      }}
      onFocus={revealInput}
      style={[styles.view, style]}
    >
      {children}
      <View style={{ height: coveredHeight }} />
    </ScrollView>
  );
});

const styles = myStyleSheet.create({ view: { flex: 1 } });
