import { directConnect } from '@/core/session/sessionGlobals';
import { checkSetting } from '@/device/settings/checkSetting';
import { settingTexts } from '@/device/settings/settingTexts';
import { visibleSections } from '@/device/settings/visibleSections';
import { wizardSource } from './wizardSource';
import { wizardSteps } from './wizardSteps';

jest.mock('@/platform/bluetooth', () => ({}));

test.each([
  ['alone', 'A110240000130045', 0, 6, false],
  ['a master of the first generation', 'A110240000330045', 2, 6, true],
  ['a master of the second', 'A110240000140045', 2, 5, false],
  ['a master of the second with old firmware', 'A110240000141025', 2, 4.9, true],
])('the last step tells the work mode of a device that is %s', (_, sn, deviceRole, armVer, isFixed) => {
  Object.assign(directConnect, { sn, deviceRole, armVer, dspVer: 3 });
  const { settingMap, contextOf } = wizardSource();
  const context = contextOf({ workMode: 257, deviceRole }, {});
  const { sections } = wizardSteps(sn).at(-1)!;
  expect(visibleSections({ sections, settingMap, context })).toEqual([{ options: ['workMode'] }]);
  expect(settingTexts(settingMap.workMode, context).showOnly).toBe(isFixed);
});

test.each([
  ['upPowerPct', '99', ': [-1.0, 50.0]'],
  ['ctRate', '0', ': [1, 6000]'],
] as const)('the range of %s is written like all others', (code, typed, range) => {
  Object.assign(directConnect, { sn: 'A110240000130045', deviceRole: 0 });
  const { settingMap, contextOf } = wizardSource();
  expect(checkSetting(settingMap[code], typed, contextOf({}, {}))).toEqual([expect.anything(), range]);
});
