import { useNavigation } from '@react-navigation/native';
import { ScrollView, Text } from 'react-native';
import { Card } from '@/components/kit/Card';
import { getColorWithOpacity } from '@/components/kit/getColorWithOpacity';
import { PressArea } from '@/components/kit/PressArea';
import { ChosenMark } from '@/components/kit/rowParts';
import { useSubmit } from '@/core/fetch/useSubmit';
import { i18nFormat } from '@/core/i18n/i18nCore';
import { useStore } from '@/core/store/store';
import { myStyleSheet } from '@/core/style/myStyleSheet';
import { showNotice } from '@/platform/notices';
import appTheme from '@/theme/appTheme';
import type { LanguageOption } from '@/theme/editionTheme';
import { changeLanguage } from './changeLanguage';

/** Chooses the language of the client. */
export default function Language() {
  const navigation = useNavigation();
  const locale = useStore(({ app }) => app.locale);
  const [, run] = useSubmit();
  const choose = async (language: LanguageOption) => {
    if (language.value === locale) return;
    const isChanged = await run(async () => {
      try {
        await changeLanguage(language);
      } catch (failure) {
        showNotice(i18nFormat('base.nework_error'));
        throw failure;
      }
    });
    if (isChanged) navigation.goBack();
  };

  return (
    <ScrollView style={styles.page} contentContainerStyle={styles.content}>
      <Card contentStyle={styles.card}>
        {appTheme.languageList.map((language, index) => {
          const isChosen = language.value === locale;
          return (
            <PressArea
              key={language.value}
              role="radio"
              shade="area"
              aria-checked={isChosen}
              onPress={() => void choose(language)}
              style={[styles.row, index > 0 && styles.line, isChosen && styles.chosenRow]}
            >
              <Text style={[styles.name, isChosen && styles.chosenName]}>{language.name}</Text>
              {isChosen && <ChosenMark />}
            </PressArea>
          );
        })}
      </Card>
    </ScrollView>
  );
}

const styles = myStyleSheet.create({
  page: { flex: 1 },
  content: { padding: appTheme.pagePadding },
  card: { padding: 0, overflow: 'hidden' },
  row: { height: 52, justifyContent: 'center', paddingHorizontal: appTheme.contentPadding },
  line: { borderTopWidth: 1, borderColor: appTheme.lineColor },
  chosenRow: { backgroundColor: getColorWithOpacity(appTheme.buttonColor, 0.1) },
  name: { fontSize: appTheme.mFontSize, color: appTheme.fontPrimary },
  chosenName: { color: appTheme.buttonColor },
});
