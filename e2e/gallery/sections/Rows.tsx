import { useState } from 'react';
import { CustomIcon } from '@/components/icons/CustomIcon';
import {
  BlockText,
  Card,
  NumberFormatter,
  Switch,
  TouchInput,
  TouchRow,
  TouchSelect,
  TouchText,
  TouchView,
} from '@/components/kit/commonComponents';
import { useI18nFormat } from '@/core/i18n/useI18nFormat';
import { showToast } from '@/core/toast/Toast';
import appTheme from '@/theme/appTheme';
import { Example, Examples } from '../Examples';

export function Rows() {
  const { t } = useI18nFormat();
  const [isOn, setIsOn] = useState(true);
  const [text, setText] = useState('');
  const press = () => showToast('onPress');
  const icon = <CustomIcon name="icon_app_refresh_24" size={20} style={{ marginRight: 8 }} />;

  return (
    <Examples>
      <Example title="TouchRow">
        <Card contentStyle={{ paddingVertical: 0 }}>
          <TouchRow title={t('base.language')} value="English" onPress={press} borderBottom />
          <TouchRow Icon={icon} title={t('base.params')} number={12} onPress={press} borderBottom />
          <TouchRow title={t('base.SN')} showRequire value="A110240001740056" showNext={false} borderBottom />
          <TouchRow
            title={t('base.overviewMonitor')}
            showNext={false}
            showSwitch
            switchTrigger={isOn}
            onSwitchChange={() => setIsOn(!isOn)}
            borderBottom
          />
          <TouchRow
            title="A title that is much too long to stand on one line of a phone"
            value="5.2 kWh"
            onPress={press}
            borderBottom
          />
          <TouchRow title="Address of the station" value="12 Long Street, Second Floor, Greatertown" onPress={press} />
        </Card>
      </Example>
      <Example title="TouchSelect and TouchInput">
        <Card contentStyle={{ paddingVertical: 0 }}>
          <TouchSelect title={t('base.language')} value="English" showRequire onPress={press} borderBottom />
          <TouchSelect title={t('base.pleaseSelect')} onPress={press} borderBottom />
          <TouchInput
            title={t('base.SN')}
            showRequire
            value={text}
            placeholder={t('base.pleaseEnter')}
            verify={(value) => (value.length > 3 ? '' : 'At least four characters')}
            onTextChange={setText}
          />
        </Card>
      </Example>
      <Example title="Switch: on, off, disabled">
        <Card contentStyle={{ flexDirection: 'row', gap: 24 }}>
          <Switch aria-label="on" value onSwitchChange={press} />
          <Switch aria-label="off" onSwitchChange={press} />
          <Switch aria-label="disabled" value disabled onSwitchChange={press} />
        </Card>
      </Example>
      <Example title="TouchText, TouchView, BlockText, NumberFormatter">
        <Card contentStyle={{ gap: 12 }}>
          <TouchText text={t('base.reset')} color={appTheme.fontTheme} size={14} onPress={press} />
          <TouchView onPress={press} style={{ flexDirection: 'row', alignItems: 'center' }}>
            {icon}
            <BlockText text={t('base.finish')} size={14} />
          </TouchView>
          <BlockText text={t('base.copySuccess')} color={appTheme.fontSecondary} size={12} />
          <BlockText size={14} text={<NumberFormatter value={1234.5} decimal={2} />} />
        </Card>
      </Example>
    </Examples>
  );
}
