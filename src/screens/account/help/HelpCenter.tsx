import { useState } from 'react';
import { ScrollView, Text, View } from 'react-native';
import { getH5Url, UserType } from '@/api/apiConstants';
import { SearchTextInput } from '@/components/filters/SearchTextInput';
import { Card } from '@/components/kit/Card';
import { layoutStyles } from '@/components/kit/layoutStyles';
import { PressArea } from '@/components/kit/PressArea';
import { useSafeBottomHeight } from '@/components/kit/useSafeBottomHeight';
import { navigate } from '@/core/navigation/rootNavigation';
import { useStore } from '@/core/store/store';
import { myStyleSheet } from '@/core/style/myStyleSheet';
import appTheme from '@/theme/appTheme';
import { ink } from '@/theme/ink';
import { helpTopics } from './helpTopics';

/** Questions that users ask, each with a page that answers it. */
export default function HelpCenter() {
  const [searched, setSearched] = useState('');
  const bottomHeight = useSafeBottomHeight();
  const { appUserInfo, defaultSite } = useStore(({ app }) => app);
  const area = defaultSite ? defaultSite.area : 'EU';

  const addressOf = ([forOwners, forOthers = forOwners]: [string, string?]) => {
    const page = appUserInfo.userType === UserType.owner ? forOwners : forOthers;
    return getH5Url(`/webview/${page}.html`, area);
  };

  return (
    <View style={styles.page}>
      <Card containerStyle={layoutStyles.container}>
        <SearchTextInput value={searched} onChangeText={setSearched} />
      </Card>
      <ScrollView contentContainerStyle={{ paddingBottom: bottomHeight }} keyboardShouldPersistTaps="handled">
        {helpTopics.map(({ cate, list }) => (
          <Card key={cate} containerStyle={layoutStyles.container}>
            <View style={styles.header}>
              <View style={styles.bar} />
              <Text role="heading" style={styles.topic}>
                {cate}
              </Text>
            </View>
            {list.map(({ id, listTitle, title, pages }, index) => (
              <PressArea
                key={id}
                shade="row"
                onPress={() => navigate('html-view', { title, uri: addressOf(pages), uiStyle: 'card' })}
                style={[styles.row, index > 0 && styles.nextRow]}
              >
                <Text style={styles.question}>{listTitle}</Text>
              </PressArea>
            ))}
          </Card>
        ))}
      </ScrollView>
    </View>
  );
}

const styles = myStyleSheet.create({
  page: { flex: 1 },
  header: { flexDirection: 'row', alignItems: 'center', gap: 8, marginBottom: 8 },
  bar: { width: 3, height: 16, backgroundColor: ink.violet },
  topic: { flexShrink: 1, fontSize: 16, lineHeight: 24, fontWeight: 'bold', color: appTheme.fontColor1 },
  row: { minHeight: 46, justifyContent: 'center' },
  nextRow: { borderTopWidth: 1, borderColor: ink.line },
  question: { fontSize: 12, lineHeight: 18, color: appTheme.fontColor1 },
});
