import dayjs from 'dayjs';
import { memo } from 'react';
import { View } from 'react-native';
import type { MessageRecord, MessageType } from '@/api/messageApi';
import { NoticeLines } from '@/components/cards/NoticeLines';
import { Card } from '@/components/kit/Card';
import { PressArea } from '@/components/kit/PressArea';
import { TickBox } from '@/components/kit/TickBox';
import { useI18nFormat } from '@/core/i18n/useI18nFormat';
import { serverTime } from '@/core/session/serverTime';
import { myStyleSheet } from '@/core/style/myStyleSheet';
import { ink } from '@/theme/ink';

interface MessageItemProps {
  item: MessageRecord;
  messageType: MessageType;
  /** Whether it is ticked; undefined while nothing can be. */
  isTicked?: boolean;
  onPress: (item: MessageRecord) => void;
}

/** One message in a list. */
export const MessageItem = memo(function MessageItem({ item, messageType, isTicked, onPress }: MessageItemProps) {
  const { t } = useI18nFormat();
  const { isRead, createDate, clientUTC, singleContent } = item;
  const { title, content, extraInfo } = singleContent ?? {};
  const isAlarm = messageType === 1;
  const isSystem = messageType === 2;

  return (
    <PressArea
      role={isTicked === undefined ? 'button' : 'checkbox'}
      aria-checked={isTicked}
      onPress={() => onPress(item)}
      style={styles.row}
    >
      {isTicked !== undefined && <TickBox isChecked={isTicked} />}
      <Card containerStyle={styles.card}>
        <NoticeLines
          level={extraInfo?.warnType}
          title={isAlarm ? content : title}
          sign={!isRead && <View role="img" aria-label={t('notice.unread')} style={styles.unread} />}
          text={isSystem ? content : undefined}
          rows={
            isSystem
              ? []
              : [
                  { label: t('overView.siteName'), value: extraInfo?.stationName, isWhole: true },
                  { label: 'SN', value: extraInfo?.deviceSN },
                ]
          }
          time={serverTime(createDate, isAlarm ? clientUTC : `UTC${dayjs().format('Z')}`)}
        />
      </Card>
    </PressArea>
  );
});

const styles = myStyleSheet.create({
  row: { flexDirection: 'row', alignItems: 'center', gap: 12, marginHorizontal: 16, marginBottom: 12 },
  card: { flex: 1 },
  unread: { width: 8, height: 8, borderRadius: 4, backgroundColor: ink.error },
});
