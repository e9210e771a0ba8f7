import { Text, View } from 'react-native';
import { Card } from '@/components/kit/Card';
import { useI18nFormat } from '@/core/i18n/useI18nFormat';
import { myStyleSheet } from '@/core/style/myStyleSheet';
import { Drawing } from '@/platform/Drawing';
import { has } from '@/theme/has';
import { themeV1 } from '@/v1/brand/themeV1';

/** Widths of bars and gaps in turn. */
const widths = [3, 2, 1, 1, 2, 3, 1, 2, 4, 1, 1, 2, 2, 1, 3, 2, 1, 1, 2, 2, 3, 1, 1, 3, 2, 1, 4, 2, 1, 2, 2, 1, 3];

const bars = (count: number) => {
  let left = 0;
  return widths.slice(0, count).reduce((path, width, index) => {
    const bar = index % 2 ? '' : `M${left} 0h${width}v24h-${width}Z`;
    left += width;
    return path + bar;
  }, '');
};

function Code({ name, count, length }: { name: string; count: number; length: number }) {
  return (
    <View style={styles.code}>
      <Drawing
        width={length}
        height={24}
        paths={[{ d: bars(count), fill: themeV1.fontPrimary }]}
        style={{ width: length, height: 24 }}
      />
      <Text style={styles.name}>{name}</Text>
    </View>
  );
}

/** Shows which codes on a device's label are meant, and which devices can be added. */
export function CodeHelp() {
  const { t } = useI18nFormat();
  return (
    <Card contentStyle={styles.card}>
      <Text role="heading" style={styles.title}>
        {t('lookPosition')}
      </Text>
      <View style={styles.label}>
        <Code name={t('serialNumber')} count={33} length={64} />
        <Code name={t('checkCode')} count={13} length={25} />
      </View>
      <Text style={styles.kinds}>{t(has('makesInverters') ? 'addDeviceInfoText' : 'addDeviceInfoTextODM')}</Text>
      <Text style={styles.note}>{t('addDeviceInfo')}</Text>
    </Card>
  );
}

const styles = myStyleSheet.create({
  card: { gap: 12, padding: themeV1.contentPadding },
  title: { fontSize: themeV1.mFontSize, lineHeight: 20, fontWeight: 'bold', color: themeV1.fontPrimary },
  label: {
    minWidth: 225,
    alignSelf: 'center',
    flexDirection: 'row',
    justifyContent: 'space-around',
    gap: 12,
    padding: 16,
    borderWidth: 1,
    borderRadius: 6,
    borderColor: themeV1.lineColor,
    backgroundColor: themeV1.whiteColor,
  },
  code: { flexShrink: 1, alignItems: 'center', gap: 6 },
  name: { fontSize: 12, lineHeight: 16, textAlign: 'center', color: themeV1.fontSecondary },
  kinds: { fontSize: 13, lineHeight: 18, fontWeight: 'bold', color: themeV1.fontPrimary },
  note: { fontSize: 12, lineHeight: 18, color: themeV1.fontSecondary },
});
