import { directConnect } from '@/core/session/sessionGlobals';
import { directSession } from './directSession';

jest.mock('./bleClient', () => ({ currentDevice: { id: 'a' }, stopConnect: jest.fn() }));
jest.mock('./TcpClient', () => ({ closeTcp: jest.fn() }));

test('what ends late ends its own session, not the next one', async () => {
  directSession.start('bluetooth');
  const { number } = directSession;
  directSession.start('bluetooth');
  directConnect.sn = 'A110240000130045';
  await directSession.end(number);
  expect(directConnect).toMatchObject({ httpLogin: false, sn: 'A110240000130045' });
  await directSession.end();
  expect(directConnect).toMatchObject({ httpLogin: true, sn: '' });
});
