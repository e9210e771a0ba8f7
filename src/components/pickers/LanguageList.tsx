import { ScrollView, Text } from 'react-native';
import { useAccent } from '@/components/kit/accent';
import { Card } from '@/components/kit/Card';
import { getColorWithOpacity } from '@/components/kit/getColorWithOpacity';
import { PressArea } from '@/components/kit/PressArea';
import { ChosenMark } from '@/components/kit/rowParts';
import { myStyleSheet } from '@/core/style/myStyleSheet';
import appTheme from '@/theme/appTheme';
import type { LanguageOption } from '@/theme/editionTheme';

interface LanguageListProps {
  /** The edition's, when not given. */
  languages?: readonly LanguageOption[];
  isChosen: (language: LanguageOption) => boolean;
  onChoose: (language: LanguageOption) => void;
}

/** The languages of the edition, each under its own name. */
export function LanguageList({ languages = appTheme.languageList, isChosen, onChoose }: LanguageListProps) {
  const { buttonColor } = useAccent();
  return (
    <ScrollView style={styles.page} contentContainerStyle={styles.content}>
      <Card contentStyle={styles.card}>
        {languages.map((language, index) => {
          const isMarked = isChosen(language);
          return (
            <PressArea
              key={language.value}
              role="radio"
              shade="area"
              aria-checked={isMarked}
              onPress={() => onChoose(language)}
              style={[
                styles.row,
                index > 0 && styles.line,
                isMarked && { backgroundColor: getColorWithOpacity(buttonColor, 0.1) },
              ]}
            >
              <Text style={[styles.name, isMarked && { color: buttonColor }]}>{language.name}</Text>
              {isMarked && <ChosenMark />}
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
  name: { fontSize: appTheme.mFontSize, color: appTheme.fontPrimary },
});
