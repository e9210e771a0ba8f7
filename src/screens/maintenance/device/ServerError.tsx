import { ScrollView, Text, View } from 'react-native';
import { gearsIn } from '@/components/kit/animations/gearsIn';
import { useSafeBottomHeight } from '@/components/kit/useSafeBottomHeight';
import { usePageParams } from '@/core/navigation/usePageParams';
import { myStyleSheet } from '@/core/style/myStyleSheet';
import { Animation } from '@/platform/Animation';
import appTheme from '@/theme/appTheme';
import { ink } from '@/theme/ink';

const source = gearsIn(appTheme.buttonColor);

/** Tells that the cloud is being worked on, in the words of the cloud. */
export default function ServerError() {
  const { msg = '' } = usePageParams('/screens/serverError') ?? {};
  const paddingBottom = useSafeBottomHeight();
  return (
    <ScrollView style={styles.paper} contentContainerStyle={[styles.page, { paddingBottom }]}>
      <View aria-hidden style={styles.box}>
        <Animation source={source} style={styles.animation} />
      </View>
      <Text role="heading" style={styles.title}>
        Service under maintenance...
      </Text>
      <Text style={styles.text}>{msg.replace(/<br \/ ?>|&nbsp;/g, '')}</Text>
    </ScrollView>
  );
}

const styles = myStyleSheet.create({
  paper: { backgroundColor: ink.paper },
  page: { alignItems: 'center', paddingHorizontal: 24 },
  box: { height: 360, justifyContent: 'center' },
  animation: { width: 220, height: 200 },
  title: { fontSize: 18, lineHeight: 26, fontWeight: 'bold', textAlign: 'center', color: ink.strong },
  text: { marginTop: 12, fontSize: 14, lineHeight: 20, textAlign: 'center', color: ink.normal },
});
