import { start } from './crashReports';

const mockInit = jest.fn();
jest.mock('@sentry/react-native', () => ({ init: mockInit, captureException() {} }));

test('a crash report tells which requests were made, but not for whom', () => {
  start('https://key@reports.example/1');
  const { beforeBreadcrumb, beforeSend } = mockInit.mock.calls[0][0];
  const base = 'https://api2.example:7077/station';
  const cases = [
    [`${base}/isOrgAccountEmail/jane%40home.example`, `${base}/isOrgAccountEmail/…`],
    [`${base}/isOrgAccountEmail/jane@home.example/check`, `${base}/isOrgAccountEmail/…/check`],
    [`${base}/list?email=jane&password=0a1b#x`, `${base}/list`],
    [`${base}/place/13.4,52.5.json`, `${base}/place/…`],
  ];
  for (const [url, told] of cases) {
    const crumb = { category: 'xhr', data: { url, method: 'GET', 'http.query': 'password=0a1b' } };
    const cleaned = { category: 'xhr', data: { url: told, method: 'GET' } };
    expect(beforeBreadcrumb(crumb)).toEqual(cleaned);
    // What the phone's native part has noted by itself.
    const line = { category: 'console', message: 'link: received 4131' };
    expect(beforeBreadcrumb(line)).toBeNull();
    expect(beforeSend({ message: 'crash', breadcrumbs: [line, crumb] })).toEqual({
      message: 'crash',
      breadcrumbs: [cleaned],
    });
  }
});
