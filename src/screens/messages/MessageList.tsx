import { useCallback, useState } from 'react';
import { View } from 'react-native';
import { type MessageRecord, queryMessagelist, readOpened } from '@/api/messageApi';
import type { FilterRecord } from '@/components/filters/filterRecord';
import { SearchFilter } from '@/components/filters/SearchFilter';
import { SelectAll } from '@/components/kit/SelectAll';
import { PagedView } from '@/components/state/PagedView';
import { usePagedList } from '@/core/fetch/usePagedList';
import { navigate } from '@/core/navigation/rootNavigation';
import { usePageParams } from '@/core/navigation/usePageParams';
import { myStyleSheet } from '@/core/style/myStyleSheet';
import appTheme from '@/theme/appTheme';
import { ExportFinished } from './ExportFinished';
import { ListEdit } from './ListEdit';
import { MessageItem } from './MessageItem';
import { useMessageHeader } from './useMessageHeader';

/** The messages of one kind. */
export default function MessageList() {
  const { messageType = 1 } = usePageParams('message/list');
  const [filter, setFilter] = useState<FilterRecord>({});
  const { search: nameSearch = '' } = filter;
  const [opened, setOpened] = useState<MessageRecord>();
  /** The `_id`s of the ticked messages while the list is being edited. */
  const [selection, setSelection] = useState<string[]>();

  const list = usePagedList(
    `${messageType} ${nameSearch}`,
    async (pageNo) => {
      const { content, totalPageCount } = await queryMessagelist({ messageType, pageNo, pageSize: 20, nameSearch });
      return { rows: content, isLast: pageNo >= totalPageCount };
    },
    ({ _id }) => _id,
  );
  const { value: messages = [], state, reload, change } = list;
  const refresh = useCallback(() => {
    setSelection((ids) => ids && []);
    return reload();
  }, [reload]);

  // With the last message the bar and the way out of editing would stay behind.
  if (selection && state === 'empty') setSelection(undefined);

  useMessageHeader({
    messageType,
    isEditing: !!selection,
    onEdit: messages.length > 0 ? () => setSelection(selection ? undefined : []) : undefined,
    onAllRead: refresh,
  });

  const open = useCallback(
    (message: MessageRecord) => {
      if (messageType === 1) navigate('distributor/warn/detail', { id: message.singleContent?.extraInfo?.warnId });
      else setOpened(message);
      if (!message.isRead)
        readOpened(message._id).then(
          () => change(message._id, { isRead: true }),
          () => {},
        );
    },
    [messageType, change],
  );
  const tick = useCallback(
    ({ _id }: MessageRecord) =>
      setSelection((ids = []) => (ids.includes(_id) ? ids.filter((id) => id !== _id) : [...ids, _id])),
    [],
  );
  const close = () => setOpened(undefined);

  return (
    <View style={styles.page}>
      {!selection && (
        <View style={styles.search}>
          <SearchFilter hideFilter showClear value={filter} onChange={setFilter} />
        </View>
      )}
      <PagedView
        of={{ ...list, reload: refresh }}
        renderItem={({ item }) => (
          <MessageItem
            item={item}
            messageType={messageType}
            isTicked={selection?.includes(item._id)}
            onPress={selection ? tick : open}
          />
        )}
        contentContainerStyle={styles.list}
      />
      {selection && <ListEdit messages={messages} selectList={selection} onSelect={setSelection} onChange={refresh} />}
      <SelectAll showDetailDilog={messageType === 2 && !!opened} {...opened?.singleContent} onBackdropPress={close} />
      <ExportFinished message={messageType === 3 ? opened : undefined} onClose={close} />
    </View>
  );
}

const styles = myStyleSheet.create({
  page: { flex: 1 },
  search: { backgroundColor: appTheme.whiteColor },
  list: { paddingTop: 12 },
});
