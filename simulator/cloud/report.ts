/*
 * Keeps the exports that accounts have ordered and shows how far they are. An order puts a report
 * into the plant together with a message; no timer runs, because the list works out each status
 * from orderedAt and the clock when it is read. Retrying and deleting find their report through
 * reportOf, which accepts only those of the calling account.
 */
import { randomUUID } from 'node:crypto';
import type { Report } from '../plant/facts';
import { notFound } from './CloudError';
import { bySerial } from './device';
import type { Call, Routes } from './router';

/** So long the server takes to write a file. */
const workTime = 8000;

/**
 * Another account's report gives the same answer as an id that does not exist.
 */
function reportOf({ plant, account }: Call, id: string): Report {
  const report = plant.reports.find((each) => each.id === id && each.accountId === account.id);
  if (!report) throw notFound('Report');
  return report;
}

export const reportRoutes: Routes = {
  read: {
    'GET /app/report/download/list': ({ plant, account, query, headers }) => {
      // An empty text is part of every name, so a missing search narrows nothing; the same holds
      // for createDate below.
      const name = (query.reportName ?? query.text ?? '').toLowerCase();
      const size = Number(query.pageSize) || 10;
      // Page numbers start at 1, and smaller or unreadable ones count as 1. Page 3 with 10 rows
      // begins at row 20.
      const first = (Math.max(1, Number(query.pageNo) || 1) - 1) * size;
      const rows = plant.reports
        .filter(({ accountId }) => accountId === account.id)
        .map((report) => ({ report, created: plant.timeFor(account, report.orderedAt) }))
        .filter(
          ({ report, created }) =>
            report.name.toLowerCase().includes(name) && created.startsWith(query.createDate ?? ''),
        )
        .sort((a, b) => b.report.orderedAt - a.report.orderedAt);
      return {
        content: rows.slice(first, first + size).map(({ report, created }) => {
          // A report ordered at 10000 is LOADING until 18000. Only after that does hasFailed
          // count, and only a success gets an address.
          const isReady = plant.clock.now() >= report.orderedAt + workTime;
          const status = !isReady ? 'LOADING' : report.hasFailed ? 'FAIL' : 'SUCCESS';
          return {
            _id: report.id,
            reportName: report.name,
            exportObject: plant.device(({ id }) => id === report.deviceId)?.device.name ?? '',
            createDate: created,
            reportStatus: status,
            reportUrl: status === 'SUCCESS' ? `http://${headers.host}/reports/${report.id}.csv` : null,
          };
        }),
        totalPageCount: Math.ceil(rows.length / size),
      };
    },
  },
  change: {
    'POST /app/owner/inverter/:sn/running/history/export': (call) => {
      const { plant, account, params, body } = call;
      const { device } = bySerial(call, params.sn);
      const id = randomUUID();
      const orderedAt = plant.clock.now();
      const name = `${device.name} ${body.beginDate}`;
      plant.reports.push({
        id,
        accountId: account.id,
        name,
        deviceId: device.id,
        fields: body.typeIds,
        from: body.beginDate,
        to: body.endTDate,
        orderedAt,
        hasFailed: false,
      });
      // Stored at once, but dated to the moment when the list first shows the report as finished.
      plant.messages.push({
        id: `done-${id}`,
        accountId: account.id,
        title: 'Export finished',
        content: `"${name}" can be downloaded.`,
        time: orderedAt + workTime,
      });
    },
    'GET /app/report/download/retry/:id': (call) => {
      const report = reportOf(call, call.params.id);
      // The new time makes the report load for another workTime and moves it to the top of the
      // list, which is sorted by orderedAt.
      report.hasFailed = false;
      report.orderedAt = call.plant.clock.now();
    },
    'DELETE /app/report/download/:id': (call) => {
      const report = reportOf(call, call.params.id);
      call.plant.reports = call.plant.reports.filter((each) => each !== report);
    },
  },
};
