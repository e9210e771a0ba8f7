import { useState } from 'react';
import { MessageBox } from '@/components/forms/MessageBox';
import { HeaderButton } from '@/components/header/HeaderButton';
import { useI18nFormat } from '@/core/i18n/useI18nFormat';
import { Drawing } from '@/platform/Drawing';
import { ink } from '@/theme/ink';
import { leaveDevice } from './leaveDevice';

const door = [{ d: 'M14 4H5v16h9M10 12h10m-4-4 4 4-4 4', stroke: ink.paper, strokeWidth: 1.8 }];

/** Leaves the device, once the user is sure. */
export function QuitButton() {
  const { t } = useI18nFormat();
  const [isAsking, ask] = useState(false);
  return (
    <>
      <HeaderButton label={t('directConnection.index.quit')} onPress={() => ask(true)}>
        <Drawing width={24} height={24} paths={door} style={{ width: 24, height: 24 }} />
      </HeaderButton>
      <MessageBox
        visible={isAsking}
        title={t('directConnection.index.quit')}
        message={t('directConnection.index.quitTip')}
        textAlign="center"
        confirmText={t('base.affirm')}
        onClose={() => ask(false)}
        onConfirm={leaveDevice}
      />
    </>
  );
}
