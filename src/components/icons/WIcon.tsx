import createIconSet from '@expo/vector-icons/createIconSet';
import weatherGlyphs from 'qweather-icons/font/qweather-icons.json';

import { FontIcon, type IconProps } from './FontIcon';

const glyphs: Record<string, number> = Object.fromEntries(
  Object.entries(weatherGlyphs).map(([name, code]) => [`qi-${name}`, code]),
);

const font = createIconSet(glyphs, 'qweather-icons', require('qweather-icons/font/fonts/qweather-icons.ttf'));

/** A weather icon: "qi-" and the code that the weather service gives. */
export function WIcon(props: IconProps<string>) {
  return <FontIcon font={font} {...props} />;
}
