import { Text } from 'react-native';
import { getMessageData } from '@/api/thunks/noticeThunks';
import { HeaderButton } from '@/components/header/HeaderButton';
import { useHeader } from '@/components/header/useHeader';
import { CustomIcon, type CustomIconName } from '@/components/icons/CustomIcon';
import { Card } from '@/components/kit/Card';
import { layoutStyles } from '@/components/kit/layoutStyles';
import { RefreshView } from '@/components/kit/RefreshView';
import { TouchRow } from '@/components/kit/TouchRow';
import { useSafeBottomHeight } from '@/components/kit/useSafeBottomHeight';
import { useFetched } from '@/core/fetch/useFetched';
import { useI18nFormat } from '@/core/i18n/useI18nFormat';
import { navigate } from '@/core/navigation/rootNavigation';
import { useStore, useStoreDispatch } from '@/core/store/store';
import { myStyleSheet } from '@/core/style/myStyleSheet';
import appTheme from '@/theme/appTheme';
import { ink } from '@/theme/ink';

/** The ways to the messages of each kind, with how many are unread, and to how alarms are pushed. */
export default function MessageCenter() {
  const { t } = useI18nFormat();
  const dispatch = useStoreDispatch();
  const { alarmCount = 0, systemCount = 0 } = useStore(({ notice }) => notice.unReadMessage) ?? {};
  const paddingBottom = useSafeBottomHeight();

  const counting = useFetched('unread messages', () => dispatch(getMessageData()));

  useHeader({
    right: (
      <HeaderButton
        action="notice_setting"
        icon="icon_app_messagecenter-setting_24"
        label={t('notice.setting')}
        onPress={() => navigate('message/setting')}
      />
    ),
  });

  return (
    <>
      <RefreshView onRefresh={counting.reload}>
        <Card containerStyle={layoutStyles.container} contentStyle={layoutStyles.content}>
          <TouchRow
            title={t('notice.alarmMessage')}
            Icon={<KindIcon name="icon_pc_MessageCenter-fault_40" color={ink.error} />}
            number={alarmCount}
            onPress={() => navigate('message/list', { messageType: 1 })}
          />
        </Card>
        <Card containerStyle={layoutStyles.container} contentStyle={layoutStyles.content}>
          <TouchRow
            title={t('notice.systemMessage')}
            Icon={<KindIcon name="icon_app_MessageCenter-system_44" color={appTheme.buttonColor} />}
            number={systemCount}
            onPress={() => navigate('message/list', { messageType: 2 })}
          />
        </Card>
      </RefreshView>
      <Text style={[styles.note, { paddingBottom }]}>{t('notice.onlysix')}</Text>
    </>
  );
}

const KindIcon = ({ name, color }: { name: CustomIconName; color: string }) => (
  <CustomIcon name={name} size={32} color={color} style={styles.icon} />
);

const styles = myStyleSheet.create({
  icon: { marginRight: 12 },
  note: { paddingHorizontal: 16, fontSize: 12, lineHeight: 18, color: ink.hint, textAlign: 'center' },
});
