import { useState } from 'react';
import { Image, View } from 'react-native';
import { CustomIcon } from '@/components/icons/CustomIcon';
import { myStyleSheet } from '@/core/style/myStyleSheet';
import appTheme from '@/theme/appTheme';
import { PressArea } from '../kit/PressArea';
import { FieldRow } from './FieldRow';
import type { FieldProps } from './formFieldOption';
import { ImageUploadModal } from './ImageUploadModal';

/** A picture, stored as its path. */
export function ImageField({ value, imageDefault, disabled = false, readOnly = false, onChange, ...row }: FieldProps) {
  const [isOpen, setIsOpen] = useState(false);
  const source = value ? { uri: value } : imageDefault;
  const isFixed = disabled || readOnly;
  const close = () => setIsOpen(false);

  return (
    <>
      <FieldRow
        {...row}
        isTall
        end={
          <PressArea aria-label={row.title} disabled={isFixed} onPress={() => setIsOpen(true)} style={styles.picture}>
            {source ? (
              <Image source={source} style={styles.picture} />
            ) : (
              <View style={[styles.picture, styles.missing]}>
                <CustomIcon name={isFixed ? '' : 'add'} size={24} color={appTheme.grayIconColor} />
              </View>
            )}
          </PressArea>
        }
      />
      <ImageUploadModal
        visible={isOpen}
        uploadSuccessCallback={({ path }) => {
          close();
          onChange?.(path);
        }}
        uploadFailCallback={close}
      />
    </>
  );
}

const styles = myStyleSheet.create({
  picture: { width: 76, height: 76, borderRadius: 8 },
  missing: { alignItems: 'center', justifyContent: 'center', backgroundColor: appTheme.gapColor },
});
