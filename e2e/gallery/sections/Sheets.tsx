import { useState } from 'react';
import { View } from 'react-native';
import { CustomIcon } from '@/components/icons/CustomIcon';
import { BlockText, BottomPop, BottomSheetPlus, Button } from '@/components/kit/commonComponents';
import { LoadingOverlay } from '@/components/kit/LoadingOverlay';
import { Tooltip } from '@/components/kit/Tooltip';
import { useI18nFormat } from '@/core/i18n/useI18nFormat';
import { showToast } from '@/core/toast/Toast';
import { Example, Examples } from '../Examples';

export function Sheets() {
  const { t } = useI18nFormat();
  const [shown, setShown] = useState('');
  const close = () => setShown('');

  const wait = () => {
    setShown('busy');
    setTimeout(close, 1500);
  };

  return (
    <Examples>
      <Example title="BottomSheetPlus">
        <Button title="BottomSheetPlus" onPress={() => setShown('menu')} />
        <BottomSheetPlus
          visible={shown === 'menu'}
          menuList={[
            { id: 1, name: t('base.saveToAlbum') },
            { id: 2, name: t('base.del'), color: '#DA4E51' },
          ]}
          menuOnClick={({ name }) => showToast(name)}
          onBackdropPress={close}
        />
      </Example>
      <Example title="BottomPop">
        <Button title="BottomPop" onPress={() => setShown('pop')} />
        <BottomPop visible={shown === 'pop'} onClose={close}>
          <BlockText text={t('base.tip')} size={14} style={{ padding: 32 }} />
        </BottomPop>
      </Example>
      <Example title="BottomPop that only its own button closes">
        <Button title="BottomPop without onClose" onPress={() => setShown('firm')} />
        <BottomPop visible={shown === 'firm'}>
          <View style={{ padding: 16 }}>
            <Button title={t('base.close')} onPress={close} />
          </View>
        </BottomPop>
      </Example>
      <Example title="LoadingOverlay">
        <Button title="LoadingOverlay" onPress={wait} />
        <LoadingOverlay
          visible={shown === 'busy'}
          isMaskPop
          showText
          text={t('base.loading')}
          loadColor={[1, 1, 1, 1]}
        />
      </Example>
      <Example title="Tooltip">
        <View style={{ flexDirection: 'row', justifyContent: 'space-between' }}>
          <Tooltip aria-label="Tooltip left" popover={t('base.nework_error')}>
            <CustomIcon name="icon_app_refresh_24" />
          </Tooltip>
          <Tooltip aria-label="Tooltip right" popover={t('base.nework_error')} width={160}>
            <CustomIcon name="icon_app_refresh_24" />
          </Tooltip>
        </View>
      </Example>
    </Examples>
  );
}
