import { Text } from 'react-native';
import { CustomIcon } from '@/components/icons/CustomIcon';
import { PressArea } from '@/components/kit/PressArea';
import { useI18nFormat } from '@/core/i18n/useI18nFormat';
import { navigate } from '@/core/navigation/rootNavigation';
import { myStyleSheet } from '@/core/style/myStyleSheet';
import { ink } from '@/theme/ink';

/** How many alarms a charger has, and the way to them. */
export function AlarmBadge({ sn, count }: { sn: string; count: number }) {
  const { t } = useI18nFormat();
  return (
    <PressArea shade="row" onPress={() => navigate('/charging/warn', { sn })} style={styles.badge}>
      <CustomIcon name="icon_app_alarmtype_error_20" size={20} color={ink.error} />
      <Text style={styles.text}>{`${count} ${t('warn.title')}`}</Text>
      <CustomIcon name="icon_app_arrow-right_16" size={16} color={ink.weak} />
    </PressArea>
  );
}

const styles = myStyleSheet.create({
  badge: {
    flexDirection: 'row',
    alignItems: 'center',
    alignSelf: 'stretch',
    gap: 8,
    minHeight: 44,
    marginVertical: -8,
  },
  text: { flex: 1, fontSize: 14, lineHeight: 20, color: ink.strong },
});
