import { useEffect, useState } from 'react';
import { Text, View } from 'react-native';
import { getMessageData, postNoMindMessage } from '@/api/thunks/noticeThunks';
import { useHeader } from '@/components/header/useHeader';
import { CustomIcon } from '@/components/icons/CustomIcon';
import { Card } from '@/components/kit/Card';
import { PressArea } from '@/components/kit/PressArea';
import { SelectAll } from '@/components/kit/SelectAll';
import { TouchText } from '@/components/kit/TouchText';
import { quietly } from '@/core/fetch/quietly';
import { useI18nFormat } from '@/core/i18n/useI18nFormat';
import { navigate } from '@/core/navigation/rootNavigation';
import { type UnreadSummary, updateCurrectColse } from '@/core/store/slices/noticeSlice';
import { useStore, useStoreDispatch } from '@/core/store/store';
import { myStyleSheet } from '@/core/style/myStyleSheet';
import { showToast } from '@/core/toast/Toast';
import { has } from '@/theme/has';
import { ink } from '@/theme/ink';

const PAUSE = 300_000;

/** Keeps the count of unread messages, in the page's header, and shows the latest one over the page. */
export function MessageBell({ noIcon = false }: { noIcon?: boolean }) {
  const { t } = useI18nFormat();
  const dispatch = useStoreDispatch();
  const isDemo = useStore(({ app }) => app.appUserInfo.roleType === 'DEMO');
  const { unReadMessage, currectColse } = useStore(({ notice }) => notice);
  const [opened, setOpened] = useState<UnreadSummary['lastUserMessage']>();

  // Also while another page is in front: whoever moves about would never hear of a message.
  useEffect(() => {
    const count = () => void dispatch(getMessageData());
    count();
    const timer = setInterval(() => quietly(count), PAUSE);
    return () => clearInterval(timer);
  }, [dispatch]);

  const hasUnread = !isDemo && (unReadMessage?.allCount ?? 0) > 0;
  useHeader({ right: noIcon ? undefined : <BellIcon hasUnread={hasUnread} isDemo={isDemo} /> });

  const message = unReadMessage?.lastUserMessage;
  const isShown = message && !isDemo && !currectColse.includes(message._id);

  return (
    <>
      {isShown && (
        <View style={styles.layer}>
          <Card contentStyle={styles.banner} shadowProps={shadow}>
            <PressArea onPress={() => setOpened(message)} style={styles.message}>
              <Text style={styles.title}>{message.singleContent?.title}</Text>
              <Text numberOfLines={2} style={styles.content}>
                {message.singleContent?.content}
              </Text>
            </PressArea>
            {/* Not within the press area: screen readers take that as one piece. */}
            <CustomIcon
              name="icon_app_close_16"
              size={18}
              color={ink.dismiss}
              aria-label={t('message.close')}
              onPress={() => dispatch(updateCurrectColse([...currectColse, message._id]))}
              style={styles.close}
            />
            <View style={styles.foot}>
              <TouchText
                text={t('notice.noMind')}
                color={ink.offer}
                textStyle={styles.link}
                onPress={() => dispatch(postNoMindMessage(message._id))}
              />
            </View>
          </Card>
        </View>
      )}
      <SelectAll
        showDetailDilog={!!opened}
        {...opened?.singleContent}
        onBackdropPress={() => {
          if (opened) void dispatch(postNoMindMessage(opened._id));
          setOpened(undefined);
        }}
      />
    </>
  );
}

function BellIcon({ hasUnread, isDemo }: { hasUnread: boolean; isDemo: boolean }) {
  const { t } = useI18nFormat();
  return (
    <PressArea
      aria-label={t('manage.notice')}
      shade="header"
      onPress={() => (isDemo ? showToast(t('permission.disable')) : navigate('message/center'))}
      style={styles.bell}
    >
      <CustomIcon name="icon_app_messagecenter_24" size={20} color={ink.paper} />
      {hasUnread && <View testID="unread" style={styles.dot} />}
    </PressArea>
  );
}

const shadow = { distance: 16, startColor: `${ink.black}1F` };

const styles = myStyleSheet.create({
  layer: { position: 'absolute', bottom: 32, left: 32, right: 32, zIndex: 20 },
  banner: { padding: 0 },
  /** The whole card, with room at its foot. */
  message: { padding: 16, paddingBottom: 44 },
  title: { marginRight: 34, fontSize: 14, lineHeight: 22, color: ink.strong },
  content: { marginTop: 4, fontSize: 12, lineHeight: 18, color: ink.normal },
  close: { position: 'absolute', top: 18, right: 16 },
  foot: { position: 'absolute', right: 16, bottom: 16 },
  link: { fontSize: 12, lineHeight: 20 },
  bell: { height: '100%', minHeight: 44, justifyContent: 'center', paddingHorizontal: 16 },
  dot: {
    position: 'absolute',
    alignSelf: 'flex-end',
    top: '50%',
    right: 13,
    width: 8,
    height: 8,
    marginTop: -12,
    borderRadius: 4,
    backgroundColor: has('redHeader') ? ink.paper : ink.error,
  },
});
