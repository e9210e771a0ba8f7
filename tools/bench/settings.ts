/*
 * Times the calculations behind a settings page without drawing anything. One pass builds the
 * context, finds the visible sections and goes through their options; the passes are repeated in
 * one process, and the first and the median time are reported.
 */
import { cloudSettingContext } from '@/device/cloudSettings/cloudSettingContext';
import { getRenderCategory } from '@/device/cloudSettings/getRenderCategory';
import { checkSetting } from '@/device/settings/checkSetting';
import { settingMap } from '@/device/settings/settingMap';
import { settingTexts } from '@/device/settings/settingTexts';
import { visibleSections } from '@/device/settings/visibleSections';

const largestPage = ['gridControll', 'reactivePowerControll'];
const limit = 2;

const values = {
  firmwareVersion: 0x06050000,
  internalFirmwareVersion: 0x0f000000,
  safetySetting: 12,
  deviceRole: 0,
  noPowerControlModel: 4,
};

/** All that a page does with its rows on a keystroke: which are shown, what they say, whether their value is good. */
function evaluatePage(): number {
  const context = cloudSettingContext({ sn: 'A110240000130041', values, edited: { quPoint1voltage: '200.0' } });
  const sections = visibleSections({ sections: getRenderCategory(largestPage, false), settingMap, context });
  const codes = sections.flatMap((section) => section.options.flat() as (keyof typeof settingMap)[]);
  // The results are dropped, since only the time counts, and each setting is checked against the
  // same text whatever its kind.
  for (const code of codes) {
    settingTexts(settingMap[code], context);
    checkSetting(settingMap[code], '50.0', context);
  }
  return codes.length;
}

export async function benchSettings(): Promise<string[]> {
  const times: number[] = [];
  let rows = 0;
  for (let run = 0; run < 200; run++) {
    const start = performance.now();
    rows = evaluatePage();
    times.push(performance.now() - start);
  }
  // Has to be read before the sort below, which reorders the array in place and would leave the
  // fastest pass in front.
  const [first] = times;
  // Index 100 is the middle of the 200 passes, so the two numbers have to change together.
  const median = times.sort((a, b) => a - b)[100];
  const verdict = median < limit ? 'good' : 'TOO SLOW';
  return [
    `settings: ${rows} rows of the largest page in ${median.toFixed(3)} ms, ${first.toFixed(1)} ms the first time (limit ${limit} ms): ${verdict}`,
  ];
}
