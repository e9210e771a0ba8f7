import { act, renderHook } from '@testing-library/react-native';
import { fieldRules } from './fieldRules';
import { useForm } from './useForm';

test('a form is ready once what must be filled is right; rules follow what is typed', () => {
  const { result } = renderHook(() =>
    useForm(['lastName', 'password', 'again'], ({ password }) => ({
      password: fieldRules.password,
      again: fieldRules.repeated(password),
    })),
  );
  const type = (name: 'password' | 'again', text: string) => act(() => result.current.input(name).onChange(text));
  const state = () => [result.current.isReady, result.current.input('again').errMessage];
  expect(state()).toEqual([false, '']);

  type('password', 'Sunny7');
  expect(state()).toEqual([false, '']);
  type('again', 'Sunny7');
  expect(state()).toEqual([true, '']);
  type('password', 'Sunny8');
  expect(state()).toEqual([false, 'The passwords do not match']);
});

test('what the server refused shows until the field changes', () => {
  const { result } = renderHook(() => useForm(['code'], () => ({ code: fieldRules.code }), { code: '123456' }));
  const message = () => result.current.input('code').errMessage;
  act(() => result.current.refuse('code', 'Wrong code'));
  expect(message()).toBe('Wrong code');
  expect(result.current.isReady).toBe(true);
  act(() => result.current.input('code').onChange('12345'));
  expect(message()).toBe('The code has 6 digits');
  act(() => result.current.input('code').onChange('123457'));
  expect(message()).toBe('');
});
