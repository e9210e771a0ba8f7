import { Text, View } from 'react-native';
import { usePageTitle } from '@/components/header/usePageTitle';
import { Badge } from '@/components/kit/Badge';
import { Card } from '@/components/kit/Card';
import { layoutStyles } from '@/components/kit/layoutStyles';
import { RefreshView } from '@/components/kit/RefreshView';
import { usePageParams } from '@/core/navigation/usePageParams';
import { myStyleSheet } from '@/core/style/myStyleSheet';
import { ink } from '@/theme/ink';

/** What a state of the device means. */
export default function DeviceSubStatus() {
  const { value = '', tag, instruction } = usePageParams('/device/subStatus');
  const title = String(value ?? '');
  usePageTitle(title);

  return (
    <RefreshView hasPullRefresh={false}>
      <Card containerStyle={layoutStyles.root}>
        <View style={styles.head}>
          <Text role="heading" style={styles.title}>
            {title}
          </Text>
          {!!tag && <Badge text={tag} />}
        </View>
        <Text style={styles.text}>{instruction}</Text>
      </Card>
    </RefreshView>
  );
}

const styles = myStyleSheet.create({
  head: { flexDirection: 'row', alignItems: 'center', gap: 8, marginBottom: 12 },
  title: { flexShrink: 1, fontSize: 16, lineHeight: 24, fontWeight: 'bold', color: ink.strong },
  text: { fontSize: 14, lineHeight: 22, color: ink.normal },
});
