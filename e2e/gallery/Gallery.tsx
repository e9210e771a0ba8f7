/*
 * Picks a page of examples from the address and draws it inside the store, gesture, safe area and
 * notice providers. The address is read once, as the module loads, so section and language hold
 * until the page is loaded anew.
 */
import { useEffect, useState } from 'react';
import { ScrollView, StyleSheet, Text, View } from 'react-native';
import { GestureHandlerRootView } from 'react-native-gesture-handler';
import { SafeAreaProvider } from 'react-native-safe-area-context';
import { Provider } from 'react-redux';
import { switchLanguage } from '@/core/i18n/i18nCore';
import { store } from '@/core/store/store';
import { Toast } from '@/core/toast/Toast';
import { loadAllTexts } from '@/i18n/textFiles';
import { NoticeProvider } from '@/platform/notices';
import appTheme from '@/theme/appTheme';
import { type SectionName, sections } from './sections';

/**
 * Without a browser there is no location; undefined then gives empty parameters, hence the list in
 * 'en'.
 */
const address = new URLSearchParams(globalThis.location?.search);
const language = address.get('language') ?? 'en';

/** Every component in its states: "?section=buttons&language=de" shows one section, no section the list of them. */
export function Gallery() {
  const [isReady, setIsReady] = useState(false);
  // With no section, get returns null and the lookup gives undefined, which selects the list. The
  // cast hides that from the type checker.
  const Section = sections[address.get('section') as SectionName];

  // Texts are loaded before the language is switched, and nothing is drawn until both are done. If
  // either step rejects, isReady stays false.
  useEffect(() => {
    void loadAllTexts()
      .then(() => switchLanguage(language))
      .then(() => setIsReady(true));
  }, []);

  if (!isReady) return null;
  return (
    <Provider store={store}>
      <GestureHandlerRootView style={styles.page}>
        <SafeAreaProvider>
          <NoticeProvider>{Section ? <Section /> : <SectionList />}</NoticeProvider>
          <View style={styles.over}>
            <Toast />
          </View>
        </SafeAreaProvider>
      </GestureHandlerRootView>
    </Provider>
  );
}

/**
 * The href is spread in because Text props are checked for unknown attributes, while a spread lets
 * extra ones through.
 */
function SectionList() {
  return (
    <ScrollView contentContainerStyle={styles.list}>
      {Object.keys(sections).map((name) => (
        <Text key={name} role="link" style={styles.link} {...{ href: `?section=${name}&language=${language}` }}>
          {name}
        </Text>
      ))}
    </ScrollView>
  );
}

const styles = StyleSheet.create({
  page: { flex: 1, backgroundColor: appTheme.gapColor },
  over: { ...StyleSheet.absoluteFill, pointerEvents: 'none' },
  list: { padding: 16 },
  link: { paddingVertical: 12, fontSize: 16, color: appTheme.fontTheme },
});
