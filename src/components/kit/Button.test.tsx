/*
 * Checks when Button lets a press through, and that a disabled or loading one lets none through.
 * Fake timers stand in for the clock, so the guard's timing is tested without waiting.
 */
import { act, fireEvent, render, screen } from '@testing-library/react-native';
import { Pressable } from 'react-native';
import { Button } from './Button';

/**
 * Finds the button by its accessible name, so the tests also fail if the name gets lost, for
 * instance while the spinner replaces the title.
 */
const press = () => fireEvent.press(screen.getByRole('button', { name: 'Save' }));

describe('Button', () => {
  beforeEach(() => jest.useFakeTimers());
  afterEach(() => jest.useRealTimers());

  // In the second case the press at 500 is ignored, yet the clearing it schedules falls between
  // 1200 and 1600. The press at 1600 therefore acts, though only 400 ms have passed since the last
  // one that did.
  it.each([
    { name: 'a double tap acts once', times: [0, 300, 1100], acts: [0, 1100] },
    { name: 'an ignored press clears the guard in its turn', times: [0, 500, 1200, 1600], acts: [0, 1200, 1600] },
    { name: 'every press acts without the guard', times: [0, 50, 100], acts: [0, 50, 100], preQuickClick: false },
  ])('$name', ({ times, acts, preQuickClick }) => {
    const acted: number[] = [];
    let now = 0;
    render(<Button title="Save" preQuickClick={preQuickClick} onPress={() => acted.push(now)} />);
    for (const time of times) {
      // The times are absolute, so the clock moves by the difference: 0, 300, 1100 advances by 0,
      // 300 and 800. now has to change before the press, because onPress records it.
      act(() => jest.advanceTimersByTime(time - now));
      now = time;
      press();
    }
    expect(acted).toEqual(acts);
  });

  it.each([{ disabled: true }, { loading: true }, { disabled: true, isGradient: true }])(
    'keeps a press to itself when %o',
    (state) => {
      const onPress = jest.fn();
      const onCard = jest.fn();
      // The pressable parent shows whether a press on the inactive button falls through to the
      // card around it.
      render(
        <Pressable onPress={onCard}>
          <Button title="Save" onPress={onPress} {...state} />
        </Pressable>,
      );
      expect(screen.getByRole('button', { name: 'Save' })).toBeDisabled();
      press();
      expect(onPress).not.toHaveBeenCalled();
      expect(onCard).not.toHaveBeenCalled();
    },
  );
});
