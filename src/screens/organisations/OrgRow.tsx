import { Text, View } from 'react-native';
import { PressArea } from '@/components/kit/PressArea';
import { NextArrow } from '@/components/kit/rowParts';
import { myStyleSheet } from '@/core/style/myStyleSheet';
import { ink } from '@/theme/ink';

interface OrgRowProps {
  name: string;
  code: string;
  hasArrow?: boolean;
  onPress: () => void;
}

/** An organisation in a list. */
export const OrgRow = ({ name, code, hasArrow = true, onPress }: OrgRowProps) => (
  <PressArea shade="row" onPress={onPress} style={styles.row}>
    <View style={styles.texts}>
      <Text numberOfLines={2} style={styles.name}>
        {name}
      </Text>
      <Text style={styles.code}>{code}</Text>
    </View>
    {hasArrow && <NextArrow />}
  </PressArea>
);

const styles = myStyleSheet.create({
  row: {
    flexDirection: 'row',
    alignItems: 'center',
    gap: 12,
    paddingVertical: 10,
    borderBottomWidth: 1,
    borderColor: ink.line,
  },
  texts: { flex: 1 },
  name: { fontSize: 14, lineHeight: 20, color: ink.strong },
  code: { fontSize: 12, lineHeight: 18, color: ink.normal },
});
