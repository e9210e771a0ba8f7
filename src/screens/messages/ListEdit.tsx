import { View } from 'react-native';
import { useSafeAreaInsets } from 'react-native-safe-area-context';
import { doDelete, type MessageRecord, read } from '@/api/messageApi';
import { Button } from '@/components/kit/Button';
import { LoadingOverlay } from '@/components/kit/LoadingOverlay';
import { CheckAll } from '@/components/tree/CheckAll';
import { useSubmit } from '@/core/fetch/useSubmit';
import { useI18nFormat } from '@/core/i18n/useI18nFormat';
import { myStyleSheet } from '@/core/style/myStyleSheet';
import { showToast } from '@/core/toast/Toast';
import { ink } from '@/theme/ink';

interface ListEditProps {
  messages: readonly MessageRecord[];
  /** The `_id`s of those that are ticked. */
  selectList: readonly string[];
  onSelect: (ids: string[]) => void;
  /** The ticked ones have been read or deleted. */
  onChange: () => void;
}

/** The bar below a list that is being edited: what can be done with the ticked messages. */
export function ListEdit({ messages, selectList, onSelect, onChange }: ListEditProps) {
  const { t } = useI18nFormat();
  const { bottom } = useSafeAreaInsets();
  const [isBusy, run] = useSubmit();
  const disabled = selectList.length === 0;

  const markRead = () =>
    run(async () => {
      await read([...selectList]);
      onChange();
    });
  const remove = () =>
    run(async () => {
      await doDelete([...selectList]);
      showToast(t('base.deleteSuccess'));
      onChange();
    });

  return (
    <View style={[styles.bar, { paddingBottom: 16 + bottom }]}>
      <CheckAll nodes={messages.map(({ _id }) => ({ value: _id, text: '' }))} chosen={selectList} onChange={onSelect} />
      <View style={styles.buttons}>
        <Button title={t('notice.read')} disabled={disabled} containerStyle={styles.button} onPress={markRead} />
        <Button title={t('delete')} isBorder disabled={disabled} containerStyle={styles.button} onPress={remove} />
      </View>
      <LoadingOverlay visible={isBusy} />
    </View>
  );
}

const styles = myStyleSheet.create({
  bar: {
    gap: 12,
    paddingTop: 12,
    paddingHorizontal: 16,
    borderTopLeftRadius: 16,
    borderTopRightRadius: 16,
    backgroundColor: ink.paper,
  },
  buttons: { flexDirection: 'row', gap: 16 },
  button: { flex: 1 },
});
