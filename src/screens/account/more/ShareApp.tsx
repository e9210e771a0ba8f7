import { ScrollView, Text, View } from 'react-native';
import { Card } from '@/components/kit/Card';
import { scriptVersion } from '@/core/format/scriptVersion';
import { myStyleSheet } from '@/core/style/myStyleSheet';
import { Gradient } from '@/platform/Gradient';
import appTheme from '@/theme/appTheme';
import { ink } from '@/theme/ink';
import { Landscape } from '@/theme/pictures/Landscape';
import { QrImage } from '@/theme/pictures/QrImage';

const FRAME = 220;
const LANDSCAPE = 250;

/** The code through which another phone gets the client. */
export default function ShareApp() {
  return (
    <ScrollView style={styles.page} contentContainerStyle={styles.content}>
      <Card noShadow containerStyle={styles.card} contentStyle={styles.body}>
        <Landscape color={appTheme.buttonColor} hill={appTheme.whiteColor} style={styles.landscape} />
        <Gradient colors={[appTheme.whiteColor, `${ink.paper}00`]} style={styles.fade} />
        <View style={styles.frame}>
          <View style={styles.code}>
            <QrImage size={170} />
          </View>
          <Text style={styles.version}>{scriptVersion}</Text>
        </View>
      </Card>
    </ScrollView>
  );
}

const styles = myStyleSheet.create({
  page: { flex: 1 },
  content: { flexGrow: 1, paddingTop: 60, paddingHorizontal: 16, paddingBottom: 24 },
  card: { width: '100%', maxWidth: 448, alignSelf: 'center', overflow: 'hidden' },
  body: { height: 536, alignItems: 'center', padding: 0, paddingTop: 60 },
  landscape: { position: 'absolute', left: 0, right: 0, bottom: 0, height: LANDSCAPE, opacity: 0.8 },
  fade: { position: 'absolute', left: 0, right: 0, bottom: LANDSCAPE / 2, height: LANDSCAPE / 2 + 1 },
  frame: { width: FRAME, height: 260, alignItems: 'center', borderRadius: 16, backgroundColor: appTheme.buttonColor },
  code: { marginTop: 25, borderRadius: 8, overflow: 'hidden' },
  version: { marginTop: 10, fontSize: 12, lineHeight: 18, color: appTheme.whiteColor },
});
