/*
 * Draws an app icon in the theme's button colour, without a press handler or label, so screen
 * readers skip it.
 */
import appTheme from '@/theme/appTheme';

import { CustomIcon, type CustomIconName } from './CustomIcon';
import type { IconProps } from './FontIcon';

/** An icon in the edition's colour. */
export function OdmIcon({ name, size, style }: Pick<IconProps<CustomIconName>, 'name' | 'size' | 'style'>) {
  return <CustomIcon name={name} size={size} style={style} color={appTheme.buttonColor} />;
}
