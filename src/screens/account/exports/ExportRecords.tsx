import { useState } from 'react';
import { View } from 'react-native';
import { deleteDownload, downloadList, downloadRetry, type ExportRecord } from '@/api/exportRecordApi';
import type { FilterRecord } from '@/components/filters/filterRecord';
import { SearchFilter } from '@/components/filters/SearchFilter';
import { ConfirmModal } from '@/components/kit/dialogs/ConfirmModal';
import { Empty } from '@/components/kit/Empty';
import { PagedView } from '@/components/state/PagedView';
import { usePagedList } from '@/core/fetch/usePagedList';
import { useI18nFormat } from '@/core/i18n/useI18nFormat';
import { myStyleSheet } from '@/core/style/myStyleSheet';
import { showToast } from '@/core/toast/Toast';
import { open } from '@/platform/links';
import { createLog } from '@/platform/log';
import appTheme from '@/theme/appTheme';
import { ExportRecordCard } from './ExportRecordCard';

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
  const query = { reportName: filter.search ?? '', createDate: filter.dateTime ?? '' };
  const records = usePagedList(
    JSON.stringify(query),
    async (pageNo) => {
      const { content, totalPageCount } = await downloadList({ ...query, pageNo, pageSize: 10 });
      return { rows: content, isLast: pageNo >= totalPageCount };
    },
    ({ _id }) => _id,
  );

  /** Changes a report and shows the list as it is then; the client tells of a failure. */
  const change = async (request: Promise<unknown>, message?: string) => {
    try {
      await request;
    } catch {
      return;
    }
    if (message) showToast(message);
    await records.reload();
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
      <PagedView
        of={records}
        renderItem={({ item }) => (
          <ExportRecordCard
            record={item}
            onRetry={() => change(downloadRetry(item._id))}
            onDownload={() => download(item)}
            onDelete={() => setToDelete(item)}
          />
        )}
        empty={<Empty text={t('base.toBottom')} />}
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

const styles = myStyleSheet.create({
  page: { flex: 1 },
  filter: { backgroundColor: appTheme.whiteColor },
});
