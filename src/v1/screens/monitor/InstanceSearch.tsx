import { useState } from 'react';
import { Text, View } from 'react-native';
import { CustomIcon } from '@/components/icons/CustomIcon';
import { PressArea } from '@/components/kit/PressArea';
import { Search } from '@/components/kit/Search';
import { useI18nFormat } from '@/core/i18n/useI18nFormat';
import { myStyleSheet } from '@/core/style/myStyleSheet';
import { createLog } from '@/platform/log';
import { themeV1 } from '@/v1/brand/themeV1';
import { choose } from '@/v1/kit/questions';

const log = createLog('instanceSearch');

/** A search by serial number or name, which finds nothing yet: no page leads here. */
export default function InstanceSearch() {
  const { t } = useI18nFormat();
  const [text, setText] = useState('');
  const ways = [{ name: t('serialNumber') }, { name: t('deviceName') }];
  const [place, setPlace] = useState(0);
  const chooseWay = async () => {
    const chosen = await choose(ways, (way) => way === ways[place]);
    if (chosen) setPlace(ways.indexOf(chosen));
  };
  return (
    <View style={styles.bar}>
      <PressArea shade="row" onPress={chooseWay} style={styles.way}>
        <Text style={styles.text}>{ways[place].name}</Text>
        <CustomIcon name="icon_app_arrow-down_16" size={16} color={themeV1.fontSecondary} />
      </PressArea>
      <Search value={text} onChange={setText} onSearch={() => log.info(text)} />
    </View>
  );
}

const styles = myStyleSheet.create({
  bar: {
    flexDirection: 'row',
    alignItems: 'center',
    gap: 12,
    paddingVertical: 8,
    paddingHorizontal: themeV1.contentPadding,
    backgroundColor: themeV1.whiteColor,
  },
  way: { minHeight: 44, flexDirection: 'row', alignItems: 'center', gap: 4 },
  text: { fontSize: 14, lineHeight: 20, color: themeV1.fontPrimary },
});
