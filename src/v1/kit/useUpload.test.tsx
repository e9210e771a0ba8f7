import { act, renderHook } from '@testing-library/react-native';
import { showToast } from '@/core/toast/Toast';
import type { Picture } from '@/platform/pictures';
import { uploadFileV1 } from '../api/userApiV1';
import { useUpload } from './useUpload';

jest.mock('@/core/toast/Toast', () => ({ showToast: jest.fn() }));
jest.mock('../api/userApiV1', () => ({ uploadFileV1: jest.fn() }));
const upload = jest.mocked(uploadFileV1);

const roof: Picture = { uri: 'file:///roof.jpg', name: 'roof.jpg', type: 'image/jpeg', width: 400, height: 300 };
const yard = { ...roof, uri: 'file:///yard.jpg' };

const mount = () => {
  const tell = jest.fn();
  return { tell, hook: renderHook(() => useUpload(tell)).result };
};
const send = ({ hook }: ReturnType<typeof mount>, picture: Picture) => act(() => hook.current.send(picture));

beforeEach(() => jest.clearAllMocks());

test('only the picture that was taken last counts', async () => {
  const field = mount();
  const answers: ((path: string) => void)[] = [];
  upload.mockImplementation(() => new Promise((resolve) => answers.push(resolve)));
  let both: Promise<unknown> = Promise.resolve();
  act(() => {
    both = Promise.all([field.hook.current.send(roof), field.hook.current.send(yard)]);
  });
  answers[1]('stored yard');
  answers[0]('stored roof');
  await act(() => both);
  expect(field.tell.mock.calls).toEqual([[{ path: 'stored yard' }]]);
  expect(field.hook.current).toMatchObject({ picture: yard, state: 'uploaded' });
});

test.each([
  ['goes on', true, [[{ path: 'stored' }]]],
  ['ends with the page', false, []],
])('a picture that is on its way %s', async (_, goesOn, told) => {
  const tell = jest.fn();
  let store = (_path: string) => {};
  upload.mockImplementation(() => new Promise((resolve) => (store = resolve)));
  const { result, unmount } = renderHook(() => useUpload(tell, goesOn));
  let sent: Promise<unknown> = Promise.resolve();
  act(() => {
    sent = result.current.send(roof);
  });
  unmount();
  store('stored');
  await sent;
  expect(tell.mock.calls).toEqual(told);
});

test('what the service does not take is not sent; what it did not get can be sent again', async () => {
  const field = mount();
  const tenMebibytes = 10_485_760;
  await send(field, { ...roof, size: tenMebibytes + 1 });
  await send(field, { ...roof, type: 'image/webp' });
  expect(field.hook.current.state).toBe('failed');
  expect(upload).not.toHaveBeenCalled();
  expect(showToast).toHaveBeenCalledTimes(2);

  upload.mockRejectedValueOnce(new Error('no network')).mockResolvedValueOnce('stored');
  await send(field, { ...roof, size: tenMebibytes });
  expect(field.hook.current.state).toBe('failed');
  expect(field.tell).not.toHaveBeenCalled();
  await send(field, field.hook.current.picture!);
  expect(field.tell).toHaveBeenCalledWith({ path: 'stored' });
});
