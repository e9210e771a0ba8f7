/*
 * Checks which names draw a glyph, which draw nothing at all, and that a press handler turns an
 * icon into a labelled button.
 */
import { fireEvent, render, screen } from '@testing-library/react-native';

import { CustomIcon } from './CustomIcon';
import { WIcon } from './WIcon';

it('draws the character of a name and nothing for an unknown one', () => {
  render(
    <>
      <CustomIcon name="icon_app_WiFi_24" aria-label="Wi-Fi" />
      <WIcon name="qi-100" aria-label="sunny" />
      <WIcon name="qi-154" aria-label="overcast night" />
      <WIcon name="qi-12345" aria-label="unknown weather" />
      <CustomIcon name="" aria-label="none" />
    </>,
  );
  expect(screen.getByLabelText('Wi-Fi')).toHaveTextContent('\ue73a');
  expect(screen.getByLabelText('sunny')).toHaveTextContent('\uf101');
  // The font has no 154 of its own, so this one borrows the drawing of 153.
  expect(screen.getByLabelText('overcast night')).toBeOnTheScreen();
  // An unknown code yields no element, so its label is gone from the screen too.
  expect(screen.queryByLabelText('unknown weather')).toBeNull();
  expect(screen.queryByLabelText('none')).toBeNull();
});

it('is a button when it can be pressed', () => {
  const close = jest.fn();
  render(<CustomIcon name="icon_app_close_16" size={18} onPress={close} aria-label="Close" />);
  fireEvent.press(screen.getByRole('button', { name: 'Close' }));
  expect(close).toHaveBeenCalledTimes(1);
});
