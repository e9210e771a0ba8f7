import type { ServerResponse } from 'node:http';
import type { Plant } from './plant/Plant';

const pdf = (line: string) => {
  const text = `BT /F1 18 Tf 60 760 Td (${line}) Tj ET`;
  return `%PDF-1.4
1 0 obj<</Type/Catalog/Pages 2 0 R>>endobj
2 0 obj<</Type/Pages/Kids[3 0 R]/Count 1>>endobj
3 0 obj<</Type/Page/Parent 2 0 R/MediaBox[0 0 595 842]/Contents 4 0 R/Resources<</Font<</F1 5 0 R>>>>>>endobj
4 0 obj<</Length ${text.length}>>stream
${text}
endstream endobj
5 0 obj<</Type/Font/Subtype/Type1/BaseFont/Helvetica>>endobj
trailer<</Root 1 0 R>>
`;
};

const escaped = (text: string) => text.replace(/[&<]/g, (sign) => `&#${sign.charCodeAt(0)};`);

const titles: Record<string, string> = { setting: 'Settings', settingExport: 'Settings', autotest: 'Auto test' };
/** Pages of the legacy web host that draw one kind of document each. */
const pagesV1: Record<string, string> = { '/pdfExport': 'settingExport', '/autoTest': 'autotest' };

/** Draws the document of a device, which then comes into the file store, and sends the files from there. */
export function sendDocument(plant: Plant, { pathname, searchParams }: URL, response: ServerResponse): boolean {
  const { documents } = plant;
  if (documents.isWritten(pathname)) {
    response.writeHead(200, { 'Content-Type': 'application/pdf' }).end(pdf(pathname));
    return true;
  }
  const query = Object.fromEntries(searchParams);
  const { type = pagesV1[pathname] ?? '', sn = query.deviceSn, locale = '' } = query;
  const found = plant.device(({ serial }) => serial === sn);
  if ((pathname !== '/app.html' && !pagesV1[pathname]) || !titles[type] || !found) return false;

  documents.write(type, locale, sn);
  const { name, model } = found.device;
  const rows = { Station: found.station.facts.form.name, Device: name, Model: model, SN: sn, Language: locale };
  const lines = Object.entries(rows).map(([label, value]) => `<tr><td>${label}<td>${escaped(value)}`);
  response
    .writeHead(200, { 'Content-Type': 'text/html; charset=utf-8' })
    .end(
      `<!doctype html><meta name="viewport" content="width=device-width"><title>${titles[type]}</title>` +
        `<body style="font:14px/2 sans-serif;padding:8px"><h2>${titles[type]}</h2><table>${lines.join('')}</table>`,
    );
  return true;
}
