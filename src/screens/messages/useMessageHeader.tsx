import { useNavigation } from '@react-navigation/native';
import { useEffectEvent, useLayoutEffect } from 'react';
import { Text, View } from 'react-native';
import { type MessageType, readAll } from '@/api/messageApi';
import { HeaderButton } from '@/components/header/HeaderButton';
import { useHeader } from '@/components/header/useHeader';
import { CustomIcon } from '@/components/icons/CustomIcon';
import { TouchWithRoleControl } from '@/components/role/TouchWithRoleControl';
import { useSubmit } from '@/core/fetch/useSubmit';
import { useI18nFormat } from '@/core/i18n/useI18nFormat';
import { myStyleSheet } from '@/core/style/myStyleSheet';
import { ink } from '@/theme/ink';

const titles = { 1: 'notice.alarmMessage', 2: 'notice.systemMessage', 3: 'notice.setviceMessage' } as const;

interface MessageHeader {
  messageType: MessageType;
  isEditing: boolean;
  /** Begins or ends editing; missing while there is nothing to edit. */
  onEdit?: () => void;
  onAllRead: () => unknown;
}

/** The header of a message list: what is in it, a way to mark all as read, and one to edit it. */
export function useMessageHeader({ messageType, isEditing, onEdit, onAllRead }: MessageHeader): void {
  const { t } = useI18nFormat();
  const navigation = useNavigation();
  const [, run] = useSubmit();

  const markAll = useEffectEvent(() => {
    void run(async () => {
      await readAll({ messageType });
      onAllRead();
    });
  });
  useHeader({
    title: t(titles[messageType]),
    right: !!onEdit && (
      <HeaderButton
        action="notice_settingbar"
        icon="icon_app_edit-primary_18"
        label={t(isEditing ? 'base.cancelTxt' : 'orgDetail.editBtnName')}
        onPress={onEdit}
      >
        {isEditing ? <Text style={styles.cancel}>{t('base.cancelTxt')}</Text> : undefined}
      </HeaderButton>
    ),
  });
  useLayoutEffect(() => {
    navigation.setOptions({
      headerTitle: () =>
        !isEditing && (
          <View style={styles.head}>
            <Text role="heading" numberOfLines={1} allowFontScaling={false} style={styles.title}>
              {t(titles[messageType])}
            </Text>
            <TouchWithRoleControl
              action="notice_allread"
              aria-label={t('notice.readAll')}
              shade="header"
              onPress={markAll}
              style={styles.mark}
            >
              <View style={styles.disc}>
                <CustomIcon name="icon_app_allread_22" size={18} color={ink.paper} />
              </View>
            </TouchWithRoleControl>
          </View>
        ),
    });
  }, [navigation, messageType, isEditing, t]);
}

const styles = myStyleSheet.create({
  head: { flexDirection: 'row', alignItems: 'center', gap: 4 },
  title: { flexShrink: 1, fontSize: 18, fontWeight: '500', color: ink.paper },
  mark: { width: 44, height: 44, alignItems: 'center', justifyContent: 'center' },
  disc: { padding: 4, borderRadius: 13, backgroundColor: `${ink.paper}40` },
  cancel: { fontSize: 14, color: ink.paper },
});
