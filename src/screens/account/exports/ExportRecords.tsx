import { useMemo, useState } from 'react';
import { View } from 'react-native';
import { deleteDownload, downloadRetry, type ExportRecord } from '@/api/exportRecordApi';
import type { FilterRecord } from '@/components/filters/filterRecord';
import { SearchFilter } from '@/components/filters/SearchFilter';
import ConfirmModal from '@/components/kit/dialogs/ConfirmModal';
import Empty from '@/components/kit/Empty';
import ListView from '@/components/kit/ListView';
import { useI18nFormat } from '@/core/i18n/useI18nFormat';
import { myStyleSheet } from '@/core/style/myStyleSheet';
import { showToast } from '@/core/toast/Toast';
import { open } from '@/platform/links';
import { createLog } from '@/platform/log';
import appTheme from '@/theme/appTheme';
import { ExportRecordCard } from './ExportRecordCard';
import { useExportRecords } from './useExportRecords';

const log = createLog('ExportRecords');

function download({ reportUrl }: ExportRecord): void {
  // An address from outside must not start anything but a download.
  if (!/^https?:\/\//i.test(reportUrl ?? '')) return;
  open(reportUrl as string).catch(() => log.warn('The report could not be opened.'));
}

/** The reports that the server has made for the user, or is making. */
export default function ExportRecords() {
  const { t } = useI18nFormat();
  const [filter, setFilter] = useState<FilterRecord>({});
  const [toDelete, setToDelete] = useState<ExportRecord>();
  const query = useMemo(() => ({ reportName: filter.search ?? '', createDate: filter.dateTime ?? '' }), [filter]);
  const { rows, isLastPage, isLoading, hasFailed, reload, loadMore } = useExportRecords(query);

  /** Changes a report and shows the list as it is then; the client tells of a failure. */
  const change = async (request: Promise<unknown>, message?: string) => {
    try {
      await request;
    } catch {
      return;
    }
    if (message) showToast(message);
    await reload();
  };

  const remove = () => {
    setToDelete(undefined);
    if (toDelete) void change(deleteDownload(toDelete._id), t('base.deleteSuccess'));
  };

  return (
    <View style={styles.page}>
      <View style={styles.filter}>
        <SearchFilter
          placeholder={t('export.exportName')}
          options={[{ key: 'dateTime', title: t('warn.dateTime'), use: 'single-date' }]}
          value={filter}
          onChange={setFilter}
          cardNoShadow
          panelUnderlayStyle={{ backgroundColor: appTheme.whiteColor }}
        />
      </View>
      <ListView
        data={rows}
        keyExtractor={({ _id }) => _id}
        renderItem={({ item }) => (
          <ExportRecordCard
            record={item}
            onRetry={() => change(downloadRetry(item._id))}
            onDownload={() => download(item)}
            onDelete={() => setToDelete(item)}
          />
        )}
        refreshing={isLoading}
        onRefresh={reload}
        onEndReached={loadMore}
        isLastPage={isLastPage}
        contentContainerStyle={styles.list}
        ListEmptyComponent={
          isLoading ? null : hasFailed ? <Problem onRetry={reload} /> : <Empty text={t('base.toBottom')} />
        }
      />
      <ConfirmModal
        visible={!!toDelete}
        title={t('base.tip')}
        content={t('overView.deleteProfitSettingConfirm')}
        cancel={() => setToDelete(undefined)}
        confirm={remove}
      />
    </View>
  );
}

function Problem({ onRetry }: { onRetry: () => void }) {
  const { t } = useI18nFormat();
  return <Empty text={t('base.loadFailed')} buttonText={t('base.tryAgain')} onPress={onRetry} />;
}

const styles = myStyleSheet.create({
  page: { flex: 1 },
  filter: { backgroundColor: appTheme.whiteColor },
  list: { flexGrow: 1 },
});
