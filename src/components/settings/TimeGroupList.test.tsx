import { fireEvent, render, screen } from '@testing-library/react-native';
import { switchLanguage } from '@/core/i18n/i18nCore';
import type { TimeGroup } from '@/device/settings/timeGroups';
import { TimeGroupList } from './TimeGroupList';
import type { TimeGroups } from './useTimeGroups';

const group = { number: 2, isOn: true, wasOn: true, startTime: '08:00', endTime: '10:30', others: {} };

it('opens a group by its line and switches it by its switch', async () => {
  await switchLanguage('en');
  const groups: TimeGroups<never> = {
    ...{ state: 'value', value: [group as TimeGroup], hasFailed: false, isAsking: false, read: {}, sheet: null },
    ...{ reload: jest.fn(), refresh: jest.fn(), toggle: jest.fn(), confirm: jest.fn(), isChanged: false },
  };
  const onOpen = jest.fn();
  const view = render(<TimeGroupList groups={groups} onOpen={onOpen} describe={() => 'Charge'} />);
  fireEvent.press(screen.getByRole('switch', { name: 'Time group 2: 08:00 - 10:30' }));
  expect(groups.toggle).toHaveBeenCalledWith(group);
  expect(onOpen).not.toHaveBeenCalled();
  fireEvent.press(screen.getByText('Charge'));
  expect(onOpen).toHaveBeenCalledWith(group);

  fireEvent.press(screen.getByRole('button', { name: 'Confirm' }));
  expect(groups.confirm).not.toHaveBeenCalled();
  view.rerender(<TimeGroupList groups={{ ...groups, isChanged: true }} onOpen={onOpen} />);
  fireEvent.press(screen.getByRole('button', { name: 'Confirm' }));
  expect(groups.confirm).toHaveBeenCalledTimes(1);
});
