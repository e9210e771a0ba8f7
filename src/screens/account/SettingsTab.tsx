import { Text, View } from 'react-native';
import { UserRole } from '@/api/apiConstants';
import { getUserDetail } from '@/api/thunks/userThunks';
import { CustomIcon, type CustomIconName } from '@/components/icons/CustomIcon';
import { Card } from '@/components/kit/Card';
import { layoutStyles } from '@/components/kit/layoutStyles';
import { RefreshView } from '@/components/kit/RefreshView';
import { NextArrow } from '@/components/kit/rowParts';
import { TouchRow } from '@/components/kit/TouchRow';
import { useFetched } from '@/core/fetch/useFetched';
import { useI18nFormat } from '@/core/i18n/useI18nFormat';
import { navigate } from '@/core/navigation/rootNavigation';
import { store, useStore } from '@/core/store/store';
import { myStyleSheet } from '@/core/style/myStyleSheet';
import { has } from '@/theme/has';
import { ink } from '@/theme/ink';
import { Avatar } from './profile/Avatar';
import { shownUserName } from './profile/shownUserName';
import { settingShortcuts } from './settingShortcuts';

/** The last tab of both homes: who is logged in, and the ways on from there. */
export default function SettingsTab() {
  const { t } = useI18nFormat();
  const user = useStore(({ app }) => app.appUserInfo);
  const shortcuts = settingShortcuts(user.roleType);
  useFetched('user', () => store.dispatch(getUserDetail()));

  return (
    <RefreshView hasPullRefresh={false}>
      <Card
        containerStyle={layoutStyles.container}
        contentStyle={styles.profile}
        aria-label={t('setting.accountSetting')}
        onPress={() => navigate('/setting/mine')}
      >
        <Avatar signSize={50} />
        <View style={styles.names}>
          <Text numberOfLines={2} style={styles.name}>
            {shownUserName(user)}
          </Text>
          <Text numberOfLines={2} style={styles.account}>
            {user.account}
          </Text>
        </View>
        <NextArrow />
      </Card>
      <Card containerStyle={layoutStyles.container} contentStyle={layoutStyles.content}>
        {shortcuts.map(({ title, icon, route, params }, index) => (
          <TouchRow
            key={route}
            title={t(title)}
            Icon={<RowIcon name={icon} />}
            borderBottom={index < shortcuts.length - 1}
            onPress={() => navigate(route, params)}
          />
        ))}
      </Card>
      {has('partnerTopic') && user.roleType === UserRole.owner && (
        <Card containerStyle={layoutStyles.container} contentStyle={layoutStyles.content}>
          <TouchRow
            title={t('clever.title')}
            Icon={<RowIcon name="icon_app_communication_24" />}
            borderBottom
            onPress={() => navigate('rareziVE')}
          />
        </Card>
      )}
    </RefreshView>
  );
}

const RowIcon = ({ name }: { name: CustomIconName }) => (
  <CustomIcon name={name} size={22} color={ink.normal} style={styles.icon} />
);

const styles = myStyleSheet.create({
  profile: { flexDirection: 'row', alignItems: 'center', minHeight: 86 },
  names: { flex: 1, marginHorizontal: 12 },
  name: { fontSize: 18, lineHeight: 26, fontWeight: 'bold', color: ink.strong },
  account: { fontSize: 12, lineHeight: 18, color: ink.normal },
  icon: { marginRight: 8 },
});
