import { showToast } from '@/core/toast/Toast';
import { open } from '@/platform/links';
import { openFile } from './openFile';

jest.mock('@/core/toast/Toast', () => ({ showToast: jest.fn() }));
jest.mock('@/platform/links', () => ({ mayOpen: () => true, open: jest.fn(async () => {}) }));

test.each([
  ['https://files.example/report.pdf', true],
  ['http://files.example/report.pdf', true],
  ['intent://files.example/report.pdf', false],
  [null, false],
])('a document at %s opens, or the user is told that it does not', (address, isOpened) => {
  jest.spyOn(console, 'warn').mockImplementation();
  jest.clearAllMocks();
  openFile(address as string);
  expect([jest.mocked(open).mock.calls.length, jest.mocked(showToast).mock.calls.length]).toEqual(
    isOpened ? [1, 0] : [0, 1],
  );
});
