import { View } from 'react-native';
import { build } from '@/core/config/build';
import { Drawing } from '@/platform/Drawing';
import { Gradient } from '@/platform/Gradient';
import appTheme from '@/theme/appTheme';
import { appSign, ICON_SIZE, placeOfSign } from './appSign';
import { groundForWhiteText, mix } from './shades';

const ground = groundForWhiteText(appTheme.buttonColor);
const sign = appSign.map((path) => ({ ...path, transform: placeOfSign(0.86) }));

/** The edition's icon, as it stands among the phone's apps. */
export const AppIcon = ({ size }: { size: number }) => (
  <View
    role="img"
    aria-label={build.APP_NAME}
    style={{ width: size, height: size, borderRadius: 8, overflow: 'hidden' }}
  >
    <Gradient colors={[ground, mix(ground, '#000000', 0.3)]} style={{ flex: 1 }}>
      <Drawing width={ICON_SIZE} height={ICON_SIZE} paths={sign} style={{ width: size, height: size }} />
    </Gradient>
  </View>
);
