import { useState } from 'react';
import { Image, View } from 'react-native';
import { CustomIcon } from '@/components/icons/CustomIcon';
import { PressArea } from '@/components/kit/PressArea';
import { useI18nFormat } from '@/core/i18n/useI18nFormat';
import { myStyleSheet } from '@/core/style/myStyleSheet';
import { ink } from '@/theme/ink';

export const MOST_PICTURES = 4;

const GAP = 12;

interface PictureTilesProps {
  pictures: string[];
  onAdd: () => void;
  onRemove: (picture: string) => void;
}

/** One row of square tiles: the chosen pictures, then one that adds the next. */
export function PictureTiles({ pictures, onAdd, onRemove }: PictureTilesProps) {
  const { t } = useI18nFormat();
  const [width, setWidth] = useState(0);
  const side = Math.floor((width - (MOST_PICTURES - 1) * GAP) / MOST_PICTURES);
  const size = { width: side, height: side };

  return (
    <View style={styles.row} onLayout={({ nativeEvent }) => setWidth(nativeEvent.layout.width)}>
      {width > 0 &&
        pictures.map((picture, index) => (
          <View key={picture}>
            <Image source={{ uri: picture }} style={[styles.tile, size]} />
            <PressArea
              aria-label={`${t('base.del')} ${index + 1}`}
              hitSlop={12}
              onPress={() => onRemove(picture)}
              style={styles.remove}
            >
              <CustomIcon name="icon_app_photoclear_24" size={20} color={ink.normal} />
            </PressArea>
          </View>
        ))}
      {width > 0 && pictures.length < MOST_PICTURES && (
        <PressArea aria-label={t('picture.uploadImg')} onPress={onAdd} style={[styles.tile, styles.add, size]}>
          <CustomIcon name="icon_app_add_24" size={24} color={ink.weak} />
        </PressArea>
      )}
    </View>
  );
}

const styles = myStyleSheet.create({
  row: { flexDirection: 'row', gap: GAP, minHeight: 44, marginTop: 16 },
  tile: { borderRadius: 8, backgroundColor: '#F3F3F3' },
  add: {
    alignItems: 'center',
    justifyContent: 'center',
    borderWidth: 1,
    borderStyle: 'dashed',
    borderColor: '#C8C8C8',
  },
  remove: { position: 'absolute', top: -8, right: -8, borderRadius: 10, backgroundColor: ink.paper },
});
