import { directConnect } from '@/core/session/sessionGlobals';
import { settingTexts } from '@/device/settings/settingTexts';
import { visibleSections } from '@/device/settings/visibleSections';
import { wizardSource } from './wizardSource';
import { wizardSteps } from './wizardSteps';

jest.mock('@/platform/bluetooth', () => ({}));

test.each([
  ['alone', 'A110240000130045', 0, false],
  ['a master of the first generation', 'A110240000330045', 2, true],
  ['a master of the second', 'A110240000140045', 2, false],
])('the last step tells the work mode of a device that is %s', (_, sn, deviceRole, isFixed) => {
  Object.assign(directConnect, { sn, deviceRole, armVer: 6, dspVer: 6 });
  const { settingMap, contextOf } = wizardSource();
  const context = contextOf({ workMode: 257, deviceRole }, {});
  const { sections } = wizardSteps(sn).at(-1)!;
  expect(visibleSections({ sections, settingMap, context })).toEqual([{ options: ['workMode'] }]);
  expect(settingTexts(settingMap.workMode, context).showOnly).toBe(isFixed);
});
