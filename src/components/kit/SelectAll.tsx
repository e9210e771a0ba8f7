import { ScrollView, Text, View } from 'react-native';
import { CustomIcon } from '@/components/icons/CustomIcon';
import { ModalWindow } from '@/components/kit/ModalWindow';
import { useI18nFormat } from '@/core/i18n/useI18nFormat';
import { myStyleSheet } from '@/core/style/myStyleSheet';
import { ink } from '@/theme/ink';

interface SelectAllProps {
  showDetailDilog: boolean;
  title?: string;
  content?: string;
  /** The close sign, the back key or a press beside the dialog: the owner hides it. */
  onBackdropPress: () => void;
}

/** A message in full. */
export function SelectAll({ showDetailDilog, title, content, onBackdropPress }: SelectAllProps) {
  const { t } = useI18nFormat();
  return (
    <ModalWindow visible={showDetailDilog} onClose={onBackdropPress} style={styles.screen}>
      <View role="dialog" aria-label={title} style={styles.box}>
        <CustomIcon
          name="icon_app_close_16"
          size={18}
          color={ink.dismiss}
          aria-label={t('message.close')}
          onPress={onBackdropPress}
          style={styles.close}
        />
        <Text style={styles.title}>{title}</Text>
        <ScrollView style={styles.body}>
          <Text style={styles.content}>{content}</Text>
        </ScrollView>
      </View>
    </ModalWindow>
  );
}

const styles = myStyleSheet.create({
  screen: { alignItems: 'center', justifyContent: 'center', backgroundColor: ink.shade },
  box: {
    width: '75%',
    maxWidth: 400,
    maxHeight: '80%',
    padding: 16,
    paddingBottom: 24,
    borderRadius: 8,
    backgroundColor: ink.paper,
  },
  close: { alignSelf: 'flex-end' },
  title: { fontSize: 16, lineHeight: 22, fontWeight: 'bold', color: ink.strong, textAlign: 'center' },
  body: { flexGrow: 0, flexShrink: 1, marginTop: 12 },
  content: { fontSize: 14, lineHeight: 20, color: ink.normal },
});
