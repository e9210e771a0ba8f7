import weatherGlyphs from 'qweather-icons/font/qweather-icons.json';

import { FontIcon, type IconFont, type IconProps } from './FontIcon';

const font: IconFont<string> = {
  family: 'qweather-icons',
  file: require('qweather-icons/font/fonts/qweather-icons.ttf'),
  codes: Object.fromEntries(Object.entries(weatherGlyphs).map(([name, code]) => [`qi-${name}`, code])),
};

/** A weather icon: "qi-" and the code that the weather service gives. */
export function WIcon(props: IconProps<string>) {
  return <FontIcon font={font} {...props} />;
}
