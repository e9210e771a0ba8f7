/*
 * Works out what a station earned with exported energy and saved by using its own, once for a card
 * with three totals and once for a chart. Both rely on revenue, which multiplies the energies of a
 * period by the prices in the station's form. For the chart, details values each part of the
 * period by itself, and the totals come from the whole period, not from the rounded parts.
 */
import { dateText, type Period, periodOf } from '../plant/calendar';
import { currencySign } from '../plant/regions';
import type { Station } from '../plant/Station';
import { caption } from './captions';
import { bySerial } from './device';
import { partsOf } from './historyChart';
import type { Call, Routes } from './router';

/** What a period's exports earned and its own use saved. */
function revenue(station: Station, period: Period) {
  const { eleValence = 0, elePrice = 0 } = station.facts.form;
  const { exported, use, imported } = station.energies(period);
  // Energies are in Wh and prices per kWh. Exporting 5000 at 0.08 earns 0.4; using 8000 with 3000
  // imported saves 5 times 0.3, that is 1.5, and the profile is 1.9.
  const [salesRevenue, saveCosts] = [(exported * eleValence) / 1000, ((use - imported) * elePrice) / 1000];
  return { profile: salesRevenue + saveCosts, saveCosts, salesRevenue };
}

function card(station: Station) {
  const { today, lifetime, facts } = station;
  const figure = (name: string, period: Period) => ({
    [name]: revenue(station, period).profile.toFixed(2),
    [`${name}Unit`]: currencySign(facts.form.currencyUnitId),
  });
  return {
    ...figure('todayProfile', { from: today, to: today }),
    ...figure('yesterdayProfile', { from: today - 1, to: today - 1 }),
    ...figure('totalProfile', lifetime),
  };
}

/** The points of a chart have their whole date as their key: a day "2025-06-10", its month "20250601", its year "202506". */
function details({ body, headers }: Call, station: Station) {
  // A date that gives no period means all the station's years.
  const period = periodOf(body.date) ?? station.lifetime;
  const parts = body.dateType === 'DAY' ? [{ ...period, name: body.date }] : partsOf(period, body.dateType);
  // Cuts "20250601" down to the part that the key needs: "202506" for a year's months, "2025" when
  // the parts are years.
  const keyLength = { MONTH: 8, YEAR: 6 }[body.dateType as string] ?? 4;
  const unit = currencySign(station.facts.form.currencyUnitId);
  const legend = ['profile', 'saveCosts', 'salesRevenue'] as const;
  const sum = revenue(station, period);
  // Parts that begin after today stay undefined, so the chart gets no value there instead of a
  // zero.
  const revenues = parts.map((part) => (part.from > station.today ? undefined : revenue(station, part)));
  return {
    ...Object.fromEntries(
      legend.flatMap((name) => [
        [name, sum[name].toFixed(2)],
        [`${name}Unit`, unit],
      ]),
    ),
    echartResp: {
      legend,
      legendDesc: legend.map((name) => caption(name, headers.lang)),
      unit: legend.map(() => unit),
      data: legend.map((name) => revenues.map((each) => ({ value: each && Number(each[name].toFixed(2)) }))),
      xaxis: parts.map(({ from, name }) =>
        body.dateType === 'DAY' ? name : dateText(from).replaceAll('-', '').slice(0, keyLength),
      ),
      xaxisDesc: parts.map(({ name }) => name),
    },
  };
}

export const revenueRoutes: Routes = {
  read: {
    'GET /dynamic/profile/getCard/:sn': (call) =>
      call.params.sn ? card(bySerial(call, call.params.sn).station) : null,
    'POST /dynamic/profile/getData': (call) => details(call, bySerial(call, call.body.deviceSN).station),
  },
};
