import type { Clock } from './Clock';

/** So long the web host takes to write a document. */
const WRITING_MS = 3000;

/** What the web host writes into the file store when one of its pages is opened: the settings of a device, or a test. */
export class Documents {
  private readonly writtenAt = new Map<string, number>();

  constructor(private readonly clock: Clock) {}

  /** Without the date, which is the phone's. */
  private static nameOf = (place: string) =>
    place.match(/(?:settingExport|(?:setting|autotest)\/[^/]+)\/[^/]+\.pdf$/)?.[0] ?? '';

  placeOf(type: string, language: string, serial: string): string {
    const day = new Date(this.clock.now()).toISOString().slice(0, 10).replaceAll('-', '/');
    if (type === 'settingExport') return `${day}/${type}/SN_${serial}.pdf`;
    return `${day}/${type}/${language}/${type === 'setting' ? 'SN_' : ''}${serial}.pdf`;
  }

  /** A page was opened. */
  write(type: string, language: string, serial: string): void {
    const name = Documents.nameOf(this.placeOf(type, language, serial));
    // Legacy pages can't ask whether it has come.
    const duration = type === 'settingExport' ? 0 : WRITING_MS;
    if (name && !this.writtenAt.has(name)) this.writtenAt.set(name, this.clock.now() + duration);
  }

  isWritten(place: string): boolean {
    return this.clock.now() >= (this.writtenAt.get(Documents.nameOf(place)) ?? Number.POSITIVE_INFINITY);
  }

  /** The test ends when its report is written. */
  isTesting(serial: string): boolean {
    return ![...this.writtenAt.keys()].some((name) => name.endsWith(`/${serial}.pdf`) && this.isWritten(name));
  }

  clear(): void {
    this.writtenAt.clear();
  }
}
