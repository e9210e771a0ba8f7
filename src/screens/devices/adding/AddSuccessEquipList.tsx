import { View } from 'react-native';
import { BodyWithFooter } from '@/components/forms/BodyWithFooter';
import { Button } from '@/components/kit/Button';
import { Card } from '@/components/kit/Card';
import { layoutStyles } from '@/components/kit/layoutStyles';
import { useSafeBottomHeight } from '@/components/kit/useSafeBottomHeight';
import { useI18nFormat } from '@/core/i18n/useI18nFormat';
import { usePageParams } from '@/core/navigation/usePageParams';
import { myStyleSheet } from '@/core/style/myStyleSheet';
import { showToast } from '@/core/toast/Toast';
import { charsAt } from '@/device/identity/charsAt';
import { ink } from '@/theme/ink';
import { PendingRow } from './PendingRow';
import { useAddDevices } from './useAddDevices';
import { usePendingDevices } from './usePendingDevices';

/** The typed device and what was found beside it: the user ticks those that join the station. */
export default function AddSuccessEquipList() {
  const { t } = useI18nFormat();
  const bottomHeight = useSafeBottomHeight();
  const { deviceList, ...station } = usePageParams('/station/device/addList');
  const { devices, toggle, rename } = usePendingDevices(deviceList);
  const [isBusy, add] = useAddDevices(station);

  const finish = () => {
    const chosen = devices.filter(({ checked }) => checked);
    const meter = devices.find(({ sn = '', meterType }) => charsAt(sn, 3, 13) === 'M1' && !meterType);
    if (!chosen.length) showToast(t('login.selectDevice'));
    else if (meter) void rename(meter);
    else add(chosen.map((device) => ({ ...device, type: null })));
  };

  return (
    <BodyWithFooter
      footer={
        <Button
          title={t('base.finish')}
          loading={isBusy}
          onPress={finish}
          containerStyle={{ marginHorizontal: 16, marginBottom: bottomHeight }}
        />
      }
    >
      <Card containerStyle={layoutStyles.root} contentStyle={styles.content}>
        {devices.map((device, place) => (
          // biome-ignore lint/suspicious/noArrayIndexKey: a device that was found may lack a serial number
          <View key={place} style={place > 0 && styles.line}>
            <PendingRow
              device={device}
              isLocked={isBusy}
              onToggle={() => toggle(device)}
              onRename={() => void rename(device)}
            />
          </View>
        ))}
      </Card>
    </BodyWithFooter>
  );
}

const styles = myStyleSheet.create({
  content: { paddingVertical: 0 },
  line: { borderTopWidth: 1, borderTopColor: ink.field },
});
