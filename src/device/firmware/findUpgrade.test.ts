import { findUpgrade } from './findUpgrade';

jest.mock('@/core/session/sessionGlobals', () => ({}));

const device = { firmwareVersion: 0x05050402, internalFirmwareVersion: 0x11200500 };
const file = (mainVersion: number | string | null, subVersion: number | string | null) => ({
  mainVersion,
  subVersion,
  createTime: null,
  fileName: null,
  firmwareFileSize: null,
});

test.each([
  ['newer ARM before newer DSP', file(5, 18), file(6, 0), 'V5.5.4.2-V18.32.5.0'],
  ['newer DSP', file(5, 17), file(5, 33), 'V5.5.4.2-V17.33.5.0'],
  ['newer DSP though the ARM is ahead', file(4, 99), file(6, 1), 'V5.6.4.2-V17.1.5.0'],
  ['versions told as texts', file('5', '9'), file('10', '0'), 'V5.10.4.2-V17.0.5.0'],
  ['nothing newer', file(4, 99), file(5, 32), undefined],
  ['no files', file(null, null), file(null, null), undefined],
])('%s', (_case, ARM, DSP, latestVersion) => {
  const { currentVersion, upgrade } = findUpgrade(device, { ARM, DSP });
  expect([currentVersion, upgrade?.latestVersion]).toEqual(['V5.5.4.2-V17.32.5.0', latestVersion]);
});
