import { useState } from 'react';
import { View } from 'react-native';
import { useChangeOnce } from '@/api/changeOnce';
import { deleteDownload, downloadList, downloadRetry, type ExportRecord } from '@/api/exportRecordApi';
import type { FilterRecord } from '@/components/filters/filterRecord';
import { SearchFilter } from '@/components/filters/SearchFilter';
import { ConfirmModal } from '@/components/kit/dialogs/ConfirmModal';
import { Empty } from '@/components/kit/Empty';
import { LoadingOverlay } from '@/components/kit/LoadingOverlay';
import { PagedView } from '@/components/state/PagedView';
import { usePagedList } from '@/core/fetch/usePagedList';
import { useSubmit } from '@/core/fetch/useSubmit';
import { useI18nFormat } from '@/core/i18n/useI18nFormat';
import { myStyleSheet } from '@/core/style/myStyleSheet';
import { showToast } from '@/core/toast/Toast';
import { open } from '@/platform/links';
import { createLog } from '@/platform/log';
import appTheme from '@/theme/appTheme';
import { ExportRecordCard } from './ExportRecordCard';
import { exportStatusMap } from './exportStatusMap';

const log = createLog('ExportRecords');

function download({ reportUrl }: ExportRecord): void {
  // An address from outside must not start anything but a download.
  if (!/^https?:\/\//i.test(reportUrl ?? '')) return;
  open(reportUrl as string).catch(() => log.warn('The report could not be opened.'));
}

/** A report as it is now; nothing when it is gone. */
async function findAgain({ _id, reportName }: ExportRecord): Promise<ExportRecord | undefined> {
  const { content, totalPageCount } = await downloadList({ reportName, createDate: '', pageNo: 1, pageSize: 100 });
  const found = content.find((other) => other._id === _id);
  if (!found && totalPageCount > 1) throw new Error('It may stand on a later page.');
  return found;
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

  const [isBusy, run] = useSubmit();
  const change = useChangeOnce();

  /** Changes a report and shows the list as it is then. */
  const act = (send: () => Promise<unknown>, isMade: () => Promise<boolean>, message?: string) =>
    run(async () => {
      await change(send, isMade).finally(() => void records.renew());
      if (message) showToast(message);
    });

  const retry = (record: ExportRecord) =>
    act(
      () => downloadRetry(record._id),
      async () => !exportStatusMap[(await findAgain(record))?.reportStatus ?? 'FAIL']?.isRetry,
    );

  const remove = (record: ExportRecord) => {
    setToDelete(undefined);
    void act(
      () => deleteDownload(record._id),
      async () => !(await findAgain(record)),
      t('base.deleteSuccess'),
    );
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
            onRetry={() => void retry(item)}
            onDownload={() => download(item)}
            onDelete={() => setToDelete(item)}
          />
        )}
        empty={<Empty text={t('base.toBottom')} />}
      />
      <ConfirmModal
        visible={!!toDelete}
        title={t('base.tip')}
        about={toDelete?.reportName}
        content={t('overView.deleteProfitSettingConfirm')}
        cancel={() => setToDelete(undefined)}
        confirm={() => toDelete && remove(toDelete)}
      />
      <LoadingOverlay visible={isBusy} />
    </View>
  );
}

const styles = myStyleSheet.create({
  page: { flex: 1 },
  filter: { backgroundColor: appTheme.whiteColor },
});
