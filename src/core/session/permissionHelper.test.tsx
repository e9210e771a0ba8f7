import { showAlert } from '@/platform/alert';
import type { PermissionAnswer } from '@/platform/permissions.types';
import { permissionHelper } from './permissionHelper';

const mockPhone = { answers: [] as (PermissionAnswer | Error)[], comeBack: () => {}, log: [] as string[] };
const mockAnswer = async (question: string) => {
  mockPhone.log.push(question);
  const answer = mockPhone.answers.shift();
  if (answer instanceof Error) throw answer;
  return answer;
};

jest.mock('@/platform/permissions', () => ({
  check: () => mockAnswer('check'),
  ask: () => mockAnswer('ask'),
}));
jest.mock('@/platform/alert', () => ({ showAlert: jest.fn() }));
jest.mock('@/platform/links', () => ({ openAppSettings: async () => mockPhone.log.push('settings') }));
jest.mock('@/platform/appState', () => ({
  onReturn(listener: () => void) {
    mockPhone.comeBack = listener;
    return () => mockPhone.log.push('stop');
  },
}));

async function apply(openAppSettings: boolean, ...answers: (PermissionAnswer | Error)[]): Promise<string> {
  Object.assign(mockPhone, { answers, log: [] });
  const note = (word: string) => () => void mockPhone.log.push(word);
  await permissionHelper.applyForPermission('camera', {
    openAppSettings,
    onSuccess: note('yes'),
    onReject: note('no'),
  });
  return mockPhone.log.join(' ');
}

test('the user is asked once at most', async () => {
  expect(await apply(false, 'limited')).toBe('check yes');
  expect(await apply(false, 'denied', 'granted')).toBe('check ask yes');
  expect(await apply(false, 'denied', 'denied')).toBe('check ask no');
  expect(await apply(false, 'blocked')).toBe('check no');
  expect(await apply(true, new Error('no answer'))).toBe('check no');
  expect(showAlert).not.toHaveBeenCalled();
});

test('a blocked permission can be given in the settings, which are offered once', async () => {
  jest.mocked(showAlert).mockResolvedValueOnce(false).mockResolvedValueOnce(true);
  expect(await apply(true, 'blocked')).toBe('check no');
  expect(await apply(true, 'denied', 'blocked', 'blocked')).toBe('check ask settings');
  mockPhone.comeBack();
  await new Promise(process.nextTick);
  expect(mockPhone.log.slice(3)).toEqual(['stop', 'check', 'no']);
  expect(showAlert).toHaveBeenCalledTimes(2);
});
