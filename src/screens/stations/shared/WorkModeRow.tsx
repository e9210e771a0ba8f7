import { Text } from 'react-native';
import { CustomIcon } from '@/components/icons/CustomIcon';
import { PressArea } from '@/components/kit/PressArea';
import { NextArrow } from '@/components/kit/rowParts';
import { useI18nFormat } from '@/core/i18n/useI18nFormat';
import { myStyleSheet } from '@/core/style/myStyleSheet';
import appTheme from '@/theme/appTheme';
import { ink } from '@/theme/ink';

interface WorkModeRowProps {
  isStrategy: boolean;
  /** It is not known yet whether the row belongs here. */
  isWaiting?: boolean;
  onPress: () => void;
}

/** Leads to the work mode of a station's inverter, or to the strategy that sets it. */
export function WorkModeRow({ isStrategy, isWaiting = false, onPress }: WorkModeRowProps) {
  const { t } = useI18nFormat();
  return (
    <PressArea
      disabled={isWaiting}
      onPress={onPress}
      style={[styles.row, isStrategy && styles.strategy, isWaiting && styles.waiting]}
    >
      <CustomIcon name="icon_app_workmode_24" size={24} color={appTheme.buttonColor} />
      <Text style={[styles.text, isStrategy && styles.strategyText]}>
        {t(isStrategy ? 'station.systemStrategy' : 'inverter.workMode')}
      </Text>
      <NextArrow />
    </PressArea>
  );
}

const styles = myStyleSheet.create({
  row: { flexDirection: 'row', alignItems: 'center', gap: 10, minHeight: 24 },
  strategy: { marginHorizontal: 16, paddingVertical: 16, borderTopWidth: 1, borderTopColor: ink.line },
  waiting: { opacity: 0.4 },
  text: { flex: 1, fontSize: 14, lineHeight: 20, color: ink.strong },
  strategyText: { color: appTheme.buttonColor },
});
