import { View } from 'react-native';
import { myStyleSheet } from '@/core/style/myStyleSheet';

import appTheme from '@/theme/appTheme';
import { LANDSCAPE_HEIGHT, Landscape } from './Landscape';

/** Fills the page behind the login pages: white text reads on its upper part, dark and coloured text below. */
export function LoginBackground({ color = appTheme.buttonColor }) {
  return (
    <View style={styles.page} aria-hidden>
      <Landscape color={color} hill={appTheme.gapColor} style={styles.picture} />
    </View>
  );
}

const styles = myStyleSheet.create({
  page: { ...myStyleSheet.absoluteFillObject, backgroundColor: appTheme.gapColor, pointerEvents: 'none' },
  picture: { height: LANDSCAPE_HEIGHT, overflow: 'hidden' },
});
