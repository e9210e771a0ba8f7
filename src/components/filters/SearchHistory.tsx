import { ScrollView, type StyleProp, Text, View, type ViewStyle } from 'react-native';
import { CustomIcon } from '@/components/icons/CustomIcon';
import { keepsFocus } from '@/components/kit/keepsFocus';
import { PressArea } from '@/components/kit/PressArea';
import { useI18nFormat } from '@/core/i18n/useI18nFormat';
import { myStyleSheet } from '@/core/style/myStyleSheet';
import { ink } from '@/theme/ink';

interface SearchHistoryProps {
  texts: readonly string[];
  onChoose: (text: string) => void;
  onRemove: (text: string) => void;
  style?: StyleProp<ViewStyle>;
}

/** What was searched for before, under a search field. */
export function SearchHistory({ texts, onChoose, onRemove, style }: SearchHistoryProps) {
  const { t } = useI18nFormat();
  return (
    <View style={[styles.box, style]} {...keepsFocus}>
      <ScrollView keyboardShouldPersistTaps="handled">
        {texts.map((text) => (
          <View key={text} style={styles.row}>
            <PressArea onPress={() => onChoose(text)} style={styles.choice}>
              <Text numberOfLines={1} style={styles.text}>
                {text}
              </Text>
            </PressArea>
            <CustomIcon
              name="icon_app_delete_24"
              size={20}
              color={ink.weak}
              aria-label={`${t('delete')} ${text}`}
              onPress={() => onRemove(text)}
            />
          </View>
        ))}
      </ScrollView>
    </View>
  );
}

const styles = myStyleSheet.create({
  box: { maxHeight: 150, borderRadius: 8, backgroundColor: ink.paper, boxShadow: '0 2px 12px rgba(0, 0, 0, 0.12)' },
  row: { minHeight: 44, flexDirection: 'row', alignItems: 'center', gap: 16, paddingHorizontal: 16 },
  choice: { flex: 1, minHeight: 44, justifyContent: 'center' },
  text: { fontSize: 14, lineHeight: 20, color: ink.strong },
});
