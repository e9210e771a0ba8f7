/*
 * Stacks a back arrow, a title and an optional line of text at the top of a page. Going back is
 * left to the caller through `onBack`.
 */
import { Text, View } from 'react-native';
import { CustomIcon } from '@/components/icons/CustomIcon';
import { useI18nFormat } from '@/core/i18n/useI18nFormat';
import { myStyleSheet } from '@/core/style/myStyleSheet';
import { ink } from '@/theme/ink';

interface EntryHeadProps {
  title: string;
  /**
   * When it is undefined, nothing is drawn below the title and no room is kept.
   */
  text?: string;
  onBack: () => void;
}

/** Back arrow and title of an entry page, white over its picture. */
export function EntryHead({ title, text, onBack }: EntryHeadProps) {
  const { t } = useI18nFormat();
  return (
    <View style={styles.head}>
      <View style={styles.back}>
        <CustomIcon
          name="icon_app_arrow-back_24"
          size={24}
          color={ink.paper}
          aria-label={t('base.back')}
          onPress={onBack}
        />
      </View>
      <Text role="heading" style={styles.title}>
        {title}
      </Text>
      {text && <Text style={styles.text}>{text}</Text>}
    </View>
  );
}

/**
 * The row of the arrow is 44 high though the icon measures 24, and its negative margin moves it 4
 * to the left of the title's edge.
 */
const styles = myStyleSheet.create({
  head: { marginBottom: 20 },
  back: { height: 44, justifyContent: 'center', alignItems: 'flex-start', marginLeft: -4 },
  title: { marginTop: 8, fontSize: 24, lineHeight: 32, fontWeight: 'bold', color: ink.paper },
  text: { marginTop: 4, fontSize: 14, lineHeight: 20, color: ink.paper },
});
