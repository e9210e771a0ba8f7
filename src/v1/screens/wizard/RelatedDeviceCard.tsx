import { Text, View } from 'react-native';
import { StatusChip } from '@/components/firmware/StatusChip';
import { Card } from '@/components/kit/Card';
import { PressArea } from '@/components/kit/PressArea';
import { TickBox } from '@/components/kit/TickBox';
import { useI18nFormat } from '@/core/i18n/useI18nFormat';
import type { RelatedDeviceV1 } from '@/core/navigation/params/v1/records';
import { myStyleSheet } from '@/core/style/myStyleSheet';
import { themeV1 } from '@/v1/brand/themeV1';
import { FormInput } from '@/v1/kit/FormInput';

interface RelatedDeviceCardProps {
  device: RelatedDeviceV1;
  isChosen: boolean;
  /** Nothing can be changed. */
  isLocked: boolean;
  toggle: () => void;
  rename: (name: string) => void;
}

/** A device that can be chosen and named, unless it is in a station already. */
export function RelatedDeviceCard({ device, isChosen, isLocked, toggle, rename }: RelatedDeviceCardProps) {
  const { t } = useI18nFormat();
  const { deviceSn, checkCode, deviceName, install } = device;
  const title = <Text style={styles.title}>{deviceSn}</Text>;
  return (
    <Card contentStyle={styles.card}>
      {install ? (
        <View style={styles.head}>
          {title}
          <StatusChip text={t('hasInstalled')} color={themeV1.statusColor1} />
        </View>
      ) : (
        <PressArea
          role="checkbox"
          aria-checked={isChosen}
          disabled={isLocked}
          shade="row"
          onPress={toggle}
          style={styles.head}
        >
          {title}
          <TickBox isChecked={isChosen} isRound />
        </PressArea>
      )}
      <Text style={styles.line}>{`${t('checkCode')}: ${checkCode || '--'}`}</Text>
      {install ? (
        <Text style={styles.line}>{`${t('deviceName')}: ${deviceName || '--'}`}</Text>
      ) : (
        <FormInput
          labelText={t('deviceName')}
          isRequired
          isOnCard
          value={deviceName}
          errMessage={deviceName ? '' : t('deviceNameNotEmpty')}
          disabled={isLocked}
          onChange={rename}
        />
      )}
    </Card>
  );
}

const styles = myStyleSheet.create({
  card: { gap: 8 },
  head: { minHeight: 28, flexDirection: 'row', alignItems: 'center', gap: 12 },
  title: { flex: 1, fontSize: themeV1.mFontSize, lineHeight: 20, fontWeight: 'bold', color: themeV1.fontPrimary },
  line: { fontSize: 13, lineHeight: 18, color: themeV1.fontSecondary },
});
