import { Text, View } from 'react-native';
import { checkedParts } from '@/components/checks/checkedParts';
import { MeterCheckView } from '@/components/checks/MeterCheckView';
import { DeviceLine } from '@/components/devices/DeviceLine';
import { CustomIcon } from '@/components/icons/CustomIcon';
import { Empty } from '@/components/kit/Empty';
import { useI18nFormat } from '@/core/i18n/useI18nFormat';
import { usePageParams } from '@/core/navigation/usePageParams';
import { myStyleSheet } from '@/core/style/myStyleSheet';
import { ink } from '@/theme/ink';
import { useMeterCheckV1 } from './useMeterCheckV1';

const states = {
  normal: { text: 'normal', color: ink.good },
  abnormal: { text: 'abnormal', color: ink.error },
  offline: { text: 'outline', color: ink.weak },
  other: { text: undefined, color: ink.weak },
} as const;

/** The check of an inverter's meter on one page, with the state of all that takes part in it. */
export default function MeterInspection() {
  const { deviceSn } = usePageParams('/pages/controller/meterInspection').deviceInfo;
  return deviceSn ? <Inspection key={deviceSn} sn={deviceSn} /> : <Empty />;
}

function Inspection({ sn }: { sn: string }) {
  const { t } = useI18nFormat();
  const { check, maySend } = useMeterCheckV1(sn);
  return (
    <MeterCheckView check={check} maySend={maySend} isRepeatable>
      <DeviceLine sn={sn} style={{ textAlign: 'center' }} />
      <View style={styles.parts}>
        {checkedParts.map(({ part, icon, title }) => {
          const { text, color } = states[check.parts?.[part] ?? 'other'];
          return (
            <View key={part} accessible aria-label={`${t(title)}: ${text ? t(text) : '--'}`} style={styles.part}>
              <CustomIcon name={icon} size={40} color={color} />
              <Text style={styles.state}>{text ? t(text) : '--'}</Text>
            </View>
          );
        })}
      </View>
    </MeterCheckView>
  );
}

const styles = myStyleSheet.create({
  parts: { flexDirection: 'row', marginBottom: 20 },
  part: { flex: 1, alignItems: 'center', gap: 4 },
  state: { fontSize: 14, lineHeight: 20, color: ink.normal },
});
