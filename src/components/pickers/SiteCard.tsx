import { Text, View } from 'react-native';
import { CustomIcon } from '@/components/icons/CustomIcon';
import { useAccent } from '@/components/kit/accent';
import { Card } from '@/components/kit/Card';
import { myStyleSheet } from '@/core/style/myStyleSheet';
import appTheme from '@/theme/appTheme';
import { ink } from '@/theme/ink';

interface SiteCardProps {
  title: string;
  description: string;
  isChosen: boolean;
  onPress: () => void;
}

/** A server site to choose. */
export function SiteCard({ title, description, isChosen, onPress }: SiteCardProps) {
  const { buttonColor } = useAccent();
  const colour = isChosen && { color: buttonColor };
  return (
    <Card
      onPress={onPress}
      containerStyle={isChosen && { backgroundColor: appTheme.selectSiteBgColor }}
      contentStyle={styles.card}
    >
      <View style={styles.texts}>
        <Text style={[styles.title, colour]}>{title}</Text>
        <Text style={[styles.description, colour]}>{description}</Text>
      </View>
      {isChosen && <CustomIcon name="icon_app_checked-symbol_24" size={22} color={buttonColor} />}
    </Card>
  );
}

const styles = myStyleSheet.create({
  card: { flexDirection: 'row', alignItems: 'center', gap: 12 },
  texts: { flex: 1, gap: 5 },
  title: { fontSize: 14, lineHeight: 20, fontWeight: 'bold', color: ink.strong },
  description: { fontSize: 12, lineHeight: 18, color: ink.normal },
});
