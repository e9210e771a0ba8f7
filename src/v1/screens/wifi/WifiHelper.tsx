import { useState } from 'react';
import { ScrollView, Text, View } from 'react-native';
import { CustomIcon } from '@/components/icons/CustomIcon';
import { useAccent } from '@/components/kit/accent';
import { Card } from '@/components/kit/Card';
import { PressArea } from '@/components/kit/PressArea';
import { settings } from '@/core/config/settings';
import { useI18nFormat } from '@/core/i18n/useI18nFormat';
import { myStyleSheet } from '@/core/style/myStyleSheet';
import type { TextKey } from '@/i18n/dictionary';
import { themeV1 } from '@/v1/brand/themeV1';
import { details, wifiTopics } from './wifiTopics';

/** What to do when a datalogger does not get into its network. */
export default function WifiHelper() {
  return (
    <ScrollView contentContainerStyle={styles.page}>
      {wifiTopics.map((topic) => (
        <TopicCard key={topic.title} topic={topic} />
      ))}
    </ScrollView>
  );
}

function TopicCard({ topic: { title, causes, solutions } }: { topic: (typeof wifiTopics)[number] }) {
  const { t } = useI18nFormat();
  const [isOpen, setOpen] = useState(false);
  return (
    <Card contentStyle={styles.card}>
      <PressArea aria-expanded={isOpen} shade="row" onPress={() => setOpen(!isOpen)} style={styles.head}>
        <Text style={styles.title}>{t(title)}</Text>
        <CustomIcon
          name={isOpen ? 'icon_app_arrow-up_16' : 'icon_app_arrow-down_16'}
          size={16}
          color={themeV1.iconColor}
        />
      </PressArea>
      {isOpen && (
        <View style={styles.body}>
          <Section heading={solutions && 'probableCause'} texts={causes} />
          {solutions && <Section heading="solution" texts={solutions} />}
        </View>
      )}
    </Card>
  );
}

function Section({ heading, texts }: { heading?: TextKey; texts: readonly TextKey[] }) {
  const { t } = useI18nFormat();
  const { linkColor } = useAccent();
  return (
    <View style={styles.section}>
      {heading && <Text style={[styles.heading, { color: linkColor }]}>{t(heading)}</Text>}
      {texts.map((text, index) => (
        <View key={text}>
          <Line mark={`${index + 1})`} text={t(text).replace('xxx', settings.DATALOGGER_LOGIN)} />
          {details[text]?.map((detail, place) => (
            <View key={detail} style={styles.detail}>
              <Line mark={`(${place + 1})`} text={t(detail)} />
            </View>
          ))}
        </View>
      ))}
    </View>
  );
}

const Line = ({ mark, text }: { mark: string; text: string }) => (
  <View style={styles.line}>
    <Text style={styles.text}>{mark}</Text>
    <Text style={[styles.text, styles.grows]}>{text}</Text>
  </View>
);

const styles = myStyleSheet.create({
  page: { gap: 12, padding: themeV1.pagePadding },
  card: { paddingVertical: 0 },
  head: { minHeight: 52, flexDirection: 'row', alignItems: 'center', gap: 12, paddingVertical: 10 },
  title: { flex: 1, fontSize: 14, lineHeight: 20, fontWeight: '500', color: themeV1.fontPrimary },
  body: { gap: 12, paddingTop: 6, paddingBottom: 16 },
  section: { gap: 6 },
  heading: { fontSize: 14, lineHeight: 20 },
  detail: { paddingTop: 6, paddingLeft: 22 },
  line: { flexDirection: 'row', gap: 8 },
  text: { fontSize: 13, lineHeight: 19, color: themeV1.fontSecondary },
  grows: { flex: 1 },
});
