import { render } from '@testing-library/react-native';
import { AccessibilityInfo } from 'react-native';
import { LiveText } from './LiveText';

test('an iPhone is told a text when it comes up and when it changes, and nothing while it is empty', () => {
  const tell = jest.spyOn(AccessibilityInfo, 'announceForAccessibilityWithOptions').mockImplementation();
  const screen = render(<LiveText role="status">{false}</LiveText>);
  expect(tell).not.toHaveBeenCalled();

  for (const text of ['Saving', 'Saved', 'Saved']) screen.rerender(<LiveText role="status">{text}</LiveText>);
  expect(tell.mock.calls.map(([text]) => text)).toEqual(['Saving', 'Saved']);
});
