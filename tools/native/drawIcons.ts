import { mkdirSync } from 'node:fs';
import { appSign, ICON_SIZE, placeOfSign } from '../../src/theme/pictures/appSign';
import { groundForWhiteText, mix } from '../../src/theme/pictures/shades';
import { openBrowser } from '../bench/browser';
import { editionOf } from '../edition';

const sign = appSign
  .map(
    ({ d, fill = 'none', stroke = 'none', strokeWidth = 0 }) =>
      `<path d="${d}" fill="${fill}" stroke="${stroke}" stroke-width="${strokeWidth}" stroke-linecap="round"/>`,
  )
  .join('');

const picture = (scale: number, ground = '') => `
  <style>body { margin: 0 }</style>
  <svg xmlns="http://www.w3.org/2000/svg" width="${ICON_SIZE}" height="${ICON_SIZE}" viewBox="0 0 ${ICON_SIZE} ${ICON_SIZE}">
    ${ground}
    <g transform="${placeOfSign(scale)}">${sign}</g>
  </svg>`;

/** Draws the edition's icon, and its sign alone. Gives the colour of the ground that the sign stands on. */
export async function drawIcons(folder: string): Promise<string> {
  const color = groundForWhiteText(editionOf(process.env.APP_ID).colors.buttonColor);
  const ground = `
    <linearGradient id="sky" x2="0" y2="1">
      <stop stop-color="${color}"/><stop offset="1" stop-color="${mix(color, '#000000', 0.3)}"/>
    </linearGradient>
    <path fill="url(#sky)" d="M0 0h${ICON_SIZE}v${ICON_SIZE}H0Z"/>`;
  // Android cuts a circle out of the middle of the sign's square.
  const pictures = { icon: picture(0.86, ground), sign: picture(0.56) };

  mkdirSync(folder, { recursive: true });
  const browser = await openBrowser();
  const page = await browser.newPage({ viewport: { width: ICON_SIZE, height: ICON_SIZE } });
  for (const [name, content] of Object.entries(pictures)) {
    await page.setContent(content);
    await page.screenshot({ path: `${folder}/${name}.png`, omitBackground: true });
  }
  await browser.close();
  return color;
}
