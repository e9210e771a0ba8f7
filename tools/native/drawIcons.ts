import { mkdirSync } from 'node:fs';
import { groundForWhiteText, mix } from '../../src/theme/pictures/shades';
import { openBrowser } from '../bench/browser';
import { editionOf } from '../edition';

const SIZE = 1024;

/** The sun over a solar panel. */
const sign = `
  <g fill="none" stroke="#fff" stroke-linecap="round" stroke-width="44">
    <path d="M512 150v50M282 245l35 35M742 245l-35 35"/>
    <path d="M512 780v86M400 866h224"/>
  </g>
  <path fill="#fff" d="M352 432a160 160 0 0 1 320 0Z"/>
  <path fill="#fff" d="M312 476h112l-14 114H260ZM460 476h104l8 114H452ZM600 476h112l52 114H614ZM248 622h158l-14 118H194ZM448 622h128l8 118H440ZM618 622h158l54 118H632Z"/>`;

const picture = (scale: number, ground = '') => `
  <style>body { margin: 0 }</style>
  <svg xmlns="http://www.w3.org/2000/svg" width="${SIZE}" height="${SIZE}" viewBox="0 0 ${SIZE} ${SIZE}">
    ${ground}
    <g transform="translate(512 512) scale(${scale}) translate(-512 -508)">${sign}</g>
  </svg>`;

/** Draws the edition's icon, and its sign alone. Gives the colour of the ground that the sign stands on. */
export async function drawIcons(folder: string): Promise<string> {
  const color = groundForWhiteText(editionOf(process.env.APP_ID).colors.buttonColor);
  const ground = `
    <linearGradient id="sky" x2="0" y2="1">
      <stop stop-color="${color}"/><stop offset="1" stop-color="${mix(color, '#000000', 0.3)}"/>
    </linearGradient>
    <path fill="url(#sky)" d="M0 0h${SIZE}v${SIZE}H0Z"/>`;
  // Android cuts a circle out of the middle of the sign's square.
  const pictures = { icon: picture(0.86, ground), sign: picture(0.56) };

  mkdirSync(folder, { recursive: true });
  const browser = await openBrowser();
  const page = await browser.newPage({ viewport: { width: SIZE, height: SIZE } });
  for (const [name, content] of Object.entries(pictures)) {
    await page.setContent(content);
    await page.screenshot({ path: `${folder}/${name}.png`, omitBackground: true });
  }
  await browser.close();
  return color;
}
