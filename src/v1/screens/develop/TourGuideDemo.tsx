import { useEffect, useEffectEvent, useRef } from 'react';
import { ScrollView, Text, View } from 'react-native';
import { CustomIcon } from '@/components/icons/CustomIcon';
import { myStyleSheet } from '@/core/style/myStyleSheet';
import { themeV1 } from '@/v1/brand/themeV1';
import { showTour } from '@/v1/kit/showTour';
import { TButtonV1 } from '@/v1/kit/TButtonV1';

/** For developers: a page that explains itself. */
export default function TourGuideDemo() {
  const [title, picture, button, icon] = [
    useRef<View>(null),
    useRef<View>(null),
    useRef<View>(null),
    useRef<View>(null),
  ];
  const start = useEffectEvent(() =>
    showTour([
      { part: title, text: 'Hey! This is the first step of the tour!' },
      { part: picture, text: '这是一张照片' },
      { part: button, text: '这是按钮 1，请点击它' },
      { part: icon, text: '这是一个图标，也可以点击' },
    ]),
  );
  useEffect(() => void start(), []);

  return (
    <View style={styles.page}>
      <View ref={title}>
        <Text style={styles.title}>Welcome to the demo of the tour</Text>
      </View>
      <View ref={picture}>
        <CustomIcon name="icon_app_Hybrid-intverter_74" size={160} color={themeV1.iconColor} />
      </View>
      <View style={styles.buttons}>
        <View ref={button}>
          <TButtonV1 title="Btn 1" width={90} onPress={() => void start()} />
        </View>
        <TButtonV1 title="Btn 2" width={90} />
        <TButtonV1 title="Btn 3" width={90} />
      </View>
      <ScrollView horizontal style={styles.strip}>
        <Text style={styles.text}>{'A line of text that is far too long for the screen. '.repeat(4)}</Text>
      </ScrollView>
      <View style={styles.bar}>
        <View ref={icon}>
          <CustomIcon name="icon_app_tariff_24" color={themeV1.whiteColor} />
        </View>
        {(['icon_app_bulk_24', 'icon_app_manually_24', 'icon_app_scan_24', 'icon_app_location_16'] as const).map(
          (name) => (
            <CustomIcon key={name} name={name} color={themeV1.whiteColor} />
          ),
        )}
      </View>
    </View>
  );
}

const styles = myStyleSheet.create({
  page: { flex: 1, alignItems: 'center', gap: 24, paddingTop: 40 },
  title: { fontSize: 24, lineHeight: 32, textAlign: 'center', color: themeV1.fontPrimary },
  buttons: { flexDirection: 'row', gap: 12 },
  strip: { flexGrow: 0 },
  text: { fontSize: 14, lineHeight: 20, color: themeV1.fontPrimary },
  bar: {
    width: '100%',
    height: 80,
    flexDirection: 'row',
    alignItems: 'center',
    justifyContent: 'space-around',
    marginTop: 'auto',
    backgroundColor: themeV1.buttonColor,
  },
});
