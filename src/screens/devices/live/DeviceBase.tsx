import { getDeviceReplaceDetail } from '@/api/deviceApi';
import { FactRows } from '@/components/cards/FactRows';
import { useDeviceTab } from '@/components/devices/useDeviceTab';
import { HeaderButton } from '@/components/header/HeaderButton';
import { useHeader } from '@/components/header/useHeader';
import { Card } from '@/components/kit/Card';
import { layoutStyles } from '@/components/kit/layoutStyles';
import { RefreshView } from '@/components/kit/RefreshView';
import { StateView } from '@/components/state/StateView';
import { InverterTypeEnum } from '@/core/enums/InverterTypeEnum';
import { useFetched } from '@/core/fetch/useFetched';
import { useI18nFormat } from '@/core/i18n/useI18nFormat';
import { navigate } from '@/core/navigation/rootNavigation';
import { useStore } from '@/core/store/store';
import { SNParseUtil } from '@/device/identity/SNParseUtil';
import { baseFacts } from './baseFacts';
import { getDetail } from './deviceDetail';

const { GRID_INVERTER, STORAGE_INVERTER, SMART_DEVICE_METER } = InverterTypeEnum;

/** What is known of a device, and the way to the record of its replacement. */
export default function DeviceBase() {
  const { t } = useI18nFormat();
  const { sn } = useDeviceTab();
  const { roleType = '' } = useStore(({ app }) => app.appUserInfo);
  const { productType } = new SNParseUtil().parse(sn);
  const isInverter = productType === GRID_INVERTER || productType === STORAGE_INVERTER;
  const maySeeRecord = isInverter && !['OWNER', 'VISITOR', 'DEMO'].includes(roleType);

  const detail = useFetched(sn, () => getDetail(sn));
  const { value: record } = useFetched(maySeeRecord ? sn : null, () => getDeviceReplaceDetail(sn));

  const open = () => navigate('/station/device/replaceDetail', { ...record });
  useHeader({
    right: !!record && <HeaderButton icon="icon_app_swap_24" label={t('device.deviceReplace')} onPress={open} />,
  });

  return (
    <RefreshView hasPullRefresh={false}>
      <StateView of={detail}>
        {(known) => (
          <Card containerStyle={layoutStyles.container} contentStyle={layoutStyles.rows}>
            <FactRows facts={baseFacts(known, productType === SMART_DEVICE_METER)} />
          </Card>
        )}
      </StateView>
    </RefreshView>
  );
}
