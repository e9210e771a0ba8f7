import dayjs from 'dayjs';

const iso = 'YYYY-MM-DD';

/** What the revenue page is to show first. The phone's date stands in until the station's is known. */
export function revenuePeriods(stationDate?: string | null) {
  const today = dayjs(stationDate ?? undefined);
  return {
    today: { dateType: 'day', date: today.format(iso) },
    yesterday: { dateType: 'day', date: today.subtract(1, 'day').format(iso) },
    total: { dateType: 'toDate', date: '' },
  } as const;
}
