/*
 * Checks for one day that sharesOf gives the same figures as energyBalance, and that they add up:
 * what is produced is used on site or sold, and what is used is made on site or bought.
 */
import { Plant } from '../../plant/Plant';
import { stationIds } from '../../plant/seedStations';
import { energyBalance } from '../stationViews';
import { sharesOf } from './stationHistory';

it.each(['lane', 'farm', 'vineyard', 'barn'] as const)('divides the use of %s as the current cloud does', (name) => {
  const station = new Plant(Date.parse('2026-06-10T10:00:00Z')).stations.find(({ id }) => id === stationIds[name])!;
  const told = energyBalance(station, '2026-06-09');
  const { eDayTotal, eUse, eUseSelf, eMeterTotalSell, eMeterTotalBuy } = sharesOf(station, '2026-06-09');
  const current = [told.elecUseStr, told.selfConsumptionStr, told.importEnergyStr, told.exportEnergyStr].map(Number);
  expect([eUse, eUseSelf, eMeterTotalBuy, eMeterTotalSell]).toEqual(current);
  // Sums of decimals are not exact, hence closeness and not equality.
  expect(eDayTotal).toBeCloseTo(Number(eUseSelf) + Number(eMeterTotalSell));
  expect(eUse).toBeCloseTo(Number(eUseSelf) + Number(eMeterTotalBuy));
});
