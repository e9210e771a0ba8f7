import weatherGlyphs from 'qweather-icons/font/qweather-icons.json';

import { FontIcon, type IconProps } from './FontIcon';

const codes: Record<string, number> = weatherGlyphs;

const font = {
  family: 'qweather-icons',
  file: require('qweather-icons/font/fonts/qweather-icons.ttf') as number,
  codeOf: (name: string) => codes[name.slice('qi-'.length)],
};

/** A weather icon: "qi-" and the code that the weather service gives. */
export function WIcon(props: IconProps<string>) {
  return <FontIcon font={font} {...props} />;
}
