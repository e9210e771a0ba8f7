import { Text } from 'react-native';
import { build } from '@/core/config/build';
import { myStyleSheet } from '@/core/style/myStyleSheet';
import appTheme from '@/theme/appTheme';
import { Landscape } from './Landscape';
import { mix } from './shades';

/** Fills the loading screen with the edition's name over its landscape. */
export function LoadingBackground({ color = appTheme.buttonColor }) {
  return (
    <Landscape color={color} hill={mix(color, '#ffffff', 0.25)} style={styles.page}>
      <Text style={styles.name}>{build.APP_NAME}</Text>
    </Landscape>
  );
}

const styles = myStyleSheet.create({
  page: { ...myStyleSheet.absoluteFillObject, overflow: 'hidden' },
  name: {
    position: 'absolute',
    top: '29%',
    width: '100%',
    textAlign: 'center',
    color: '#ffffff',
    fontSize: 34,
    fontWeight: '600',
    letterSpacing: 1,
  },
});
