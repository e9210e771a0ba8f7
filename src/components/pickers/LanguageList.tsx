import { ScrollView, Text } from 'react-native';
import { Card } from '@/components/kit/Card';
import { getColorWithOpacity } from '@/components/kit/getColorWithOpacity';
import { PressArea } from '@/components/kit/PressArea';
import { ChosenMark } from '@/components/kit/rowParts';
import { myStyleSheet } from '@/core/style/myStyleSheet';
import appTheme from '@/theme/appTheme';
import type { LanguageOption } from '@/theme/editionTheme';

interface LanguageListProps {
  isChosen: (language: LanguageOption) => boolean;
  onChoose: (language: LanguageOption) => void;
}

/** The languages of the edition, each under its own name. */
export const LanguageList = ({ isChosen, onChoose }: LanguageListProps) => (
  <ScrollView style={styles.page} contentContainerStyle={styles.content}>
    <Card contentStyle={styles.card}>
      {appTheme.languageList.map((language, index) => {
        const isMarked = isChosen(language);
        return (
          <PressArea
            key={language.value}
            role="radio"
            shade="area"
            aria-checked={isMarked}
            onPress={() => onChoose(language)}
            style={[styles.row, index > 0 && styles.line, isMarked && styles.chosenRow]}
          >
            <Text style={[styles.name, isMarked && styles.chosenName]}>{language.name}</Text>
            {isMarked && <ChosenMark />}
          </PressArea>
        );
      })}
    </Card>
  </ScrollView>
);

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
