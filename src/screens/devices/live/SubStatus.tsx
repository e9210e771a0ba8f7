import { Text, View } from 'react-native';
import type { DeviceDetailEntry } from '@/api/deviceApi';
import { CustomIcon } from '@/components/icons/CustomIcon';
import { Badge } from '@/components/kit/Badge';
import { useI18nFormat } from '@/core/i18n/useI18nFormat';
import { navigate } from '@/core/navigation/rootNavigation';
import { myStyleSheet } from '@/core/style/myStyleSheet';
import appTheme from '@/theme/appTheme';
import { ink } from '@/theme/ink';

/** The name of a state, and the way to the page that has room for all of it and its explanation. */
export function SubStatusLabel({ entry }: { entry: DeviceDetailEntry }) {
  const { t } = useI18nFormat();
  return (
    <View style={styles.line}>
      <Text style={styles.label}>{entry.label}</Text>
      {!!entry.value && (
        <CustomIcon
          name="icon_app_info_18"
          size={18}
          color={appTheme.infoIconColor}
          aria-label={`${t('base.tip')}: ${entry.value}`}
          onPress={() => navigate('/device/subStatus', { ...entry })}
        />
      )}
    </View>
  );
}

export const SubStatusValue = ({ tag, text }: { tag?: string; text: string }) => (
  <View style={styles.line}>
    {!!tag && <Badge text={tag} />}
    <Text numberOfLines={1} style={styles.value}>
      {text}
    </Text>
  </View>
);

const styles = myStyleSheet.create({
  line: { flexDirection: 'row', alignItems: 'center', gap: 6 },
  label: { flexShrink: 1, minWidth: 0, fontSize: 14, lineHeight: 20, color: ink.normal },
  value: { flexShrink: 1, minWidth: 0, fontSize: 14, lineHeight: 20, textAlign: 'right', color: ink.strong },
});
