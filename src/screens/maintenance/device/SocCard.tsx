import { Text, View } from 'react-native';
import type { SocCalibration } from '@/api/deviceOpsApi';
import { MessagePressable } from '@/components/forms/MessagePressable';
import { CustomIcon } from '@/components/icons/CustomIcon';
import { OdmIcon } from '@/components/icons/OdmIcon';
import { Card } from '@/components/kit/Card';
import { PressArea } from '@/components/kit/PressArea';
import { NextArrow } from '@/components/kit/rowParts';
import type { Fetched } from '@/core/fetch/useFetched';
import { useI18nFormat } from '@/core/i18n/useI18nFormat';
import { navigate } from '@/core/navigation/rootNavigation';
import { serverTime } from '@/core/session/serverTime';
import { myStyleSheet } from '@/core/style/myStyleSheet';
import appTheme from '@/theme/appTheme';
import { ink } from '@/theme/ink';
import { socTypeList } from './socTypeList';

interface SocCardProps {
  sn: string;
  schedule: Fetched<SocCalibration | null>;
}

/** How often the state of charge is calibrated, and when that was last. */
export function SocCard({ sn, schedule }: SocCardProps) {
  const { t } = useI18nFormat();
  const { option, recentRunTime, initTime, stationUTC } = schedule.value ?? {};
  const known = socTypeList.find(({ value }) => value === option);
  const label = known ? t(known.text) : option || schedule.state === 'problem' ? '--' : '';
  const title = t('device.socReset');
  const lastTime = serverTime(recentRunTime || initTime, stationUTC);

  return (
    <Card contentStyle={styles.card}>
      <View style={styles.row}>
        {/* Beneath the texts, since no button may lie within another. */}
        <PressArea
          aria-label={[title, label].filter(Boolean).join(': ')}
          shade="row"
          onPress={() => navigate('/screens/paramsController/socAdjustment', { sn, option })}
          style={myStyleSheet.absoluteFillObject}
        />
        <View aria-hidden style={[styles.part, styles.still]}>
          <OdmIcon name="icon_app_soc-calibration_24" size={20} style={styles.icon} />
          <Text style={styles.title}>{title}</Text>
        </View>
        <MessagePressable
          aria-label={`${t('base.tip')}: ${title}`}
          hitSlop={13}
          title={t('base.tip')}
          message={t('devie.socResetTip')}
          hideConfirm
          cancelText={t('message.close')}
        >
          <CustomIcon name="icon_app_info_18" size={18} color={appTheme.infoIconColor} />
        </MessagePressable>
        <View aria-hidden style={[styles.part, styles.end, styles.still]}>
          <Text style={styles.value}>{label}</Text>
          <NextArrow />
        </View>
      </View>
      <View style={[styles.row, styles.second]}>
        <Text style={styles.small}>{t('soc.lastCalibrationTime')}</Text>
        <Text style={styles.small}>{lastTime || (schedule.state === 'loading' ? '' : '--')}</Text>
      </View>
    </Card>
  );
}

const styles = myStyleSheet.create({
  card: { paddingVertical: 0 },
  row: { flexDirection: 'row', alignItems: 'center', gap: 6, minHeight: 52 },
  part: { flexShrink: 1, flexDirection: 'row', alignItems: 'center' },
  still: { pointerEvents: 'none' },
  end: { flexGrow: 1, justifyContent: 'flex-end' },
  icon: { marginRight: 12 },
  title: { flexShrink: 1, fontSize: 14, lineHeight: 20, color: ink.strong },
  value: { flexShrink: 1, fontSize: 14, lineHeight: 20, textAlign: 'right', color: ink.strong },
  second: {
    flexWrap: 'wrap',
    justifyContent: 'space-between',
    columnGap: 12,
    rowGap: 0,
    alignContent: 'center',
    paddingVertical: 8,
    borderTopWidth: 1,
    borderColor: ink.line,
  },
  small: { fontSize: 12, lineHeight: 18, color: ink.normal },
});
