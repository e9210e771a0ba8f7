import { fireEvent, render, screen } from '@testing-library/react-native';
import { Text } from 'react-native';
import { BottomPop } from './BottomPop';
import { BottomSheetPlus } from './BottomSheetPlus';

const menu = [
  { id: 1, name: 'Take a photo' },
  { id: 2, name: 'Choose a picture' },
];

describe('BottomSheetPlus', () => {
  it('reports the chosen row, then asks to close', () => {
    const calls: unknown[] = [];
    render(
      <BottomSheetPlus
        visible
        menuList={menu}
        menuOnClick={(item) => calls.push(item)}
        onBackdropPress={() => calls.push('close')}
      />,
    );
    fireEvent.press(screen.getByRole('menuitem', { name: 'Choose a picture' }));
    expect(calls).toEqual([menu[1], 'close']);
  });
});

describe('BottomPop', () => {
  it('closes by a press above the panel, not by one on it', () => {
    const onClose = jest.fn();
    render(
      <BottomPop visible onClose={onClose}>
        <Text>Panel</Text>
      </BottomPop>,
    );
    fireEvent(screen.getByText('Panel'), 'responderRelease');
    expect(onClose).toHaveBeenCalledTimes(0);
    fireEvent(screen.getByTestId('outside', { includeHiddenElements: true }), 'responderRelease');
    expect(onClose).toHaveBeenCalledTimes(1);
  });
});
