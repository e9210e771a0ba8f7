// biome-ignore-all lint/suspicious/noArrayIndexKey: the third part is named like the second, and none has a state
import { Text, View } from 'react-native';
import { useAccent } from '@/components/kit/accent';
import { Card } from '@/components/kit/Card';
import { useI18nFormat } from '@/core/i18n/useI18nFormat';
import { myStyleSheet } from '@/core/style/myStyleSheet';
import { ink } from '@/theme/ink';

/** What is new in each part of a firmware. */
export function FirmwareNotes({ notes }: { notes: readonly string[] }) {
  const { t } = useI18nFormat();
  const { buttonColor } = useAccent();
  return (
    <Card>
      <View style={styles.head}>
        <View style={[styles.bar, { backgroundColor: buttonColor }]} />
        <Text role="heading" style={styles.title}>
          {t('firmware.description')}
        </Text>
      </View>
      {notes.map((note, index) => (
        <View key={index} style={[styles.part, index > 0 && styles.next]}>
          <Text style={styles.name}>{t(index ? 'firmware2' : 'firmware1')}</Text>
          <Text style={styles.text}>{note || '--'}</Text>
        </View>
      ))}
    </Card>
  );
}

const styles = myStyleSheet.create({
  head: {
    flexDirection: 'row',
    alignItems: 'center',
    gap: 8,
    paddingBottom: 12,
    borderBottomWidth: 1,
    borderColor: ink.line,
  },
  bar: { width: 3, height: 16, borderRadius: 2 },
  title: { flex: 1, fontSize: 16, lineHeight: 24, fontWeight: 'bold', color: ink.strong },
  part: { gap: 4, paddingVertical: 12 },
  next: { borderTopWidth: 1, borderColor: ink.line },
  name: { fontSize: 14, lineHeight: 20, color: ink.normal },
  text: { fontSize: 14, lineHeight: 20, color: ink.strong },
});
