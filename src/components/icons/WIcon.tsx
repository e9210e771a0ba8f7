import weatherGlyphs from 'qweather-icons/font/qweather-icons.json';

import { FontIcon, type IconProps } from './FontIcon';

// The service knows one code more than the font: an overcast night looks like a cloudy one.
const codes: Record<string, number> = { 154: weatherGlyphs['153'], ...weatherGlyphs };

const font = {
  family: 'qweather-icons',
  file: require('qweather-icons/font/fonts/qweather-icons.ttf') as number,
  codeOf: (name: string) => codes[name.slice('qi-'.length)],
};

/** A weather icon: "qi-" and the code that the weather service gives. */
export function WIcon(props: IconProps<string>) {
  return <FontIcon font={font} {...props} />;
}
