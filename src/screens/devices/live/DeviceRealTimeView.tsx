import { Text, View } from 'react-native';
import { getSubDevices } from '@/api/deviceApi';
import { ValueRows } from '@/components/cards/ValueRows';
import { RemoteSettingsNotice } from '@/components/devices/RemoteSettingsNotice';
import { deviceRow } from '@/components/devices/stationDeviceItem';
import { Card } from '@/components/kit/Card';
import { layoutStyles } from '@/components/kit/layoutStyles';
import { RefreshView } from '@/components/kit/RefreshView';
import { StateView } from '@/components/state/StateView';
import { InverterTypeEnum } from '@/core/enums/InverterTypeEnum';
import { useFetched } from '@/core/fetch/useFetched';
import { useI18nFormat } from '@/core/i18n/useI18nFormat';
import { usePageParams } from '@/core/navigation/usePageParams';
import { serverTime } from '@/core/session/serverTime';
import { myStyleSheet } from '@/core/style/myStyleSheet';
import { SNParseUtil } from '@/device/identity/SNParseUtil';
import { ink } from '@/theme/ink';
import { DetailCards, shownLines } from './DetailCards';
import { getDetail } from './deviceDetail';
import { groupCard } from './groupCard';
import { inverterCards, summaryLines } from './inverterCards';
import { SubDevicesCard } from './SubDevicesCard';
import { useLiveHeader } from './useLiveHeader';

const subDevicesOf = async (sn: string) => {
  const { content } = await getSubDevices(sn, { pageNo: 1, pageSize: 1000, sortField: 'string', sortRule: 'ASC' });
  return content.map((device) => deviceRow({ ...device, deviceType: device.type }));
};

/** What a device does now, as the cloud last heard of it. */
export default function DeviceRealTimeView() {
  const { t } = useI18nFormat();
  const device = usePageParams('/device/real-time');
  const { sn, meterType } = device;
  const { productType } = new SNParseUtil().parse(sn);
  const isCollector = productType === InverterTypeEnum.SMART_DEVICE_COLLECTOR;
  const isMeter = productType === InverterTypeEnum.SMART_DEVICE_METER;
  /** It shows the groups just as the server sends them. */
  const hasGroups = isCollector || isMeter;
  const hasSubDevices = isCollector || (isMeter && meterType === 'onlineMeter');

  const remote = useLiveHeader(device);
  const live = useFetched(sn, () => getDetail(sn));
  const subDevices = useFetched(hasSubDevices ? sn : null, () => subDevicesOf(sn));
  const reload = () => Promise.all([live.reload(), subDevices.reload()]);

  return (
    <>
      <RefreshView key={sn} onRefresh={reload}>
        <StateView of={live}>
          {(detail) => (
            <View style={styles.cards}>
              <Card contentStyle={layoutStyles.rows}>
                {!hasGroups && <ValueRows rows={shownLines(summaryLines(detail, sn))} />}
                <Text style={[styles.time, !hasGroups && styles.line]}>
                  {`${t('overView.LastUpdated')}\u00A0${serverTime(detail.updateTime, detail.meta.updateTimeUTC) || '--'}`}
                </Text>
              </Card>
              <DetailCards
                cards={hasGroups ? detail.details.map((group) => groupCard(detail, group)) : inverterCards(detail, sn)}
              />
              {hasSubDevices && <SubDevicesCard devices={subDevices} />}
            </View>
          )}
        </StateView>
      </RefreshView>
      <RemoteSettingsNotice {...remote} />
    </>
  );
}

const styles = myStyleSheet.create({
  cards: { gap: 16, padding: 16 },
  line: { borderTopWidth: 1, borderColor: ink.line },
  time: { paddingVertical: 12, fontSize: 12, lineHeight: 20, color: ink.weak, textAlign: 'center' },
});
