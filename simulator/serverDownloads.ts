import type { ServerResponse } from 'node:http';
import { modePicture } from './cloud/charger';
import { chosenOf } from './cloud/deviceHistory';
import { dateText, periodOf } from './plant/calendar';
import type { Report } from './plant/facts';
import type { Plant } from './plant/Plant';

/** Means nothing; long enough for the inverter to ask for it block by block. */
export const testFirmware = Buffer.from(Array.from({ length: 200_000 }, (_, i) => i % 251));

/** Sends what the cloud's answers link to: uploaded pictures, ordered reports, pages of the operator's portal. */
export function sendDownload(plant: Plant, path: string, response: ServerResponse): boolean {
  const [, folder, file] = path.split('/');
  if (folder === 'pictures') {
    const picture = plant.pictures.get(file);
    if (picture) response.writeHead(200, { 'Content-Type': picture.type }).end(picture.content);
    return picture !== undefined;
  }
  if (folder === 'reports') {
    const report = plant.reports.find(({ id }) => `${id}.csv` === file);
    if (report) response.writeHead(200, { 'Content-Type': 'text/csv; charset=utf-8' }).end(reportText(plant, report));
    return report !== undefined;
  }
  const drawing = modePicture(path);
  if (drawing) {
    response.writeHead(200, { 'Content-Type': 'image/svg+xml' }).end(drawing);
    return true;
  }
  if (path === '/testFirmware.bin') {
    response.writeHead(200, { 'Content-Type': 'application/octet-stream' }).end(testFirmware);
    return true;
  }
  if (path === '/app.html' || /^\/(f|webview)\/.+\.html$/.test(path)) {
    response
      .writeHead(200, { 'Content-Type': 'text/html; charset=utf-8' })
      .end("<!doctype html><title>Portal</title><p>On the desk, this page of the operator's portal has no text.</p>");
    return true;
  }
  return false;
}

/** A line for each time, a column for each value. */
function historyText(source: NonNullable<ReturnType<Plant['device']>>, { fields = [], from, to }: Report): string {
  const lines: string[] = [];
  for (let day = periodOf(from)!.from; day <= periodOf(to)!.to; day++) {
    const { legendDesc, unit, data, xaxis } = chosenOf(source, fields, dateText(day), 'en');
    if (!lines.length) lines.push(['Time', ...legendDesc.map((name, place) => `${name} (${unit[place]})`)].join());
    for (const [place, time] of xaxis.entries()) {
      lines.push([`${dateText(day)} ${time}`, ...data.map((points) => points[place].value ?? '')].join());
    }
  }
  return `${lines.join('\n')}\n`;
}

function reportText(plant: Plant, report: Report): string {
  const found = plant.device(({ id }) => id === report.deviceId);
  if (found && report.fields) return historyText(found, report);
  const rows = ['Date,Production (kWh)'];
  const { from } = periodOf(report.from)!;
  const { to } = periodOf(report.to)!;
  for (let day = from; found && day <= to; day++) {
    const produced = found.station.producedBy(found.device, { from: day, to: day }) ?? 0;
    rows.push(`${dateText(day)},${(produced / 1000).toFixed(2)}`);
  }
  return `${rows.join('\n')}\n`;
}
