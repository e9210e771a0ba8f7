import { Text, useWindowDimensions, View } from 'react-native';
import { Card } from '@/components/kit/Card';
import { PressArea } from '@/components/kit/PressArea';
import { NextArrow } from '@/components/kit/rowParts';
import { Switch } from '@/components/kit/Switch';
import { useIsLargeText } from '@/components/kit/useIsLargeText';
import { useI18nFormat } from '@/core/i18n/useI18nFormat';
import { myStyleSheet } from '@/core/style/myStyleSheet';
import { ink } from '@/theme/ink';
import { ChargeModeIcon } from './ChargeModeIcon';
import { modeText } from './chargeStatus';

interface ChargerTimeGroupCardProps {
  startTime: string;
  endTime: string;
  runMode: number;
  /** None while it cannot be changed. */
  onPress?: () => void;
  /** The switch that turns the group on and off, where there is one. */
  toggle?: { isOn: boolean; isDisabled: boolean; label: string; onChange: () => void };
}

/** When a charger charges by itself, and how. */
export function ChargerTimeGroupCard({ startTime, endTime, runMode, onPress, toggle }: ChargerTimeGroupCardProps) {
  const { t } = useI18nFormat();
  const { width } = useWindowDimensions();
  const isNarrow = useIsLargeText() || width < 350;
  const caption = modeText[runMode];
  const texts = (
    <View style={[styles.texts, isNarrow && styles.wrapped]}>
      <View style={[styles.mode, isNarrow && styles.ownLine]}>
        <Text style={styles.caption}>{t('chanrgingMode')}</Text>
        <View style={styles.modeName}>
          <ChargeModeIcon mode={runMode} size={16} />
          <Text style={[styles.value, styles.name]}>{caption ? t(caption) : '--'}</Text>
        </View>
      </View>
      <View style={styles.time}>
        <Text style={styles.caption}>{t('starttime')}</Text>
        <Text style={styles.value}>{startTime || '--'}</Text>
      </View>
      <View style={styles.time}>
        <Text style={styles.caption}>{t('endtime')}</Text>
        <Text style={styles.value}>{endTime || '--'}</Text>
      </View>
    </View>
  );
  return (
    <Card contentStyle={styles.card}>
      {onPress ? (
        <PressArea shade="row" onPress={onPress} style={styles.press}>
          {texts}
          {!toggle && <NextArrow />}
        </PressArea>
      ) : (
        texts
      )}
      {toggle && (
        <Switch
          value={toggle.isOn}
          disabled={toggle.isDisabled}
          aria-label={toggle.label}
          onSwitchChange={toggle.onChange}
        />
      )}
    </Card>
  );
}

const styles = myStyleSheet.create({
  card: { flexDirection: 'row', alignItems: 'center', gap: 8, paddingVertical: 0 },
  press: { flex: 1, flexDirection: 'row', alignItems: 'center', gap: 8 },
  texts: { flex: 1, flexDirection: 'row', alignItems: 'center', gap: 8, minHeight: 72, paddingVertical: 12 },
  wrapped: { flexWrap: 'wrap' },
  mode: { flex: 2, gap: 4 },
  ownLine: { flexBasis: '100%' },
  modeName: { flexDirection: 'row', alignItems: 'center', gap: 6 },
  name: { flexShrink: 1 },
  time: { flex: 1, gap: 4 },
  caption: { fontSize: 12, lineHeight: 16, color: ink.hint },
  value: { fontSize: 14, lineHeight: 20, fontVariant: ['tabular-nums'], color: ink.strong },
});
