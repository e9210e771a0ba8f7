import { useNavigation } from '@react-navigation/native';
import { useLayoutEffect, useState } from 'react';
import { Text, View } from 'react-native';
import type { OwnerStationCard } from '@/api/ownerStationApi';
import { CustomIcon } from '@/components/icons/CustomIcon';
import { PressArea } from '@/components/kit/PressArea';
import { useI18nFormat } from '@/core/i18n/useI18nFormat';
import { useStore } from '@/core/store/store';
import { myStyleSheet } from '@/core/style/myStyleSheet';
import { besidePage } from '@/platform/besidePage';
import { windowWidth } from '@/platform/windowSize';
import { ink } from '@/theme/ink';
import { OwnerStationPicker } from './OwnerStationPicker';

interface StationTitleProps {
  stations?: readonly OwnerStationCard[] | null;
}

/** Puts the name of the station in view into the page's header, where a press changes the station. */
export function StationTitle({ stations }: StationTitleProps) {
  const { t } = useI18nFormat();
  const navigation = useNavigation();
  const { name } = useStore(({ user }) => user.ownerSelectStation);
  const [isOpen, setOpen] = useState(false);

  useLayoutEffect(() => {
    const title = name || t('station.title');
    navigation.setOptions({
      headerTitle: () => null,
      headerLeftContainerStyle: styles.place,
      headerLeft: () => (
        <View role="heading">
          <PressArea aria-haspopup="menu" shade="header" onPress={() => setOpen(true)} style={styles.button}>
            <Text numberOfLines={1} allowFontScaling={false} style={styles.name}>
              {title}
            </Text>
            <CustomIcon name="icon_app_down_12" size={12} color={ink.paper} />
          </PressArea>
        </View>
      ),
    });
  }, [navigation, name, t]);

  return <OwnerStationPicker visible={isOpen} stationList={stations ?? []} onClose={() => setOpen(false)} />;
}

const styles = myStyleSheet.create({
  /** Takes the room of the title as well. */
  place: { flexGrow: 4, paddingLeft: besidePage },
  button: {
    maxWidth: Math.floor(windowWidth * 0.6),
    height: '100%',
    minHeight: 44,
    flexDirection: 'row',
    alignItems: 'center',
    gap: 4,
    paddingHorizontal: 16,
  },
  name: { flexShrink: 1, fontSize: 16, lineHeight: 24, color: ink.paper },
});
