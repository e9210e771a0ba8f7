import { useNavigation } from '@react-navigation/native';
import { useEffect, useLayoutEffect, useState } from 'react';
import { StyleSheet, Text } from 'react-native';
import type { OwnerStationCard } from '@/api/ownerStationApi';
import { CustomIcon } from '@/components/icons/CustomIcon';
import { PressArea } from '@/components/kit/PressArea';
import { useI18nFormat } from '@/core/i18n/useI18nFormat';
import { updateStationList } from '@/core/store/slices/commonSlice';
import { useStore, useStoreDispatch } from '@/core/store/store';
import { OwnerStationPicker } from './OwnerStationPicker';

interface StationTitleProps {
  stations?: readonly OwnerStationCard[] | null;
}

/** Puts the name of the station in view into the page's header, where a press changes the station. */
export function StationTitle({ stations }: StationTitleProps) {
  const { t } = useI18nFormat();
  const navigation = useNavigation();
  const dispatch = useStoreDispatch();
  const { id, name } = useStore(({ user }) => user.ownerSelectStation);
  const [isOpen, setOpen] = useState(false);

  useLayoutEffect(() => {
    const title = name || t('station.title');
    navigation.setOptions({
      headerTitle: '',
      headerLeft: () => (
        <PressArea aria-haspopup="menu" onPress={() => setOpen(true)} style={styles.button}>
          <Text numberOfLines={1} style={styles.name}>
            {title}
          </Text>
          <CustomIcon name="icon_app_down_12" size={12} color="#fff" />
        </PressArea>
      ),
    });
  }, [navigation, name, t]);

  // A station that has gone meanwhile gives way to another one.
  const isGone = !!id && !!stations && !stations.some(({ _id }) => _id === id);
  useEffect(() => {
    if (isGone) dispatch(updateStationList(true));
  }, [isGone, dispatch]);

  return <OwnerStationPicker visible={isOpen} stationList={stations ?? []} onClose={() => setOpen(false)} />;
}

const styles = StyleSheet.create({
  button: {
    maxWidth: '100%',
    height: '100%',
    minHeight: 44,
    flexDirection: 'row',
    alignItems: 'center',
    gap: 4,
    paddingHorizontal: 16,
  },
  name: { flexShrink: 1, fontSize: 16, lineHeight: 24, color: '#FFFFFF' },
});
