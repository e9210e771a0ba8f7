/*
 * Tries makeRouter on a few small routes whose handlers return plain texts, so that each answer
 * shows which route was chosen.
 */
import { makeRouter } from './router';

it('prefers fixed paths, keeps methods apart and decodes parameters', () => {
  const find = makeRouter([
    { read: { 'GET /fields/:sn': () => 'one', 'POST /fields/:sn': () => 'post' } },
    { open: { 'GET /fields/default': () => 'fixed', 'GET /fields/:sn/history': () => 'history' } },
  ]);
  const answer = (method: string, path: string) => find(method, path)?.handler({} as never);
  expect(answer('GET', '/fields/default')).toBe('fixed');
  expect(answer('GET', '/fields/A1')).toBe('one');
  expect(answer('POST', '/fields/default')).toBe('post');
  expect(answer('GET', '/fields/A1/history')).toBe('history');
  // The path is split before it is decoded, so an encoded slash stays inside its parameter.
  expect(find('GET', '/fields/A%2F1')?.params).toEqual({ sn: 'A/1' });
  expect(find('GET', '/fields')).toBeUndefined();
});
